/*
 * Holds the texts of the form that marks a payment as paid or refunded, one set for each mark
 * type. Both sets have the same keys, so a form can look up its set once and read each text from
 * it.
 */
import {EmarkAsType} from '@/constants/InvoiceEnums';

export const TextsByMarkType = {
  [EmarkAsType._PAID]: {
    headerText: 'Mark as paid',
    paymentMethodText: 'How did the client pay?',
    madeOnText: 'Payment made on',
    recordPlaceholderText: 'What payment method did your client use?',
    recordErrorReasonText: 'For your records, note the client’s payment method.',
    actionButtonText: 'MARK AS PAID:',
  },
  [EmarkAsType._REFUNDED]: {
    headerText: 'Mark as refunded',
    paymentMethodText: 'How did you make the refund?',
    madeOnText: 'Refund made on',
    recordPlaceholderText: 'Add a comment about this refund.',
    recordErrorReasonText: 'Note why this payment was marked as refunded.',
    actionButtonText: 'MARK AS REFUNDED:',
  },
} as const;
