/*
 * Reads the shared parts of an invoice from a view. The summary with its taxes and the column
 * settings are both kept in the report of the first services block, so all functions here go
 * through `reportOf`.
 */
import type {Block} from '../../../records/smartFiles';
import type {Report, View} from '../../protocol';

export type TaxReport = {
  tax_id: 'tax_1' | 'tax_2' | 'tax_3';
  label: string;
  type: string;
  value: number | null;
  active: boolean;
  amount: number;
};

type SummaryReport = {
  block_id: string;
  invoice_summary: {
    sub_total: number;
    discount: number | null;
    discount_type: string | null;
    discount_absolute: number;
    total_tax: number;
    grand_total: number;
  } & Record<'tax_1' | 'tax_2' | 'tax_3', TaxReport>;
};

const servicesOf = ({blocks}: View): Block | undefined => blocks.find(({type}) => type === 'services_block');

/**
 * Without a services block this is an empty object. `summaryOf` then returns undefined, and
 * `columnsOf` throws.
 */
const reportOf = (view: View): Report => {
  const services = servicesOf(view);
  return (services && view.reports[services.block_id]) ?? {};
};

export const summaryOf = (view: View) => reportOf(view).invoice_summary_block as SummaryReport;

export const taxesOf = ({invoice_summary: {tax_1, tax_2, tax_3}}: SummaryReport) => [tax_1, tax_2, tax_3];

type Column = 'show_image' | 'show_quantity_and_price' | 'show_unit' | 'show_tax_1' | 'show_tax_2' | 'show_tax_3';
type Columns = Record<Column, boolean> & {invoice_appearance: string};

export const columnsOf = (view: View) => (reportOf(view).invoice_column_header_block as {styles: Columns}).styles;

/**
 * A tax needs to be active and to have its column switched on: "tax_2" is looked up as
 * `show_tax_2`.
 */
export const shownTaxes = (view: View) =>
  taxesOf(summaryOf(view)).filter(({tax_id, active}) => active && columnsOf(view)[`show_${tax_id}`]);
