import {MESSAGE_BAR} from '@/constants/AppConstants/MESSAGE_BAR';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {PaymentViewActions} from '@/controllers/ClassicFiles/PaymentViewActions';
import {type NotificationData, textOf} from '@/controllers/Notifications/notificationData';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {present} from './present';
import type {Push} from './readPush';

const numberFrom = (data: NotificationData, field: string) => Number.parseFloat(textOf(data, field)) || 0;
const clientOf = (data: NotificationData) => textOf(data, 'clientFullName', 'clientName');

function open({data: sent, isOpened}: Push) {
  const data = toCamelCaseKeys<NotificationData>(sent);
  const {flowId, flowName, fileId, fileName, ...payment} = data;
  const file = flowId ? {flowId: String(flowId), flowName} : {fileId: String(fileId), fileName};
  return PaymentViewActions.showPayment({
    ...payment,
    ...file,
    clientFullName: clientOf(data),
    paymentIndex: data.paymentIndex ?? 1,
    instantPayoutTheoreticalFee: data.instantPayoutFee,
    animation: !isOpened,
    onClosed: () => void RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived),
  } as unknown as Parameters<typeof PaymentViewActions.showPayment>[0]);
}

function textFor({data: sent}: Push) {
  const data = toCamelCaseKeys<NotificationData>(sent);
  const total = numberFrom(data, 'amount') + numberFrom(data, 'tip');
  return `$${total.toFixed(2)} received from ${clientOf(data)}`;
}

export const presentPayment = (push: Push) =>
  present(push, {open, text: textFor, barType: MESSAGE_BAR._PAYMENT_PAID, delayInMs: 0});
