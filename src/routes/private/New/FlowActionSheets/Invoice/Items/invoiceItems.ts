import {InvoiceServiceItemsFilterBy, ServiceItemType} from '@/constants/InvoiceEnums';
import {htmlToText} from '@/core/common/htmlToText';
import {roundTo} from '@/core/common/numbers';
import type {getInvoiceServiceItems} from '@/model/controllers/flow/reuse';

/** Something that the company has sold before, or a saved package. */
export interface SavedItem {
  readonly name?: string;
  readonly description?: string | null;
  readonly price_per_unit?: number;
  readonly price?: number;
  readonly type?: string;
  readonly project_name?: string | null;
  readonly sent_on?: string | null;
  /** Only for packages. */
  readonly items_count?: number;
  readonly package_image?: object | null;
  readonly package_service_image?: object | null;
}

type ItemLists = Awaited<ReturnType<typeof getInvoiceServiceItems>>;

const {All, Packages, Items} = InvoiceServiceItemsFilterBy;
const typeOf = {[Packages]: ServiceItemType.Package, [Items]: ServiceItemType.Service} as const;

const keyOf = ({name = ''}: SavedItem) => name.toLowerCase();
const byName = (a: SavedItem, b: SavedItem) => (keyOf(a) < keyOf(b) ? -1 : Number(keyOf(a) > keyOf(b)));

/** An item can be in both sections, so its key contains the section's title. */
const section = (title: string, items: readonly SavedItem[]) => ({
  title,
  data: items.map((item, index) => ({key: `${title} ${index}`, index, item})),
});

/** The items that were used recently, and then all items by name. */
export function itemSections(lists: ItemLists, filter: InvoiceServiceItemsFilterBy) {
  const recent: readonly SavedItem[] = lists.recentlyUsed;
  const all: readonly SavedItem[] = {[All]: lists.allItems, [Packages]: lists.packages, [Items]: lists.items}[filter];
  return [
    section('RECENTLY USED', filter === All ? recent : recent.filter(({type}) => type === typeOf[filter])),
    section('A - Z', [...all].sort(byName)),
  ].filter(({data}) => data.length);
}

/** The price isn't rounded to cents: a single word, for example, can cost $0.145. */
export const itemPrice = ({price_per_unit, price}: SavedItem) => `$${roundTo(price_per_unit ?? price ?? 0, 10)}`;

/** The project in which the item was sent, and the day. Returns undefined if it was never sent. */
export function saleOf({project_name, sent_on}: SavedItem) {
  if (!project_name && !sent_on) return undefined;
  return {place: project_name ? `Sent in ${project_name}` : 'Sent', day: sent_on ? ` on ${sent_on}` : ''};
}

export const descriptionOf = ({description}: SavedItem) => htmlToText(description ?? '') || 'No description';
