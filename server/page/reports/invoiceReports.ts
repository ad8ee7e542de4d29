/*
 * Turns the parts of a file's invoice into reports for the app. Most reports are about the whole
 * invoice: `invoiceIn` finds its parts in the revision, and several block types repeat the same
 * columns, summary or charge, whichever block was asked about. Items aren't blocks, so
 * `itemReports` covers them separately. Nothing is stored here, and defaults are filled in on each
 * call.
 */
import {billedTo} from '../../records/clients';
import {
  invoiceIn,
  invoiceTotals,
  isTaxed,
  itemsOf,
  priceOf,
  scheduleOf,
  summaryOf,
  TAX_IDS,
} from '../../records/invoices';
import type {Item} from '../../records/items';
import {isOpen} from '../../records/payments';
import type {Revision} from '../../records/smartFiles';
import type {Shown} from '../editing/Edit';
import type {Report} from '../protocol';
import type {Reporter} from './blockReport';
import {frameStyles} from './frameStyles';
import {isBegun} from './isBegun';
import {scheduleReport} from './paymentReport';
import {pictureReport} from './pictures';

const COLUMNS = {
  show_image: true,
  show_quantity_and_price: true,
  show_unit: false,
  show_tax_1: true,
  show_tax_2: true,
  show_tax_3: true,
  invoice_appearance: 'plain',
};

/** If recurring payments are due every 10 days or more often, bank transfers are too slow. */
const MIN_DAYS = 10;
/**
 * A month counts as 30 days, which is exact enough for a limit of 10.
 */
const DAYS: Record<string, number> = {
  daily: 1,
  day: 1,
  weekly: 7,
  week: 7,
  monthly: 30,
  month: 30,
  yearly: 365,
  year: 365,
};

/**
 * Every week gives 7 * 1 = 7 days, which is too often, and every 2 weeks gives 14, which isn't. An
 * unknown unit counts as a month.
 */
function isTooOften({schedule}: ReturnType<typeof invoiceIn>) {
  const {repetition_unit_type: unit, repetition_every: every = 1} = schedule?.recurring_schedule ?? {};
  return schedule?.type === 'recurring_schedule_block' && (DAYS[String(unit)] ?? 30) * Number(every) <= MIN_DAYS;
}

/**
 * One payment that is no longer open is enough, in the schedule or among the recurring ones, which
 * the file stores outside of the revision. Without payments this is false.
 */
export const isPaidAtAll = ({file, revision}: Shown) =>
  [...scheduleOf(revision).map(({payment}) => payment), ...file.recurring_payments].some(payment => !isOpen(payment));

/**
 * The columns keep their styles in the services block, and their id is derived from it: "a1"
 * becomes "a1-columns".
 */
function columnsReport(revision: Revision): Report {
  const {services} = invoiceIn(revision);
  return {
    block_id: `${services?.block_id}-columns`,
    type: 'invoice_column_header_block',
    styles: {...COLUMNS, ...services?.styles},
  };
}

function summaryReport(revision: Revision): Report {
  const {services, summary: block} = invoiceIn(revision);
  const summary = summaryOf(block);
  // The tax amounts are taken out of the totals because each one goes into the entry of its own
  // tax below.
  const {taxes: taxAmounts, ...totals} = invoiceTotals(revision);
  const taxes = TAX_IDS.map(id => {
    // A tax that isn't active yet will apply to all items.
    const taxed = itemsOf(services).filter(item => !summary[id].active || isTaxed(item, id));
    // If 2 of 3 items are taxed, an active tax reports 2 and an inactive one 3.
    return [id, {...summary[id], tax_id: id, taxedItems: taxed.length, amount: taxAmounts[id]}];
  });
  // The taxes have to be spread last, so that the extended entries replace those of the same id in
  // `summary`.
  return {
    block_id: block?.block_id ?? `${services?.block_id}-summary`,
    type: 'invoice_summary_block',
    invoice_summary: {...summary, ...totals, ...Object.fromEntries(taxes)},
  };
}

function chargeReport(shown: Shown): Report {
  const parts = invoiceIn(shown.revision);
  const isRecurring = parts.schedule?.type === 'recurring_schedule_block';
  // Stored content overrides the defaults above it, but not the computed values below it.
  return {
    payment_method_types: ['credit_card', 'bank_account'],
    allow_gratuity: false,
    allow_autopay: false,
    ...parts.charge?.content,
    isRecurring,
    isRecurringUnderMinimumDays: isTooOften(parts),
    isDeleteDisabled: isPaidAtAll(shown),
  };
}

/**
 * `blockReport` spreads these results over a block's own id, type and styles, so `styles` given
 * here replace the stored ones and have to include them.
 */
export const invoiceReports: Record<string, Reporter> = {
  invoice_container_block: (block, shown) => ({
    isBlockOverlayOn: block.content?.is_overlay_on === true && !isBegun(shown.revision, block),
    isDeleteDisabled: isPaidAtAll(shown),
    source_flow_id: block.content?.source_flow_id ?? null,
    styles: frameStyles(block),
    invoice_column_header_block: columnsReport(shown.revision),
    invoice_summary_block: summaryReport(shown.revision),
    chargeContainerBlockId: invoiceIn(shown.revision).charge?.block_id,
    chargeBlock: chargeReport(shown),
  }),
  services_block: (_, {revision}) => ({
    invoice_column_header_block: columnsReport(revision),
    invoice_summary_block: summaryReport(revision),
  }),
  invoice_header_block: ({styles}, shown) => ({
    styles: {show_title: true, show_po: false, show_bill_to: true, ...styles},
    billToUser: billedTo(shown)?._id ?? null,
    billToName: billedTo(shown)?.full_name ?? '',
    isDisabledDropdown: isPaidAtAll(shown),
  }),
  payment_schedule_block: scheduleReport,
  recurring_schedule_block: scheduleReport,
  // A container without children adds no schedule, since spreading `false` adds nothing.
  charge_container_block: (block, shown) => ({
    ...(block.children.length > 0 && scheduleReport(block, shown)),
    chargeBlock: chargeReport(shown),
  }),
};

/**
 * Each tax is listed, even one that is off for this item, so that the app has a label for it.
 */
const itemReport = (revision: Revision, item: Item): Report => {
  const summary = summaryOf(invoiceIn(revision).summary);
  return {
    block_id: item._id,
    type: 'invoice_service_item_block',
    image: pictureReport(item.package_service_image),
    styles: {border_radius: 1, opacity: 100, alignment: 'center', ...item.styles},
    title: item.name,
    price: priceOf(item),
    taxesOnItem: TAX_IDS.map(tax_id => ({tax_id, label: summary[tax_id].label, active: isTaxed(item, tax_id)})),
  };
};

/** By the ids of the items, which aren't blocks. */
export function itemReports({revision}: Pick<Shown, 'revision'>): Record<string, Report> {
  // Children get reports of their own beside their parent's, one level deep.
  const items = itemsOf(invoiceIn(revision).services).flatMap(item => [item, ...(item.children ?? [])]);
  return Object.fromEntries(items.map(item => [item._id, itemReport(revision, item)]));
}
