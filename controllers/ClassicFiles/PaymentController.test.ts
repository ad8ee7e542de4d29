/*
 * Tests the payment texts, the comparison of due dates and the status labels without a server. The
 * due date tests use fixed local dates of 2024 and small objects with just the fields that are
 * read. The status tests build real payments from raw server fields, with due dates counted from
 * the current time.
 */
import {expect, test} from 'vitest';
import {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import {type DueDate, PaymentController} from './PaymentController';

/**
 * Months start at 0, so these are June 30 and April 2, and the due date below is March 5. As all
 * three differ, a text shows which date was used.
 */
const dates = {start: new Date(2024, 5, 30), mid: new Date(2024, 3, 2)};
const dueDate = new Date(2024, 2, 5);
const rule = (calcType: string, more: object = {}) => ({calcType, isTbd: false, ...more});
const relative = (relatedValueType: string, calcOperatorType: string, value: string, dateUnitType = 'week') =>
  rule('relative', {relatedValueType, calcOperatorType, value, dateUnitType});

// A project date shows the start, June 30, although the payment has a due date. The midway text
// prefers the due date to `mid`. A share of 0.3 has no text of its own and falls back to a custom
// date, and a date after the invoice stays TBD even with a known due date.
test.each([
  {dateCalcInfo: undefined, text: "Mar 5th, '24", kind: 'custom_date'},
  {dateCalcInfo: rule('absolute'), text: "Mar 5th, '24", kind: 'custom_date'},
  {dateCalcInfo: rule('date_at_invoice'), text: 'Upon receipt', kind: 'upon_receipt'},
  {dateCalcInfo: rule('date_at_event_date'), text: "Project Date (Jun 30th, '24)", kind: 'project_date'},
  {dateCalcInfo: rule('date_at_event_date', {isTbd: true}), text: 'Project Date (TBD)', kind: 'project_date'},
  {
    dateCalcInfo: relative('event_date', 'before', '2'),
    text: "2 weeks before project (Mar 5th, '24)",
    kind: 'smart_date',
  },
  {dateCalcInfo: relative('invoice', 'after', '1'), text: '1 week after invoice (TBD)', kind: 'smart_date'},
  {dateCalcInfo: relative('event_date_and_today', 'before', '0.5'), text: "Midway (Mar 5th, '24)", kind: 'mid_project'},
  {dateCalcInfo: relative('event_date_and_today', 'before', '0.3'), text: "Mar 5th, '24", kind: 'custom_date'},
])('a due date of the type $kind is shown as "$text"', ({dateCalcInfo, text, kind}) => {
  const payment = {dateCalcInfo, dueDate, chargeDate: undefined} as unknown as NonRealmPayment;
  // `toMatchObject` leaves out `extraData` and `tbd`, which some of these results also have.
  expect(PaymentController.getDueDateObject(payment, dates)).toMatchObject({string: text, dueDateType: kind});
});

test('a payment without a due date gets one from its rule, also in a shorter month', () => {
  // Four months before June 30 would be February 30, which JavaScript turns into March 1. The code
  // then steps back to the last day of February, the 29th in 2024.
  const dateCalcInfo = relative('event_date', 'before', '4', 'month');
  const payment = {dateCalcInfo} as unknown as NonRealmPayment;
  expect(PaymentController.getDueDateObject(payment, dates).string).toBe("4 months before project (Feb 29th, '24)");
});

/**
 * The text is left blank because the comparison reads the kind and the extra data, not the text.
 */
const before = (dueDateType: string, extraData?: unknown) => ({dueDateType, extraData, string: ''}) as DueDate;
const smart = {amount: '1', unitType: 'week', relevance: 'before' as const};

// In the first row both sides hold the same `Date` object. In the fourth, the amounts '1' and 1
// count as equal because they are compared as text. Where the kind differs, the old settings do
// not matter.
test.each([
  {choice: {dueDateType: 'custom_date', customDate: dueDate}, held: before('custom_date', dueDate), change: undefined},
  {choice: {dueDateType: 'custom_date'}, held: before('upon_receipt'), change: undefined}, // the dialog was cancelled
  {
    choice: {dueDateType: 'custom_date', customDate: dueDate},
    held: before('upon_receipt'),
    change: {dueDateType: 'custom_date', date: '2024-03-05'},
  },
  {
    choice: {dueDateType: 'smart_date', smartDate: smart},
    held: before('smart_date', {...smart, amount: 1}),
    change: undefined,
  },
  {
    choice: {dueDateType: 'smart_date', smartDate: smart},
    held: before('smart_date', {...smart, relevance: 'after'}),
    change: {dueDateType: 'smart_date', date: smart},
  },
  {choice: {dueDateType: 'project_date'}, held: before('smart_date', smart), change: {dueDateType: 'project_date'}},
  {choice: {dueDateType: 'upon_receipt'}, held: before('upon_receipt'), change: undefined},
])(
  'when a member chooses $choice.dueDateType instead of $held.dueDateType, the change is $change',
  ({choice, held, change}) => {
    expect(PaymentController.wasThereAChangeInDate(choice, held)).toEqual(change);
  },
);

/**
 * A day has 86,400,000 milliseconds, and a negative number gives a date in the past.
 */
const daysFromNow = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
/**
 * A file reduced to these two methods, used unless a row brings its own.
 */
const booked = {isBooked: () => true, isRecurringPaymentCanceled: () => false};

// Several rows fit more than one status and so test the order. A pending payment that is three
// days late is pending, not overdue, and a paid one with 20 of 50 refunded is partially refunded,
// not paid.
test.each([
  {raw: {due_date: daysFromNow(30)}, label: 'unpaid'},
  {raw: {due_date: daysFromNow(3)}, label: 'upcoming'},
  {raw: {due_date: daysFromNow(-3)}, label: 'overdue'},
  {raw: {due_date: daysFromNow(-3), is_pending: true}, label: 'pending'},
  {raw: {is_paid: true, amount: 50}, label: 'paid'},
  {raw: {is_paid: true, amount: 50, refund_data: {is_refunded: true, refunded_amount: 20}}, label: 'partiallyRefund'},
  {raw: {is_paid: true, amount: 50, refund_data: {is_refunded: true, refunded_amount: 50}}, label: 'refunded'},
  {raw: {due_date: daysFromNow(30)}, file: {...booked, isRecurringPaymentCanceled: () => true}, label: 'canceled'},
])('a payment with $raw is $label', ({raw, file = booked, label}) => {
  // The raw fields have the server's snake_case names, so the payment has to be built through
  // `specialUpdate`.
  const payment = new NonRealmPayment().specialUpdate({_id: 'p', ...raw});
  expect(PaymentController.getStatus(payment, file as never).paymentStatusLabel).toBe(label);
});
