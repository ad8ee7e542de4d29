import {PaymentViewActions} from '@/controllers/ClassicFiles/PaymentViewActions';
import {type NotificationData, textOf} from './notificationData';

/** Shows the payment that a notification or a push message tells of. `onClosed` runs when it was seen, and its sheet has gone. */
export function showPaymentOf(data: NotificationData, onClosed?: () => void) {
  const flowId = textOf(data, 'flowId');
  return PaymentViewActions.showPayment({
    ...(flowId ? {flowId} : {fileId: textOf(data, 'fileId')}),
    paymentInvoice: textOf(data, 'paymentInvoice'),
    paymentId: textOf(data, 'paymentId'),
    methodType: textOf(data, 'methodType'),
    workspaceId: textOf(data, 'workspaceId'),
    onClosed,
  });
}
