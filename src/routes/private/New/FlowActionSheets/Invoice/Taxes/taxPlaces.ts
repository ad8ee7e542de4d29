import type {ReportedBlock} from '@/bridge/PageReports';
import {withPendingChanges} from '@/bridge/pendingChanges';
import {CalculationTypes} from '@/constants/CalculationTypes';

/** Each invoice has three places for taxes. A place that isn't active is free for a new tax. */
export interface TaxPlace {
  readonly tax_id: string;
  readonly label?: string;
  readonly type?: string;
  readonly value?: number | null;
  readonly active?: boolean;
  readonly taxedItems?: number;
}

const KEYS = ['tax_1', 'tax_2', 'tax_3'] as const;

/** The places in their order, including changes that the web page hasn't confirmed yet. */
export function taxesOf(summary: ReportedBlock): TaxPlace[] {
  const {invoice_summary} = withPendingChanges(summary);
  return KEYS.map(key => invoice_summary[key]);
}

/** Returns the place of an existing tax, or the first free place for a new one. */
export function placeOf(summary: ReportedBlock, taxId?: string) {
  const taxes = taxesOf(summary);
  const index = taxes.findIndex(tax => (taxId ? tax.tax_id === taxId : !tax.active));
  const found = Math.max(index, 0);
  return {key: KEYS[found], tax: taxes[found]};
}

export function rateOf({type, value}: TaxPlace) {
  const rate = value || 0;
  if (type === CalculationTypes.ABSOLUTE.type) return `$${rate}`;
  return type === CalculationTypes.RELATIVE.type ? `${rate}%` : String(rate);
}
