import {day, instant, noonInUtc, past} from '../days';
import {newPayment, type Payment} from '../records/payments';
import {idOf} from '../storage/ids';

export const cardOf = (name: string) => ({
  _id: idOf(`card of ${name}`),
  payment_method_type: 'credit_card',
  last4: '4242',
  name,
  paid_by: name,
});

/** A payment that is due in `due` days. With null, its date isn't decided yet. */
export const paymentDue = (name: string, amount: number, due: number | null, details: Partial<Payment> = {}) =>
  newPayment({_id: idOf(`payment ${name}`), amount, due_date: due === null ? null : day(due), ...details});

export const paidByCard = (days: number, details: Partial<Payment> = {}): Partial<Payment> => ({
  is_paid: true,
  charge_date: past(days, '15:10'),
  estimated_payout_date: noonInUtc(day(days + 3)),
  payment_method: cardOf('Hollis Grant'),
  payment_method_type: 'credit_card',
  payment_payer_name: 'Hollis Grant',
  transferred_to_vendor: days < -3,
  ...details,
});

const paidByHand = (days: number, charge_description: string): Partial<Payment> => ({
  is_paid: true,
  is_manual: true,
  charge_date: instant(days),
  charge_description,
  transferred_to_vendor: true,
});

export const refundOf = (refunded_amount: number, is_pending = false) => ({
  is_refunded: !is_pending,
  is_pending,
  refunded_amount,
});

const dueOn = (related_value_type: string, calc_operator_type: string | null = null, value: string | null = null) => ({
  calc_type: 'relative',
  related_value_type,
  calc_operator_type,
  date_unit_type: calc_operator_type && 'day',
  value,
});

/** What the other payments leave of the invoice's total. */
const REST = 4130.43;

export const wholePlan = (): Payment[] =>
  [
    paymentDue('plan unpaid', 300, 30, {date_calc_info: dueOn('event_date', 'before', '15')}),
    paymentDue('plan upcoming', 300, 3, {last_reminder_timestamp: new Date().toISOString()}),
    paymentDue('plan overdue', 300, -5),
    paymentDue('plan pending', 300, -1, {is_pending: true, payment_method: cardOf('Hollis Grant')}),
    paymentDue('plan card', 300, -40, paidByCard(-40, {tip_paid: 30})),
    paymentDue('plan cash', 300, -38, {...paidByHand(-38, 'cash'), date_calc_info: dueOn('today')}),
    paymentDue('plan check', 300, -36, paidByHand(-36, 'check')),
    paymentDue('plan other', 300, -34, paidByHand(-34, 'Bank transfer')),
    paymentDue('plan refund pending', 300, -32, paidByCard(-32, {refund_data: refundOf(300, true)})),
    paymentDue('plan partly refunded', 300, -30, paidByCard(-30, {refund_data: refundOf(100)})),
    paymentDue('plan refunded', 300, -28, paidByCard(-28, {refund_data: refundOf(300)})),
    paymentDue('plan on the day', 300, 45, {date_calc_info: dueOn('event_date')}),
    paymentDue('plan midway', 300, 22, {date_calc_info: dueOn('event_date_and_today', null, '0.5')}),
    paymentDue('plan to be decided', REST, null),
  ].map((payment, index) => ({...payment, payment_index: index + 1}));
