/*
 * Builds the sentences that describe a payment on its sheet. `getInfoString` tells how it was paid
 * and where it belongs, and `getRecurringRule` tells how often its invoice is sent. Optional parts
 * bring their own leading space and words, so a missing value leaves no gap in the sentence.
 */
import {ordinalSuffixOf} from '@/core/common/counts';
import {translatePaymentOption} from '@/core/common/money';
import {formatDate} from '@/core/date/formatDate';
import type {ItemContainer, PaymentRecord, RecurringSchedule} from './receivedPayment';

/** "Mar 3rd". The bank gives a day without a time, so it's the same day in every time zone. */
export const payoutDay = ({estimatedPayoutDate: day}: PaymentRecord) =>
  formatDate(day instanceof Date ? day.toISOString() : day, 'MMM Do');

/**
 * The method on the payment itself comes before the nested one, and `||` skips empty strings too.
 */
function methodOf({paymentMethodType, paymentMethod}: PaymentRecord) {
  const method = paymentMethodType || paymentMethod?.paymentMethodType;
  return method ? ` via ${translatePaymentOption(method)}` : '';
}

export function getInfoString({payment, paymentIndex, totalPayments}: ItemContainer['paymentContainer']) {
  if (payment.isRecurringPayment) {
    const number = payment.recurringPaymentNumber;
    const place = number ? ` (${ordinalSuffixOf(number)})` : '';
    return `Paid by ${payment.paymentPayerName}${methodOf(payment)} as part of a\nrecurring invoice${place}.`;
  }
  const day = formatDate(payment.dueDate, 'MMM Do');
  // A missing index is shown as 0, for example "0 of 3".
  return `Paid${methodOf(payment)} for payment\n${paymentIndex || 0} of ${totalPayments}${day ? ` on ${day}` : ''}.`;
}

const onDay = (day?: string) => (day ? ` on ${day}` : '');
const onDate = (date?: number) => (date ? ` on the ${ordinalSuffixOf(date)}` : '');
const inMonth = (month?: string) => (month ? ` every ${month}` : '');

/**
 * These are the plain types that a custom schedule with a count of 1 equals. "days" isn't listed,
 * so it becomes `undefined` and ends in the default, "Sent daily".
 */
const SINGLE_UNITS: Record<string, string> = {weeks: 'weekly', months: 'monthly', years: 'yearly'};

export function getRecurringRule(schedule: RecurringSchedule): string {
  const {repetitionUnitType, customUnitCount, customUnitType = '', dayOfWeek, dayOfMonth, monthOfYear} = schedule;
  switch (repetitionUnitType) {
    case 'weekly':
      return `Sent weekly${onDay(dayOfWeek)}`;
    case 'monthly':
      return `Sent every month${onDate(dayOfMonth)}`;
    case 'yearly':
      return `Sent yearly${inMonth(monthOfYear)}`;
    case 'custom': {
      // The new type is never "custom", so this recurses just once: 1 and "weeks" become "weekly".
      if (customUnitCount === 1)
        return getRecurringRule({...schedule, repetitionUnitType: SINGLE_UNITS[customUnitType]});
      // "days" has no entry, so 2 and "days" give "Sent every 2 days" without an addition.
      const when = {weeks: onDay(dayOfWeek), months: onDate(dayOfMonth), years: inMonth(monthOfYear)}[customUnitType];
      return `Sent every ${customUnitCount} ${customUnitType}${when ?? ''}`;
    }
    default:
      return 'Sent daily';
  }
}
