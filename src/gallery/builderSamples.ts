/*
 * Builds sample pages and blocks in the shape that the web page reports, so the builder's sheets
 * can be tried without it. Parts that several blocks share are defined once and combined by block
 * type. Nothing is copied deeply, so those parts are the same objects in each result and must not
 * be changed by a user of the samples.
 */
import type {ReportedBlock, ReportedPage} from '@/bridge/PageReports';
import {TBlockType} from '@/constants/BlockEnums';

/**
 * The number gives both ids and the order: page 2 becomes "page-2" with the root block
 * "root-page-2". The flags are spread last, so they can also override a default such as isValid.
 */
const page = (number: number, title: string, flags = {}): ReportedPage => ({
  page_id: `page-${number}`,
  title,
  order: number,
  root_block_id: `root-page-${number}`,
  styles: {background_color: '#FFFFFF', background_color_opacity: 100, opacity: 100},
  isValid: true,
  ...flags,
});

export const samplePages = [
  page(1, 'Welcome'),
  page(2, 'Contract', {isContractContainerBlock: true}),
  page(3, 'Invoice', {isInvoiceContainerBlock: true}),
];

const frame = {background_color: '#FFFFFF', background_color_opacity: 100, padding_y: 'm', custom_padding_y: 40};
const picture = {_id: 'sample', url: '/missing.png', resize_ratio: 1, crop_ratio: '1:1'};
/**
 * A tax without a value is inactive and has no taxed items. The test is for null, so a rate of 0
 * would still count as active.
 */
const tax = (tax_id: string, label = '', value: number | null = null) => ({
  tax_id,
  label,
  type: 'relative',
  value,
  active: value !== null,
  taxedItems: value === null ? 0 : 1,
});
const columns = {
  block_id: 'columns',
  type: 'invoice_column_header_block',
  styles: {show_image: true, show_quantity_and_price: true, show_unit: false, invoice_appearance: 'plain'},
};
/**
 * The totals are stored, not computed. 4080 less 10 percent is 3672, and the remaining 36.72 of
 * the grand total is 8.5 percent of 432, so the tax covers just a part of the sum. After a change
 * to one figure, the others have to be worked out again by hand.
 */
const summary = {
  block_id: 'summary',
  type: TBlockType.InvoiceSummary,
  invoice_summary: {
    sub_total: 4080,
    discount: 10,
    discount_type: 'relative',
    tax_1: tax('tax_1', 'Sales tax', 8.5),
    tax_2: tax('tax_2'),
    tax_3: tax('tax_3'),
    grand_total: 3708.72,
  },
};
const chargeBlock = {payment_method_types: ['credit_card'], allow_gratuity: false, allow_autopay: false};

/** What the web page would report about a selected block, by the block's type. */
const samples: Record<string, object | undefined> = {
  [TBlockType.CompositionBlock]: {composition_type: 'default', isMultiStageFinished: true, children: [{}]},
  [TBlockType.ImageBlock]: {image: picture, styles: {border_radius: 1, opacity: 100, alignment: 'center'}},
  [TBlockType.DividerBlock]: {
    styles: {height: 40, show_line: false, line_style: 'solid', line_alignment: 'center', line_width: 100},
  },
  [TBlockType.SignatureBlock]: {
    signature: {signee_id: 'u1', signee_name: 'June Hollis', signee_email: 'june@example.com', required: true},
    usedSigneeIds: [],
    canDeleteSignature: true,
  },
  [TBlockType.InvoiceBlock]: {invoice_column_header_block: columns, invoice_summary_block: summary, chargeBlock},
  [TBlockType.InvoiceAppearance]: {invoice_column_header_block: columns, invoice_summary_block: summary},
  [TBlockType.InvoiceHeader]: {styles: {show_title: true, show_po: false, show_bill_to: true}},
  [TBlockType.PaymentBlock]: {chargeBlock},
};

/**
 * The type's own fields come last and replace the defaults whole. An image block thus has only its
 * own styles and none of the frame's, while a type without a sample keeps the frame, because
 * spreading undefined adds nothing.
 */
export const sampleBlock = (type: string): ReportedBlock => ({
  block_id: `sample-${type}`,
  type,
  block_name: 'Block',
  styles: frame,
  ...samples[type],
});
