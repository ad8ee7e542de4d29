import type {ReportedBlock} from '@/bridge/PageReports';
import {withPendingChanges} from '@/bridge/pendingChanges';
import {CalculationTypes} from '@/constants/CalculationTypes';

/** One of the three places for taxes that every invoice has. One that is not active is free. */
export interface TaxPlace {
  readonly tax_id: string;
  readonly label?: string;
  readonly type?: string;
  readonly value?: number | null;
  readonly active?: boolean;
  readonly taxedItems?: number;
}

const KEYS = ['tax_1', 'tax_2', 'tax_3'] as const;

/** In their order. A tax that is on its way to the page has taken its place already. */
export function taxesOf(summary: ReportedBlock): TaxPlace[] {
  const {invoice_summary} = withPendingChanges(summary);
  return KEYS.map(key => invoice_summary[key]);
}

/** Where a tax is edited, or a new one written: into the first free place. */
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
