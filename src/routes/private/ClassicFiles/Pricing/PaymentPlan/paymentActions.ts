import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';

export type PaymentAction = 'receipt' | 'undo' | 'remind' | 'markAsPaid' | 'delete';

/** A pending payment can't be changed or deleted, just like a paid one. */
export function paymentActions(payment: NonRealmPayment, canEdit: boolean): PaymentAction[] {
  if (payment.allowShowReceipt()) {
    return !payment.refundData && payment.allowClickUndoMarkAsPaid() ? ['receipt', 'undo'] : ['receipt'];
  }
  if (canEdit) return ['markAsPaid', 'delete'];
  return [
    ...(payment.allowClickSendReminder() ? (['remind'] as const) : []),
    ...(payment.allowClickToMarkAsPaid() ? (['markAsPaid'] as const) : []),
  ];
}
