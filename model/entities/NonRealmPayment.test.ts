/*
 * Tests the rules of payments: dates, statuses, refunds, descriptions, the order within a plan and
 * the price per unit of package items. The entities come from the managers, as they do when a
 * record arrives, so a second `upsert` with the same id tests an update. The registry is emptied
 * before each test, because the ids are used again.
 */
import {afterEach, beforeEach, describe, expect, test, vi} from 'vitest';
import {NonRealmModelRegistry} from './base/NonRealmModelRegistry';
import type {RawRecord} from './base/RawRecord';
import {NonRealmPackageServiceManager} from './NonRealmPackageServiceManager';
import type {NonRealmPayment} from './NonRealmPayment';
import {NonRealmPaymentManager} from './NonRealmPaymentManager';
import {NonRealmPaymentsContainerManager} from './NonRealmPaymentsContainerManager';

const upsert = (raw: RawRecord) =>
  NonRealmPaymentManager.instance.createOrUpdateEntityNew(undefined, {_id: 'p1', ...raw}) as NonRealmPayment;
/**
 * The smallest file that the status rules accept: booked, not recurring and seen by the owner.
 */
const booked = {isRecurringPayment: () => false, isOwnerMode: () => true, isBooked: () => true};

beforeEach(() => NonRealmModelRegistry.instance.clearAll());
afterEach(() => {
  vi.useRealTimers();
});

test('a missing date stays undefined', () => {
  const {chargeDate, estimatedPayoutDate} = upsert({});
  expect([chargeDate, estimatedPayoutDate]).toEqual([undefined, undefined]);
  const at = '2030-01-01T10:00:00Z';
  expect(upsert({charge_date: at}).chargeDate).toEqual(new Date(at));
  // A record without the date keeps the earlier one, and only an explicit null clears it.
  expect(upsert({amount: 5}).chargeDate).toEqual(new Date(at));
  expect(upsert({charge_date: null}).chargeDate).toBeUndefined();
});

test('a payment can be copied and sent, with its due date rule and payment method', () => {
  const date_calc_info = {calc_type: 'absolute', value: '2030-01-05'};
  const payment = upsert({
    amount: '12.50',
    due_date: '2030-01-05',
    date_calc_info,
    payment_method: {_id: 'm1', last4: '4242'},
  });
  // The trip through JSON proves that the record is plain data without cycles. The amount sent as
  // text has become a number by then.
  expect(JSON.parse(JSON.stringify({...payment.toRecord(), is_paid: true}))).toMatchObject({
    id: 'p1',
    amount: 12.5,
    dateCalcInfo: {calcType: 'absolute', value: '2030-01-05'},
    paymentMethod: {last4: '4242'},
    is_paid: true,
  });
});

describe('a payment of a booked file', () => {
  const HOUR = 3600_000;

  // The limits are the cases to watch: 24 hours late is overdue but 23 is not, and six days ahead
  // is upcoming but an hour more is not. A missing date counts as now. An amount of 0 is neither
  // overdue nor upcoming, whatever the date.
  test.each([
    {hours: -30 * 24, state: 'overdue'},
    {hours: -24, state: 'overdue'},
    {hours: -23, state: 'upcoming'},
    {hours: 6 * 24, state: 'upcoming'},
    {hours: 6 * 24 + 1, state: 'unpaid'},
    {hours: undefined, state: 'upcoming'},
    {hours: -30 * 24, more: {amount: 0}, state: 'unpaid'},
    {hours: 24, more: {amount: 0}, state: 'unpaid'},
    {hours: -30 * 24, more: {is_paid: true}, state: 'paid'},
    {hours: 30 * 24, more: {is_pending: true}, state: 'pending'},
  ])('due in $hours hours is $state', ({hours, more, state}) => {
    // Freezes the clock, because the cases lie exactly on a limit. Only `Date` is replaced, so
    // timers keep running normally.
    vi.useFakeTimers({now: new Date('2030-07-10T12:00:00Z'), toFake: ['Date']});
    const due_date = hours === undefined ? undefined : new Date(Date.now() + hours * HOUR).toISOString();
    const payment = upsert({due_date, ...more});
    const states = {
      paid: payment.isStatusPaid(),
      pending: payment.isStatusPending(),
      overdue: payment.isStatusOverdue(),
      upcoming: payment.isStatusUpcoming(booked),
      unpaid: payment.isStatusUnpaid(booked),
    };
    // Collects the names of the states that are true. Exactly one must be left, so this also finds
    // states that overlap.
    expect(Object.entries(states).flatMap(([name, isIt]) => (isIt ? name : []))).toEqual([state]);
    // A payment of a file that isn't booked is never upcoming.
    expect(payment.isStatusUpcoming({...booked, isBooked: () => false})).toBe(false);
  });
});

// The tip counts as paid, so 110 is needed for a full refund of 100 with a tip of 10. The case
// with 0.1 and 0.2 fails if the sums are compared as floating-point numbers. An unknown refunded
// amount counts as 0, which makes the refund partial.
test.each([
  {amount: 100, tip_paid: 10, refunded_amount: 110, is: 'full'},
  {amount: 100, refunded_amount: 100, is: 'full'},
  {amount: 0.1, tip_paid: 0.2, refunded_amount: 0.3, is: 'full'},
  {amount: 100, tip_paid: 10, refunded_amount: 50, is: 'partial'},
  {amount: 100, refunded_amount: undefined, is: 'partial'},
])(
  'of $amount with a tip of $tip_paid and $refunded_amount refunded is a $is refund',
  ({refunded_amount, is, ...sums}) => {
    const payment = upsert({...sums, refund_data: {is_refunded: true, refunded_amount}});
    expect([payment.isFullyRefunded(), payment.isPartiallyRefunded()]).toEqual([is === 'full', is === 'partial']);
    // This needs another id, because `p1` already has its refund data.
    expect(upsert({_id: 'p2', ...sums}).isFullyRefunded()).toBe(false);
  },
);

test('the description is the payment method, or the text that the member has chosen', () => {
  const payer = {payment_method_type: 'bank_account', payment_method_last4: '4242', payer_name: 'Ada'};
  // The record has no payment method, so one is made from the payer's details with the id `m1`.
  expect(upsert({payment_payer_info: payer, payment_method_id: 'm1'}).getPaymentDescription()).toBe('bank_account');
  // An explicit null must not remove the method made before.
  expect(upsert({payment_method: null}).paymentMethod).toMatchObject({id: 'm1', last4: '4242', paidBy: 'Ada'});
  expect(upsert({_id: 'p2', charge_description: 'cash'}).getPaymentDescription()).toBe('cash');
  expect(upsert({_id: 'p3', charge_description: 'shells'}).getPaymentDescription()).toBe('other');
});

test('the first unpaid payment follows the order of the server, and the list is sorted by due date', () => {
  const plan = NonRealmPaymentsContainerManager.instance.createOrUpdateEntityNew(undefined, {
    _id: 'plan',
    payments: [
      {_id: 'a', is_paid: true, due_date: '2030-03-01'},
      {_id: 'b', is_pending: true},
      {_id: 'c', due_date: '2030-02-01'},
      {_id: 'd', due_date: '2030-01-01'},
    ],
  });
  // `a` is paid and `b` is pending, so `c` is the first one, although `d` is due earlier.
  expect(plan?.payments.filter(({firstUnpaid}) => firstUnpaid).map(({id}) => id)).toEqual(['c']);
  // The payment without a due date comes last.
  expect(plan?.getPayments().map(({id}) => id)).toEqual(['d', 'c', 'a', 'b']);
});

test.each([
  {sent: {price: 100, quantity: 4}, perUnit: 25},
  {sent: {price: 100, quantity: 3}, perUnit: 7},
  {sent: {price: 100, quantity: null}, perUnit: 100},
  {sent: {price_per_unit: '2.5', price: 100, quantity: 4}, perUnit: 2.5},
  {sent: {name: 'Prints'}, perUnit: 7},
])('an item sent with $sent costs $perUnit each', ({sent, perUnit}) => {
  const items = NonRealmPackageServiceManager.instance;
  // The earlier price per unit of 7 shows in which cases nothing is calculated. An even division
  // replaces it, a remainder keeps it, and a price per unit in the update wins over both.
  items.createOrUpdateEntityNew(undefined, {_id: 'i', name: 'Album', price_per_unit: 7, quantity: '2.5', order: 3});
  // The order 0 in each update must not replace the 3.
  const item = items.updateEntityIfExists('i', {...sent, order: 0});
  expect(item).toMatchObject({id: 'i', pricePerUnit: perUnit, order: 3});
});
