/*
 * Pins down which payments can be marked as refunded, and that a payment of $0 doesn't become
 * overdue. The rows of the first table override parts of the same paid payment of $100 with a tip
 * of $10.
 */
import {expect, test} from 'vitest';
import {day} from '../days';
import {isRefundable, newPayment, type Payment, paymentStatus} from './payments';

const back = (refunded_amount: number, is_pending = false): Partial<Payment> => ({
  refund_data: {is_refunded: !is_pending, is_pending, refunded_amount},
});

test.each<{case: string; given: Partial<Payment>; isIt: boolean}>([
  {case: 'paid by card', given: {}, isIt: true},
  {case: 'paid by hand', given: {is_manual: true}, isIt: true},
  {case: 'that was partly refunded', given: back(99.99), isIt: true},
  {case: 'of which only the tip is left', given: back(100), isIt: false},
  {case: 'that was refunded with its tip', given: back(110), isIt: false},
  {case: 'with a pending refund', given: back(40, true), isIt: false},
  {case: 'with a requested refund', given: {trouble: 'PENDING REFUND'}, isIt: false},
  {case: 'in a dispute', given: {trouble: 'DISPUTE'}, isIt: true},
  {case: 'that is pending', given: {is_paid: false, is_pending: true}, isIt: false},
  {case: 'still open', given: {is_paid: false}, isIt: false},
])('a payment $case can be marked as refunded: $isIt', ({given, isIt}) => {
  // The limit is the amount without the tip: with $99.99 returned a refund is still possible, with
  // $100 it isn't, although $10 of the $110 is left.
  expect(isRefundable(newPayment({amount: 100, tip_paid: 10, due_date: null, is_paid: true, ...given}))).toBe(isIt);
});

test.each([-9, 0, 3])('a payment without an amount is never overdue, even if it was due in %i days', days => {
  // With a higher amount, these days would give `OVERDUE`, `DUE TODAY` and `UPCOMING`.
  expect(paymentStatus(newPayment({amount: 0, due_date: day(days)}))).toBe('UNPAID');
});
