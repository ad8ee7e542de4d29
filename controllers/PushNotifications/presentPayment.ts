/*
 * Presents messages about payments: a banner with the sum and the payer in the foreground,
 * otherwise the payment itself.
 */
import {MESSAGE_BAR} from '@/constants/AppConstants/MESSAGE_BAR';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {isOn, type NotificationData, textOf} from '@/controllers/Notifications/notificationData';
import {showPaymentOf} from '@/controllers/Notifications/showPaymentOf';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import type {Push} from './parsePush';
import {present} from './present';

/**
 * A missing or unreadable number gives NaN, which becomes 0, so that a payment without a tip still
 * has a total.
 */
const numberFrom = (data: NotificationData, field: string) => Number.parseFloat(textOf(data, field)) || 0;

const open = ({data}: Push) =>
  showPaymentOf(
    toCamelCaseKeys(data),
    () => void RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived),
  );

function textFor({data: sent}: Push) {
  const data = toCamelCaseKeys<NotificationData>(sent);
  // An amount of "100" and a tip of "15.5" give "$115.50 received from" and the client's name.
  const total = numberFrom(data, 'amount') + numberFrom(data, 'tip');
  const state = isOn(data.isPending) ? 'on its way' : 'received';
  return `$${total.toFixed(2)} ${state} from ${textOf(data, 'clientFullName', 'clientName')}`;
}

/**
 * The 0 replaces the default of 500 ms, which applies only when `delayInMs` is undefined.
 */
export const presentPayment = (push: Push) =>
  present(push, {open, text: textFor, barType: MESSAGE_BAR._PAYMENT_PAID, delayInMs: 0});
