/**
 * Lists the ways to set a payment's date. Only 'smart_date' and 'project_date' also occur in
 * DateCalcType, so other values need translating between the two.
 */
export const PAYMENT_DATES = {
  _UPON_RECEIPT: 'upon_receipt',
  _CUSTOM_DATE: 'custom_date',
  _SMART_DATE: 'smart_date',
  _PROJECT_DATE: 'project_date',
  _MID_PROJECT: 'mid_project',
} as const;
