/*
 * Defines the string values that describe a file's blocks: their type, spacing, invoice look, and
 * the way amounts and dates are worked out. Each object has a type of the same name derived from
 * it, so one import serves both as value and as type. The strings, not the keys, are what the
 * types admit.
 */
import type {ValueOf} from './ValueOf';

/**
 * Several strings differ from their keys: PaymentBlock is 'charge_container_block',
 * CompositionBlock 'container_block', DividerBlock 'spacer_block' and InvoiceAppearance
 * 'services_block'. Look a block up by value, never by a name converted from its key.
 */
export const TBlockType = {
  ContractBlock: 'contract_block',
  ContractHtmlBlock: 'contract_html_block',
  SignatureBlock: 'signature_block',
  InvoiceBlock: 'invoice_container_block',
  PaymentBlock: 'charge_container_block',
  CompanyInfoBlock: 'company_info_block',
  CompositionBlock: 'container_block',
  TextBlock: 'text_block',
  ImageBlock: 'image_block',
  InvoiceServiceItemImageBlock: 'invoice_service_item_block',
  DividerBlock: 'spacer_block',
  InvoiceHeader: 'invoice_header_block',
  InvoiceSummary: 'invoice_summary_block',
  InvoiceAppearance: 'services_block',
  PaymentSchedule: 'payment_schedule_block',
  RecurringSchedule: 'recurring_schedule_block',
  NavigationBlock: 'navigation_block',
  SchedulerBlock: 'schedule_container_block',
} as const;
export type TBlockType = ValueOf<typeof TBlockType>;

/**
 * Has 'custom' besides the three sizes, so code that turns padding into a number needs a branch
 * for it.
 */
export const TBlockPadding = {
  S: 's',
  M: 'm',
  L: 'l',
  CUSTOM: 'custom',
} as const;
export type TBlockPadding = ValueOf<typeof TBlockPadding>;

/**
 * The same three letters as the padding sizes but no 'custom'. The compiler therefore accepts a
 * content width where a padding is expected, though not the reverse.
 */
export const TBlockContentWidth = {
  S: 's',
  M: 'm',
  L: 'l',
} as const;
export type TBlockContentWidth = ValueOf<typeof TBlockContentWidth>;

/**
 * Fixed has the same string as DateCalcType.Fixed, so a bare 'fixed' doesn't show whether it
 * concerns an amount or a date.
 */
export const AmountCalcType = {
  Fixed: 'fixed',
  Percentage: 'percentage',
  DivideEqually: 'divide_equally',
} as const;
export type AmountCalcType = ValueOf<typeof AmountCalcType>;

/**
 * Close to PAYMENT_DATES but not equal to it: the middle of a project is 'midway' here and
 * 'mid_project' there.
 */
export const DateCalcType = {
  DateSent: 'date_sent',
  Fixed: 'fixed',
  SmartDate: 'smart_date',
  MidWay: 'midway',
  ProjectDate: 'project_date',
  Milestone: 'milestone',
} as const;
export type DateCalcType = ValueOf<typeof DateCalcType>;

/**
 * Gives the unit alone; a number of periods has to come from elsewhere.
 */
export const SmartDatePeriodType = {
  Day: 'day',
  Week: 'week',
  Month: 'month',
} as const;
export type SmartDatePeriodType = ValueOf<typeof SmartDatePeriodType>;

/**
 * Combines direction and reference point in one value. There is a before and an after for the
 * project but just an after for sending.
 */
export const SmartDatePeriodRelation = {
  BeforeProject: 'before_project',
  AfterProject: 'after_project',
  AfterSent: 'after_sent',
} as const;
export type SmartDatePeriodRelation = ValueOf<typeof SmartDatePeriodRelation>;

/**
 * Two looks for an invoice: plain or in the theme's colour.
 */
export const EInvoiceAppearanceTypes = {
  Plain: 'plain',
  ThemeColor: 'theme_color',
} as const;
export type EInvoiceAppearanceTypes = ValueOf<typeof EInvoiceAppearanceTypes>;

/**
 * Names the switches for parts of an invoice. The three taxes have separate keys, so each can be
 * shown or hidden alone, and a fourth would need a new entry.
 */
export const EInvoiceAppearanceShowHideKeys = {
  SHOW_IMAGE: 'show_image',
  SHOW_QUANTITY_AND_PRICE: 'show_quantity_and_price',
  SHOW_UNIT: 'show_unit',
  SHOW_TAX_1: 'show_tax_1',
  SHOW_TAX_2: 'show_tax_2',
  SHOW_TAX_3: 'show_tax_3',
} as const;
export type EInvoiceAppearanceShowHideKeys = ValueOf<typeof EInvoiceAppearanceShowHideKeys>;
