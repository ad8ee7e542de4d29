/**
 * Names the states of a payment. The two partial or pending refund values are in camel case,
 * unlike the single lower-case words.
 */
export const PAYMENT_STATUS = {
  _UNPAID: 'unpaid',
  _UPCOMING: 'upcoming',
  _PENDING: 'pending',
  _PAID: 'paid',
  _REFUNDED: 'refunded',
  _OVERDUE: 'overdue',
  _PENDING_REFUND: 'pendingRefund',
  _PARTIALLY_REFUND: 'partiallyRefund',
  _CANCELED: 'canceled',
} as const;
