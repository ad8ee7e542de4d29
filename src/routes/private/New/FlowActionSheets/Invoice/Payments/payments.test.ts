/*
 * Checks the helpers for due dates, amounts, refunds and reported records with plain values,
 * without rendering a sheet. The tests share one unpaid payment of 1234.5 with a fixed due date,
 * and spread it into a copy when they need other fields.
 */
import {expect, test} from 'vitest';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {type DueDateChange, dueDayOf, isDueDateChanged, smartDateOf, withTimeFrame} from './dueDates';
import {amountFault, openingTexts, typedValue} from './paymentAmount';
import {nextRefundText, originalPayment, refundableOf, refundOf} from './refundAmount';
import {reportFor} from './reportFor';

const payment: InvoicePaymentRecord = {
  blockId: 'p1',
  paymentStatus: 'UNPAID',
  amount: 1234.5,
  amountCalcType: 'fixed',
  percentage: 33.333,
  dateCalcType: 'fixed',
  dueDate: 'Mar 05, 2027',
};

test('the amount fields start with a currency or percent sign and two decimals at most', () => {
  expect(openingTexts(payment)).toEqual({fixed: '$1234.5', percentage: '33.33%'});
  // Zero and a missing percentage both have to leave the field empty, so the member doesn't have
  // to delete a 0 first.
  expect(openingTexts({...payment, amount: 0, percentage: undefined})).toEqual({fixed: '', percentage: ''});
});

const CUSTOM = 'Enter an amount from $0.50 to $1200.';
const PERCENT = 'Enter a percentage value between 0 to 100.';

// A comma is read by what follows it: $1,200 is 1200, but $750,5 is 750.5. The limits themselves
// are accepted, and one cent beyond them isn't.
test.each([
  {method: 'fixed', text: '$0.5', fault: '', sent: 0.5},
  {method: 'fixed', text: '$0.49', fault: CUSTOM},
  {method: 'fixed', text: '$1,200', fault: '', sent: 1200},
  {method: 'fixed', text: '$750,5', fault: '', sent: 750.5},
  {method: 'fixed', text: '$1200.01', fault: CUSTOM},
  {method: 'fixed', text: '', fault: CUSTOM},
  {method: 'fixed', text: '$1.2.3', fault: CUSTOM},
  {method: 'percentage', text: '12,5%', fault: '', sent: 12.5},
  {method: 'percentage', text: '33,333%', fault: '', sent: 33.33},
  {method: 'percentage', text: '0%', fault: '', sent: 0},
  {method: 'percentage', text: '100.01%', fault: PERCENT},
  {method: 'percentage', text: '', fault: PERCENT},
] as const)('typing the $method amount "$text" shows the error "$fault"', ({method, text, fault, ...row}) => {
  expect(amountFault(method, text, 1200)).toBe(fault);
  // Only the accepted rows have `sent`, so the rejected ones are checked for their message alone.
  if ('sent' in row) expect(typedValue(text)).toBe(row.sent);
});

/**
 * 90 days is allowed for days but is above the 52 that weeks allow, so changing the time frame has
 * to change the number too.
 */
const smart = {...payment, dateCalcType: 'smart_date', smartDatePeriod: 90, smartDatePeriodType: 'day'} as const;
const before = {...smart, smartDatePeriodRelation: 'before_project'} as const;

// The first row shows that Mar 05, 2027 and 2027-03-05 count as the same day. In the last row both
// the time frame and the number differ from the payment.
test.each<{from: InvoicePaymentRecord; to: DueDateChange; isChanged: boolean}>([
  {from: payment, to: {dateCalcType: 'fixed', fixedDate: '2027-03-05'}, isChanged: false},
  {from: payment, to: {dateCalcType: 'fixed', fixedDate: '2027-03-06'}, isChanged: true},
  {from: payment, to: {dateCalcType: 'midway'}, isChanged: true},
  {from: {...payment, dateCalcType: 'midway'}, to: {dateCalcType: 'midway'}, isChanged: false},
  {from: before, to: {dateCalcType: 'smart_date', ...smartDateOf(before)}, isChanged: false},
  {from: before, to: {dateCalcType: 'smart_date', ...withTimeFrame(smartDateOf(before), 'week')}, isChanged: true},
])('changing a due date from $from.dateCalcType to $to counts as a change: $isChanged', ({from, to, isChanged}) => {
  expect(isDueDateChanged(from, to)).toBe(isChanged);
});

test('a period of 90 days becomes at most 52 weeks, and the calendar marks no day while the date is unknown', () => {
  expect(withTimeFrame(smartDateOf(before), 'week').smartDatePeriod).toBe(52);
  // A text that can't be read as a date must give undefined, and not today, which is only used
  // when there is no text.
  expect(dueDayOf({...payment, dueDate: '2 weeks before project (TBD)'})).toBeUndefined();
});

test('a member cannot refund more than the rest of a payment', () => {
  // In floating point, 250.3 - 100.1 isn't exactly 150.2, so this also checks that the rest is
  // rounded.
  const most = refundableOf({...payment, amount: 250.3, refundedAmount: 100.1});
  expect(most).toBe(150.2);
  expect(refundOf('$150.2', most)).toBe(150.2);
  expect(refundOf('$12,5', most)).toBe(12.5);
  // These are one cent too much, zero, no text, a text that isn't a number, and a negative amount.
  for (const text of ['$150.21', '$0', '', '$1.2.3', '$-5']) expect(refundOf(text, most)).toBeUndefined();
});

test('the refund form shows the day on which the payment was made, not its due date', () => {
  // The payment is due on Mar 05, so this would fail if the due date were used.
  expect(originalPayment({...payment, paidOn: '2027-02-28'})).toBe('Original payment: $1234.5 on Feb 28, 2027');
  expect(originalPayment({...payment, paidOn: null})).toBe('Original payment: $1234.5');
});

// In order: a second decimal is accepted, a third one keeps the old text, a missing dollar sign is
// put back, and a cleared field stays empty.
test.each([
  ['$74.5', '$74.55', '$74.55'],
  ['$74.55', '$74.555', '$74.55'],
  ['$74.5', '9', '$9'],
  ['$74.5', '', ''],
])('when the refund "%s" is changed to "%s", the field shows "%s"', (shown, typed, next) => {
  expect(nextRefundText(shown, typed)).toBe(next);
});

// The second row is the late response: a report about the first payment must not appear on the
// receipt of the second. Without a payment id there is nothing to compare, so the last report is
// shown.
test.each([
  {paymentId: 'second', report: undefined, isShown: false},
  {paymentId: 'second', report: {invoiceId: 'first'}, isShown: false},
  {paymentId: 'second', report: {invoiceId: 'second'}, isShown: true},
  {paymentId: undefined, report: {invoiceId: 'first'}, isShown: true},
])('the receipt for payment $paymentId shows the report $report: $isShown', ({paymentId, report, isShown}) => {
  expect(reportFor(report, 'invoiceId', paymentId)).toBe(isShown ? report : undefined);
});
