/*
 * Opens the view of the payment that a notification's data describes.
 */
import {PaymentViewActions} from '@/controllers/ClassicFiles/PaymentViewActions';
import {type NotificationData, textOf} from './notificationData';

/** `onClosed` runs after the payment's sheet has closed. */
export function showPaymentOf(data: NotificationData, onClosed?: () => void) {
  // If there is a `flowId`, it wins and the `fileId` isn't passed. The payment is looked up by one
  // of them, not both.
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
