import {ordinalSuffix} from '../ordinalSuffix';
import {roundTo} from './numbers';

export function getNumberOf(count: number, plural: string, singular: string) {
  if (count === 0) return `No ${plural}`;
  return count === 1 ? `1 ${singular}` : `${count} ${plural}`;
}

export const getNumberOfItems = (count: number) => getNumberOf(count, 'Items', 'Item');
export const getNumberOfPackages = (count: number) => getNumberOf(count, 'Packages', 'Package');
export const getNumberOfPayments = (count: number) => getNumberOf(count, 'Payments', 'Payment');

/** "2 Packages, 3 Items". If the items of a file aren't loaded, their number is -1, and the text lacks them. */
export function getInvoiceContentText(packages: number, items: number) {
  if (packages === 0 && items === 0) return getNumberOfItems(0);
  return [packages > 0 && getNumberOfPackages(packages), items > 0 && getNumberOfItems(items)]
    .filter(Boolean)
    .join(', ');
}

/** "2 ITEMS, 3 PAYMENTS" */
export const getPackageContentText = (items: number, payments: number) =>
  [items > 0 && getNumberOfItems(items), payments > 0 && getNumberOfPayments(payments)]
    .filter(Boolean)
    .join(', ')
    .toUpperCase();

export function getLikesString(post?: {likesCount?: number | null} | null) {
  if (typeof post?.likesCount !== 'number') return '';
  return post.likesCount === 0 ? 'No likes yet' : getNumberOf(post.likesCount, 'Likes', 'Like');
}

/** Shortens a large number: "1.23k". Numbers with six digits are shown in millions: "0.12M". */
export function countBeautifier(count: number, decimals: number) {
  const {length} = String(count);
  const thousands = Math.floor(length / 3);
  return `${roundTo(count / 1000 ** thousands, decimals)}${' kMGTPE'[thousands]}`;
}

export const ordinalSuffixOf = (count: number) => `${count}${ordinalSuffix(count)}`;
