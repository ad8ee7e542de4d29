/*
 * Words the notifications about payments, one function for smart-file payments and one for the
 * others. Each builds a list of parts, drops the empty ones and joins the rest without a
 * separator, so every optional part has to bring its own leading space.
 */
import {FLOW_INVOICE_PAYMENT_METHODS} from '@/constants/DomainConstants/FLOW_INVOICE_PAYMENT_METHODS';
import {formatPaymentPrice, translatePaymentOption} from '@/core/common/money';
import {isOn, type NotificationData, textOf} from './notificationData';

export function getFlowPaymentMessage(data: NotificationData) {
  const tip = textOf(data, 'tip');
  // An unknown method gives undefined, and the "via" part is left out.
  const method = FLOW_INVOICE_PAYMENT_METHODS.find(({type}) => type === data.methodType)?.text;
  const count = textOf(data, 'countDescription');
  // `parseFloat` of a missing tip is NaN, so the tip is mentioned only if it is above 0.
  return [
    `${textOf(data, 'clientName', 'clientFullName')} paid $${textOf(data, 'amount')}`,
    Number.parseFloat(tip) > 0 && ` and added $${tip}`,
    method && ` via ${method}`,
    ` for ${textOf(data, 'flowTitle', 'flowName')}`,
    count && ` (${count})`,
  ]
    .filter(Boolean)
    .join('');
}

export function getPaymentReceivedMessage(data: NotificationData) {
  const amount = textOf(data, 'amount');
  if (!amount) return 'Payment paid';
  const sum = `$${formatPaymentPrice(amount, textOf(data, 'tip'))}`;
  const method = textOf(data, 'methodType');
  return [
    Number(data.paymentIndex) === 1 ? `Woohoo! ${sum} retainer paid` : `${sum} paid`,
    method && ` via ${translatePaymentOption(method)}`,
    isOn(data.allowChargedInstantPayout) && ' Instant Deposit eligible!',
  ]
    .filter(Boolean)
    .join('');
}
