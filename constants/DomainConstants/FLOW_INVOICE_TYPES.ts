/**
 * Names the two invoice types, with values written with a capital.
 */
export const FLOW_INVOICE_TYPES = {
  SCHEDULED: 'Scheduled',
  RECURRING: 'Recurring',
} as const;
