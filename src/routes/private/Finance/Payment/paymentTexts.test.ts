/*
 * Checks the sentences of the payment sheet: the payment method with the place in a plan or
 * recurring invoice, the day of the deposit, and the rule of a recurring schedule.
 */
import {expect, test} from 'vitest';
import {getInfoString, getRecurringRule, payoutDay} from './paymentTexts';

test('a payment shows the payment method and its position in the plan', () => {
  const plan = {paymentIndex: 2, totalPayments: 3};
  const payment = {paymentMethod: {paymentMethodType: 'credit_card'}, dueDate: '2030-03-03'};
  expect(getInfoString({...plan, payment})).toBe('Paid via CC for payment\n2 of 3 on Mar 3rd.');
  // Without a method and a due date, both parts disappear together with their "via" and "on".
  expect(getInfoString({...plan, payment: {}})).toBe('Paid for payment\n2 of 3.');

  const monthly = {isRecurringPayment: true, paymentPayerName: 'Ada', recurringPaymentNumber: 11};
  // The plan is passed here too, but a recurring payment shows its own number, 11, instead of "2
  // of 3".
  expect(getInfoString({...plan, payment: {...monthly, paymentMethodType: 'bank_account'}})).toBe(
    'Paid by Ada via Bank Transfer as part of a\nrecurring invoice (11th).',
  );
});

test('the day of the deposit is the same in every time zone', () => {
  // The first and the last half hour of a UTC day would fall on different local days if the time
  // were converted. Strings and `Date` objects must both give the same day.
  for (const day of ['2030-03-03T00:00:00.000Z', '2030-03-03T23:30:00.000Z']) {
    expect([payoutDay({estimatedPayoutDate: day}), payoutDay({estimatedPayoutDate: new Date(day)})]).toEqual([
      'Mar 3rd',
      'Mar 3rd',
    ]);
  }
});

/**
 * Each schedule gets all three fields, so the cases also prove that a rule ignores those of other
 * units.
 */
const days = {dayOfWeek: 'Tuesday', dayOfMonth: 3, monthOfYear: 'March'};
test.each([
  [{repetitionUnitType: 'weekly'}, 'Sent weekly on Tuesday'],
  [{repetitionUnitType: 'monthly'}, 'Sent every month on the 3rd'],
  [{repetitionUnitType: 'yearly'}, 'Sent yearly every March'],
  [{repetitionUnitType: 'daily'}, 'Sent daily'],
  [{repetitionUnitType: 'custom', customUnitCount: 1, customUnitType: 'weeks'}, 'Sent weekly on Tuesday'],
  [{repetitionUnitType: 'custom', customUnitCount: 1, customUnitType: 'days'}, 'Sent daily'],
  [{repetitionUnitType: 'custom', customUnitCount: 2, customUnitType: 'months'}, 'Sent every 2 months on the 3rd'],
  [{repetitionUnitType: 'custom', customUnitCount: 2, customUnitType: 'days'}, 'Sent every 2 days'],
])('the schedule %j is shown as "%s"', (schedule, text) => {
  expect(getRecurringRule({...days, ...schedule})).toBe(text);
});
