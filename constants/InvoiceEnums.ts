/*
 * Collects the fixed values that invoice code uses for services, payments, dates and settings.
 * Each table is an `as const` object paired with a type of the same name, which `ValueOf` turns
 * into the union of the table's values, so one import serves both as value and as type. Some
 * tables hold their own texts, while the amount, date and period tables rename members of the
 * enums in BlockEnums. Those members are read as this module loads, so BlockEnums has to be
 * evaluated first and can't be imported as a type only.
 */
import {AmountCalcType, DateCalcType, SmartDatePeriodRelation, SmartDatePeriodType} from './BlockEnums';
import type {ValueOf} from './ValueOf';

export const ECalculationTypes = {
  ABSOLUTE: 'absolute',
  RELATIVE: 'relative',
} as const;
/**
 * Shares its name with the constant above, which TypeScript allows because types and values have
 * separate namespaces. `ValueOf` gives 'absolute' | 'relative' here; without `as const` on the
 * table it would widen to plain string.
 */
export type ECalculationTypes = ValueOf<typeof ECalculationTypes>;

export const ReorderListItemType = {
  Package: 'package',
  SubItem: 'subitem',
} as const;
export type ReorderListItemType = ValueOf<typeof ReorderListItemType>;

export const ServiceItemUnit = {
  None: '',
  Item: 'item',
  Hour: 'hour',
  Day: 'day',
  Week: 'week',
  Month: 'month',
} as const;
export type ServiceItemUnit = ValueOf<typeof ServiceItemUnit>;

export const ServiceItemType = {
  Service: 'service',
  Package: 'package',
} as const;
export type ServiceItemType = ValueOf<typeof ServiceItemType>;

/**
 * The values are plural, unlike those of ServiceItemType: 'packages' here and 'package' there. A
 * filter can't be compared directly with an item's type.
 */
export const InvoiceServiceItemsFilterBy = {
  All: 'all',
  Packages: 'packages',
  Items: 'items',
} as const;
export type InvoiceServiceItemsFilterBy = ValueOf<typeof InvoiceServiceItemsFilterBy>;

/**
 * None is the non-empty text 'none', so a truthiness test doesn't detect it; compare with the
 * constant.
 */
export const InvoiceHiddenTypes = {
  ServiceUnit: 'service_unit',
  ServiceQuantityAndPrice: 'service_quantity_and_price',
  ServiceImage: 'service_image',
  ServiceTax: 'service_tax',
  ServiceDescription: 'service_description',
  None: 'none',
} as const;
export type InvoiceHiddenTypes = ValueOf<typeof InvoiceHiddenTypes>;

export const PaymentItemInfoType = {
  AMOUNT: 'amount',
  DUE_DATE: 'dueDate',
} as const;
export type PaymentItemInfoType = ValueOf<typeof PaymentItemInfoType>;

/**
 * The text can't be worked out from the key: REFUNDING is 'REFUND IN PROCESS', and DISPUTE_PENDING
 * is 'DISPUTE_IN_PROCESS' with underscores where DISPUTE_RESERVED has spaces. Compare through the
 * constants and don't build or reformat these values.
 */
export const PaymentStatusType = {
  UNPAID: 'UNPAID',
  UPCOMING: 'UPCOMING',
  DISPUTE: 'DISPUTE',
  OVERDUE: 'OVERDUE',
  FAILED: 'FAILED',
  PENDING: 'PENDING',
  CANCELED: 'CANCELED',
  PAID: 'PAID',
  PROCESSING: 'PROCESSING',
  REFUNDING: 'REFUND IN PROCESS',
  FULL_REFUND: 'FULL REFUND',
  PARTIALLY_REFUNDED: 'PARTIAL REFUND',
  PENDING_REFUND: 'PENDING REFUND',
  DUE_TODAY: 'DUE TODAY',
  DISPUTE_PENDING: 'DISPUTE_IN_PROCESS',
  DISPUTE_RESERVED: 'HELD FOR DISPUTE',
  DISPUTE_WON: 'DISPUTE WON',
  DISPUTE_LOST: 'DISPUTE LOST',
  DISPUTE_PARTIALLY_WON: 'DISPUTE PARTIALLY WON',
} as const;
export type PaymentStatusType = ValueOf<typeof PaymentStatusType>;

export const EAmountCalcType = {
  FIXED: AmountCalcType.Fixed,
  PERCENTAGE: AmountCalcType.Percentage,
  DIVIDE_EQUALLY: AmountCalcType.DivideEqually,
} as const;
export type EAmountCalcType = ValueOf<typeof EAmountCalcType>;

/**
 * Some names differ from the members they stand for: INVOICE_DATE is DateCalcType.DateSent and
 * CUSTOM_DATE is DateCalcType.Fixed. Values from either table are interchangeable, since these are
 * the same members and not copies with their own texts.
 */
export const EDateCalcType = {
  INVOICE_DATE: DateCalcType.DateSent,
  PROJECT_DATE: DateCalcType.ProjectDate,
  SMART_DATE: DateCalcType.SmartDate,
  CUSTOM_DATE: DateCalcType.Fixed,
  MIDWAY: DateCalcType.MidWay,
  MILESTONE: DateCalcType.Milestone,
} as const;
export type EDateCalcType = ValueOf<typeof EDateCalcType>;

export const ESettingsType = {
  TEX_DETAILS: 'tax_details',
  PAYMENT_OPTIONS: 'payment_options',
  COLOR_LAYOUT: 'color_layout',
} as const;
export type ESettingsType = ValueOf<typeof ESettingsType>;

export const DatePeriodType = {
  DAY: SmartDatePeriodType.Day,
  WEEK: SmartDatePeriodType.Week,
  MONTH: SmartDatePeriodType.Month,
} as const;
export type DatePeriodType = ValueOf<typeof DatePeriodType>;

export const DatePeriodRelationType = {
  AFTER_PROJECT: SmartDatePeriodRelation.AfterProject,
  BEFORE_PROJECT: SmartDatePeriodRelation.BeforeProject,
  AFTER_SENT: SmartDatePeriodRelation.AfterSent,
} as const;
export type DatePeriodRelationType = ValueOf<typeof DatePeriodRelationType>;

export const EPaymentItemUndeleteReason = {
  COMPLETED_PAYMENT: 'completed_payment',
  SINGLE_PAYMENT: 'single_payment',
} as const;
export type EPaymentItemUndeleteReason = ValueOf<typeof EPaymentItemUndeleteReason>;

export const UpdatePaymentOrigin = {
  EDIT: 'edit',
  RESPONSES: 'responses',
} as const;
export type UpdatePaymentOrigin = ValueOf<typeof UpdatePaymentOrigin>;

export const EPaymentMethodTab = {
  CASH: 'Cash',
  CHECK: 'Check',
  OTHER: 'Other',
} as const;
export type EPaymentMethodTab = ValueOf<typeof EPaymentMethodTab>;

export const EmarkAsType = {
  _PAID: 'paid',
  _REFUNDED: 'refunded',
} as const;
export type EmarkAsType = ValueOf<typeof EmarkAsType>;

/**
 * Fixes the order cash, check, other, and `as const` keeps it a readonly tuple. A tab added to
 * EPaymentMethodTab has to be added here too, as the list isn't derived from the table.
 */
export const paymentMethodTabs = [EPaymentMethodTab.CASH, EPaymentMethodTab.CHECK, EPaymentMethodTab.OTHER] as const;
