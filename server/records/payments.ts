import {day, dayOf, onItsDay} from '../days';
import {badRequest, conflict} from '../http/HttpError';
import {newId} from '../storage/ids';
import {money} from './money';
import {roundToCents} from './pricing';

type RefundData = {
  is_refunded: boolean;
  is_pending: boolean;
  refunded_amount: number;
  /** What the client had paid above the total. The rest of the refund is a discount, and still counts as paid. */
  overpaid_amount?: number;
};

/** A payment that a client owes or has made, in classic and in smart files alike. */
export type Payment = {
  _id: string;
  /** The invoice number, by which screens find a payment. Smart files call it `invoice_id`. */
  invoice: string;
  invoice_id: string;
  payment_index: number;
  amount: number;
  grand_total: number;
  tip_paid: number;
  tip_amount: number;
  due_date: string | null;
  /** Null before clients were asked for the payment. Older payments don't store it: they came with the file. */
  sent_on?: string | null;
  /** Set when the project was moved to an earlier date that would have made the payment overdue at once. */
  due_from?: string;
  date_calc_info: Record<string, unknown>;
  charge_date: string | null;
  estimated_payout_date: string | null;
  is_paid: boolean;
  is_pending: boolean;
  is_manual: boolean;
  transferred_to_vendor: boolean;
  refund_data?: RefundData;
  /** The client who was billed. For lessons and payments without an invoice, this isn't stored anywhere else. */
  billed_id?: string;
  /** The amount and the day of each refund. For older refunds only the sum in `refund_data` is known. */
  refunds?: {amount: number; day: string}[];
  /** A charge that failed, is disputed or isn't processed yet, as the web page inside the app calls it. */
  trouble?:
    | 'DISPUTE'
    | 'DISPUTE_IN_PROCESS'
    | 'HELD FOR DISPUTE'
    | 'DISPUTE WON'
    | 'DISPUTE LOST'
    | 'DISPUTE PARTIALLY WON'
    | 'PENDING REFUND'
    | 'FAILED'
    | 'PROCESSING'
    | 'CANCELED';
  payment_method?: {_id: string; payment_method_type: string; last4: string; name: string; paid_by: string} | null;
  payment_method_type?: string | null;
  payment_payer_name?: string | null;
  charge_description?: string | null;
  charge_notes?: string;
  refund_notes?: string;
  refund_date?: string;
  last_reminder_timestamp?: string | null;
  reminders?: string[];

  is_recurring_payment?: boolean;
  recurring_payment_number?: number;

  is_paid_and_instant: boolean;
  allow_charged_instant_payout: boolean;
  /** Until when the member can have the money paid out instantly. */
  instant_until?: string;
  instant_payout_theoretical_fee: number;
  qn_transaction_fee_amount: number;
  qn_vendor_transfer_amount: number;
};

/** Smaller amounts can't be charged. */
export const MIN_PAYMENT = 0.5;

const CARD_FEE = 0.029;
const CARD_FEE_EACH = 0.25;
const TRANSFER_FEE = 0.015;
const INSTANT_FEE = 0.015;

const DATE_KEYS = {
  calc_type: 'absolute',
  calc_type_cd: 0,
  calc_operator_type: null,
  calc_operator_type_cd: null,
  date_unit_type: null,
  date_unit_type_cd: null,
  is_tbd: false,
  related_value_type: 'specific_date',
  related_value_type_cd: 2,
  value: null,
};

type Given = Partial<Payment> & Pick<Payment, 'amount' | 'due_date'>;

/** Until it is known how the client pays, it is the fee for cards. It is never higher than the payment. */
function feeOf(total: number, {is_manual, payment_method_type}: Partial<Payment>) {
  if (is_manual) return 0;
  const isTransfer = payment_method_type === 'bank_account';
  return roundToCents(Math.min(total, isTransfer ? total * TRANSFER_FEE : total * CARD_FEE + CARD_FEE_EACH));
}

export function sumsOf(amount: number, {tip_paid = 0, ...how}: Partial<Payment>) {
  const grand_total = roundToCents(amount + tip_paid);
  const fee = feeOf(grand_total, how);
  return {
    amount,
    grand_total,
    instant_payout_theoretical_fee: roundToCents(grand_total * INSTANT_FEE),
    qn_transaction_fee_amount: fee,
    qn_vendor_transfer_amount: roundToCents(grand_total - fee),
  };
}

export function newPayment({_id = newId(), tip_paid = 0, amount, ...given}: Given): Payment {
  const invoice = given.invoice ?? `${_id.slice(0, 6)}-${_id.slice(-4)}`;
  return {
    _id,
    invoice_id: invoice,
    payment_index: 1,
    tip_paid,
    tip_amount: tip_paid,
    charge_date: null,
    estimated_payout_date: null,
    is_paid: false,
    is_pending: false,
    is_manual: false,
    transferred_to_vendor: false,
    is_paid_and_instant: false,
    allow_charged_instant_payout: false,
    ...sumsOf(amount, {...given, tip_paid}),
    ...given,
    invoice,
    date_calc_info: {...DATE_KEYS, is_tbd: given.due_date === null, value: given.due_date, ...given.date_calc_info},
  };
}

export const withAmount = (payment: Payment, amount: number): Payment => ({...payment, ...sumsOf(amount, payment)});

/** Whether a payment is neither paid nor pending. Only such a payment can be changed. */
export const isOpen = ({is_paid, is_pending}: Payment) => !is_paid && !is_pending;

/** Whether a client still has to make this payment. Payments of $0 are never owed. */
export const isOwed = (payment: Payment) => isOpen(payment) && payment.amount > 0;

type ByHand = {charge_date: string; charge_description: string; charge_notes?: string};

/** What changes when a client has paid the member directly. */
export function paidByHand(payment: Payment, facts: ByHand): Partial<Payment> {
  if (!isOpen(payment)) throw conflict('This payment has already been paid.');
  return {
    ...sumsOf(payment.amount, {...payment, is_manual: true}),
    ...facts,
    is_paid: true,
    is_manual: true,
    trouble: undefined,
  };
}

/** The part of the invoice's total that a payment covers. */
export const coveredBy = ({amount, refund_data}: Payment) => roundToCents(amount - (refund_data?.overpaid_amount ?? 0));

export const asUnpaid = (payment: Payment): Partial<Payment> => ({
  ...sumsOf(coveredBy(payment), {}),
  tip_paid: 0,
  tip_amount: 0,
  is_paid: false,
  is_manual: false,
  transferred_to_vendor: false,
  charge_date: null,
  charge_description: null,
  charge_notes: undefined,
  estimated_payout_date: null,
  payment_method: null,
  payment_method_type: null,
  payment_payer_name: null,
  billed_id: undefined,
  refund_data: undefined,
  refunds: undefined,
  trouble: undefined,
});

export const returnedOf = ({refund_data}: Payment) => refund_data?.refunded_amount ?? 0;

export const keptOf = (payment: Payment) => roundToCents(payment.grand_total - returnedOf(payment));

/** Possible until only the tip is left, but not while an automatic refund is in process. */
export const isRefundable = (payment: Payment) =>
  payment.is_paid &&
  !['PENDING REFUND', 'REFUND IN PROCESS'].includes(paymentStatus(payment)) &&
  returnedOf(payment) < payment.amount;

export function refunded(payment: Payment, amount: number, on = day(0)) {
  const refunded_amount = roundToCents(returnedOf(payment) + amount);
  if (!payment.is_paid) throw conflict('Only a paid payment can be refunded.');
  if (amount <= 0 || refunded_amount > payment.grand_total) {
    throw badRequest('A refund cannot be larger than what was paid.');
  }
  const refund_data: RefundData = {is_refunded: true, is_pending: false, refunded_amount};
  return {refund_data, refunds: [...(payment.refunds ?? []), {amount, day: on}]};
}

const isToday = (instant: string | null | undefined) =>
  !!instant && new Date(instant).toDateString() === new Date().toDateString();

/** Throws if the client can't pay now, or was already reminded today. */
export function reminded(payment: Payment, {isSent, isCalledOff}: {isSent: boolean; isCalledOff: boolean}) {
  if (!isSent || !isOwed(payment)) throw conflict('There’s nothing to remind your client about.');
  if (isCalledOff || payment.trouble === 'CANCELED') {
    throw conflict('Your client can no longer pay this: it has expired or was cancelled.');
  }
  if (isToday(payment.last_reminder_timestamp)) {
    throw conflict("You've already sent a reminder to this client today.");
  }
  const now = new Date().toISOString();
  return {last_reminder_timestamp: now, reminders: [...(payment.reminders ?? []), now]};
}

function refundStatus({refund_data, grand_total}: Payment) {
  if (refund_data?.is_pending) return 'REFUND IN PROCESS';
  if (!refund_data?.is_refunded) return undefined;
  return refund_data.refunded_amount < grand_total ? 'PARTIAL REFUND' : 'FULL REFUND';
}

const UPCOMING_DAYS = 7;

/** The status of a payment, with the names that the web page inside the app uses. */
export function paymentStatus(payment: Payment) {
  const {trouble, is_paid, is_pending, due_date, amount} = payment;
  const known = trouble ?? refundStatus(payment);
  if (known) return known;
  if (is_paid) return 'PAID';
  if (is_pending) return 'PENDING';
  if (!due_date || amount === 0) return 'UNPAID';
  if (due_date < day(0)) return 'OVERDUE';
  if (due_date === day(0)) return 'DUE TODAY';
  return due_date <= day(UPCOMING_DAYS) ? 'UPCOMING' : 'UNPAID';
}

/** The status together with the refunded amount, for lists that show the full amount of the payment. */
export function formatPaymentStatus(payment: Payment) {
  const returned = returnedOf(payment);
  const status = paymentStatus(payment).replaceAll('_', ' ');
  return returned ? `${status} ${money(returned)}` : status;
}

export const listedDay = (payment: Payment) =>
  !isOpen(payment) && payment.charge_date ? dayOf(payment.charge_date) : payment.due_date;

export function paymentResponse({instant_until, trouble, ...payment}: Payment, isSent = true) {
  const canBePaid = isOpen(payment) && isSent;
  const secondsLeft = instant_until ? Math.round((Date.parse(instant_until) - Date.now()) / 1000) : 0;
  return {
    ...payment,
    charge_date: payment.is_manual && payment.charge_date ? onItsDay(payment.charge_date) : payment.charge_date,
    payment_status: paymentStatus({...payment, trouble}),
    allow_mark_as_paid: canBePaid,
    allow_refund: payment.is_paid && !payment.refund_data?.is_pending && !payment.refund_data?.is_refunded,
    allow_send_reminder: canBePaid && isOwed(payment) && !isToday(payment.last_reminder_timestamp),
    seconds_left_for_instant_depositing: Math.max(0, secondsLeft),
  };
}
