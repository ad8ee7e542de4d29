/*
 * Works out the totals of a price sheet from its packages, services, discount and two taxes.
 * `priced` returns a copy of the sheet with new totals, and `newPriceSheet` sends its defaults and
 * the given values through it, so totals passed in are replaced.
 */
import {roundTo} from '../../core/common/numbers';
import type {Item} from './items';
import type {Package} from './packages';

export type Measure = 'relative' | 'absolute';

export type PriceSheet = {
  _id: string;
  description: string;
  vendor_packages: Package[];
  package_services: Item[];
  discount: number | null;
  discount_type: Measure;
  tax: number | null;
  tax_type: Measure;
  tax_title: string;
  secondary_tax: number | null;
  secondary_tax_type: Measure;
  secondary_tax_title: string;
  support_secondary_tax: boolean;

  /**
   * The totals from here on are derived. `priced` overwrites them, so a change to one of them is
   * lost at the next calculation.
   */
  sub_total: number;
  discount_absolute: number;
  primary_tax_total: number;
  secondary_tax_total: number;
  total_tax: number;
  total_price: number;
};

export const roundToCents = (dollars: number) => roundTo(dollars, 2);

/**
 * A relative value is a percentage: 15 on a base of 200 gives 30. An absolute value ignores the
 * base, and null counts as 0.
 */
export const amountOf = (value: number | null, type: Measure, base: number) =>
  roundToCents(type === 'relative' ? (base * (value ?? 0)) / 100 : (value ?? 0));

/** Recalculates all totals. A discount lowers the taxable amount in the same proportion. */
export function priced(sheet: PriceSheet): PriceSheet {
  const lines = [
    ...sheet.vendor_packages.map(({total_price: price, taxable}) => ({price, taxable})),
    ...sheet.package_services.map(({price, taxable}) => ({price, taxable})),
  ];
  const sumOf = (some: typeof lines) => some.reduce((sum, {price}) => sum + price, 0);
  const sub_total = roundToCents(sumOf(lines));
  // The cap stops a discount of $150 on a subtotal of $100 at $100, so the total doesn't drop
  // below zero.
  const discount_absolute = Math.min(sub_total, amountOf(sheet.discount, sheet.discount_type, sub_total));
  // With $50 off a subtotal of $200 the share is 0.75, so taxable lines of $120 are taxed as $90.
  // Without the check, a subtotal of 0 would give NaN.
  const share = sub_total ? (sub_total - discount_absolute) / sub_total : 0;
  const taxable = sumOf(lines.filter(line => line.taxable)) * share;
  const primary_tax_total = amountOf(sheet.tax, sheet.tax_type, taxable);
  // Both taxes use the same base, so the second isn't charged on top of the first.
  const secondary_tax_total = amountOf(sheet.secondary_tax, sheet.secondary_tax_type, taxable);
  const total_tax = roundToCents(primary_tax_total + secondary_tax_total);
  return {
    ...sheet,
    sub_total,
    discount_absolute,
    primary_tax_total,
    secondary_tax_total,
    total_tax,
    total_price: roundToCents(sub_total - discount_absolute + total_tax),
  };
}

/**
 * A `secondary_tax` of null already turns its support on, because only undefined counts as not
 * given.
 */
export const newPriceSheet = (given: Partial<PriceSheet> & Pick<PriceSheet, '_id'>): PriceSheet =>
  priced({
    description: '',
    vendor_packages: [],
    package_services: [],
    discount: null,
    discount_type: 'relative',
    tax: null,
    tax_type: 'relative',
    tax_title: 'Tax',
    secondary_tax: null,
    secondary_tax_type: 'relative',
    secondary_tax_title: '',
    support_secondary_tax: given.secondary_tax !== undefined,
    sub_total: 0,
    discount_absolute: 0,
    primary_tax_total: 0,
    secondary_tax_total: 0,
    total_tax: 0,
    total_price: 0,
    ...given,
  });
