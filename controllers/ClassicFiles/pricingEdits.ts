/*
 * Turns what a member types into price rows into numbers, request fields and totals. Typed values
 * pass through toAmount, and amountOf picks the first usable one, so edited values can go before
 * saved ones. RowEdits supplies the current texts and the set of changed fields.
 */
import {roundTo} from '@/core/common/numbers';
import {parseAmount} from '@/core/common/parseAmount';
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import type {NonRealmVendorPackage} from '@/model/entities/NonRealmVendorPackage';
import type {RowEdits} from './RowEdits';

/** A typed value. An empty text means that the member has cleared the field. */
type Typed = string | number | null;

interface EditedLine {
  description?: string;
  quantity?: Typed;
  pricePerUnit?: Typed;
  taxable?: boolean;
  unit?: string;
}
export type EditedItem = EditedLine & {name?: string};
export type EditedPackage = EditedLine & {title?: string; basePrice?: Typed};
type Package = Partial<Pick<NonRealmVendorPackage, 'quantity' | 'pricePerUnit' | 'basePrice'>>;

const AMOUNTS = ['quantity', 'pricePerUnit', 'basePrice'];

/**
 * Null and undefined become undefined, while the number 0 stays an amount. Callers rely on this to
 * tell "nothing there" from "free".
 */
export const toAmount = (typed: unknown): number | undefined =>
  typeof typed === 'string' ? parseAmount(typed) : ((typed as number | null) ?? undefined);
const amountOf = (...candidates: unknown[]) => candidates.map(toAmount).find(amount => amount !== undefined);

/** The edited fields in the server's format, or `undefined` if nothing was edited. */
export function editedFields(edited: EditedItem | EditedPackage) {
  // Untouched fields are left out. An amount that can't be read is sent as an empty text, so that
  // clearing a field reaches the server.
  const entries = Object.entries(edited)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => [key, AMOUNTS.includes(key) ? (toAmount(value) ?? '') : value]);
  return entries.length ? toSnakeCaseKeys<Record<string, unknown>>(Object.fromEntries(entries)) : undefined;
}

/**
 * With a saved base price of 200, no price per unit and the quantity edited to 2, this gives a
 * base_price of 400 and a price_per_unit of 200. Storing the 200 matters, because otherwise the
 * next change of quantity would multiply the 400.
 */
export function packagePrice(edited: EditedPackage, stored: Package) {
  if (amountOf(edited.quantity, edited.pricePerUnit) === undefined) return {};
  const ownPrice = amountOf(edited.pricePerUnit, stored.pricePerUnit);
  const perUnit = amountOf(edited.pricePerUnit, edited.basePrice, stored.pricePerUnit, stored.basePrice) ?? 0;
  const quantity = amountOf(edited.quantity, stored.quantity) ?? 1;
  return {
    base_price: roundTo(perUnit * quantity, 2),
    ...(ownPrice === undefined && {price_per_unit: perUnit}),
  };
}

/** Depends on the saved values only, so that it can't change while the member is typing. */
export function priceFieldOf({entity}: RowEdits, isPackage: boolean) {
  const {pricePerUnit, basePrice} = entity as Package;
  return isPackage && !pricePerUnit && basePrice ? 'basePrice' : 'pricePerUnit';
}

export function linePrice(row: RowEdits, priceField: 'price' | 'basePrice') {
  const perUnit = row.textOf('pricePerUnit');
  // A price per unit that was just cleared must not bring back the saved total, hence the check of
  // `changed`.
  if (!perUnit && !row.changed.has('pricePerUnit')) return toAmount(row.textOf(priceField)) ?? 0;
  return roundTo((toAmount(perUnit) ?? 0) * (toAmount(row.textOf('quantity')) ?? 1), 2);
}
