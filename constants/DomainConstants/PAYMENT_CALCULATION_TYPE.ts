/**
 * Names how an amount or date is calculated; `_EQUALLY` applies to amounts.
 */
export const PAYMENT_CALCULATION_TYPE = {
  _ABSOLUTE: 'absolute',
  _RELATIVE: 'relative',
  _EQUALLY: 'equally',
  _DATE_AT_INVOICE: 'date_at_invoice',
  _DATE_AT_EVENT_DATE: 'date_at_event_date',
} as const;
