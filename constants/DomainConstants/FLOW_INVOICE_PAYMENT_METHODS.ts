/**
 * Pairs payment methods with wording; a 'bank_account' payment is called ACH.
 */
export const FLOW_INVOICE_PAYMENT_METHODS = [
  {type: 'credit_card', text: 'credit card'},
  {type: 'bank_account', text: 'ACH'},
] as const;
