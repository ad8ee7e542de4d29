/**
 * Names invoice actions; the values match event names under `flow` in FEED_ACTIVITY_ITEMS.
 */
export const FLOW_INVOICE_FEED_ITEM_ACTION_TYPES = {
  PENDING: 'pending',
  PAID: 'paid',
  REFUND: 'refund',
  MARK_AS_PAID: 'mark_as_paid',
  UNDO_MARK_AS_PAID: 'undo_mark_as_paid',
  MARK_AS_REFUND: 'mark_as_refund',
} as const;
