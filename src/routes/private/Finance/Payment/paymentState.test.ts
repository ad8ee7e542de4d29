/*
 * Checks how a payment and the knowledge about a debit card lead to a payment state, and how the
 * tip is read from its two fields.
 */
import {expect, test} from 'vitest';
import {PAYMENT_STATE, paymentStateOf, tipOf} from './paymentState';
import type {PaymentRecord} from './receivedPayment';

const {NO_DEBIT_CARD_DEFAULT, NO_DEBIT_CARD_ADD, DEBIT_CARD_TOO_LATE, DEBIT_CARD_ELIGIBLE, DEBIT_CARD_INITIATED} =
  PAYMENT_STATE;

// The order of the checks matters: a deposit that was already paid wins even if a new one isn't
// allowed. Missing seconds count as 0, and an unknown card differs from `false`.
test.each([
  {payment: {isPaidAndInstant: true, allowChargedInstantPayout: false}, card: true, state: DEBIT_CARD_INITIATED},
  {payment: {secondsLeftForInstantDepositing: 9}, card: true, state: NO_DEBIT_CARD_DEFAULT},
  {
    payment: {allowChargedInstantPayout: true, secondsLeftForInstantDepositing: 9},
    card: true,
    state: DEBIT_CARD_ELIGIBLE,
  },
  {
    payment: {allowChargedInstantPayout: true, secondsLeftForInstantDepositing: 0},
    card: true,
    state: DEBIT_CARD_TOO_LATE,
  },
  {payment: {allowChargedInstantPayout: true}, card: true, state: DEBIT_CARD_TOO_LATE},
  {payment: {allowChargedInstantPayout: true}, card: false, state: NO_DEBIT_CARD_ADD},
  {payment: {allowChargedInstantPayout: true}, card: undefined, state: NO_DEBIT_CARD_DEFAULT},
])('a payment with $payment, and a debit card: $card, has state $state', ({payment, card, state}) => {
  expect(paymentStateOf(payment, card)).toBe(state);
});

// `tipPaid` wins even when it's 0, so the `tipAmount` of 5 isn't used. Text that isn't a number
// gives no tip.
test.each([
  [{tipPaid: 100, tipAmount: 5}, 100],
  [{tipAmount: '15.5'}, 15.5],
  [{tipPaid: 0.004}, undefined],
  [{tipPaid: 0, tipAmount: 5}, undefined],
  [{tipAmount: 'none'}, undefined],
  [{}, undefined],
] as [PaymentRecord, number?][])('the tip of %j is %s', (payment, tip) => {
  expect(tipOf(payment)).toBe(tip);
});
