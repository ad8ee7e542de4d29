/**
 * Names what a payment's amount or date is calculated from, such as the event date or a percentage
 * of the total.
 */
export const PAYMENT_CALCULATION_RELATED_VALUE_TYPES = {
  _EVENT_DATE: 'event_date',
  _TODAY: 'today',
  _SPECIFIC_DATE: 'specific_date',
  _PERCENTAGE_OF_TOTAL: 'percentage_of_total',
  _EVENT_DATE_AND_TODAY: 'event_date_and_today',
  _EQUALLY: 'equally',
  _NONE: 'none',
  _INVOICE: 'invoice',
} as const;
