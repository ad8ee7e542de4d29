import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';

export type PaymentAction = 'receipt' | 'undo' | 'remind' | 'markAsPaid' | 'delete';

/** What a member can do with a payment of a plan. One that is on its way is as settled as a paid one. */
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
