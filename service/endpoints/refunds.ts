/*
 * Records refunds for payments in either kind of file. A lookup finds the payment and returns it
 * with a function that writes changes back to the right place, so the refund itself need not know
 * which kind of file it is dealing with. Reading the refund data goes through the same lookup and
 * therefore the same access checks.
 */
import {type Call, forMembers} from '../http/endpoints';
import {badRequest, conflict, notFound} from '../http/Refusal';
import {type ClassicFile, classicFiles, classicPaymentsOf, latestVersion} from '../records/classicFiles';
import type {Payment} from '../records/payments';
import {paymentsOf, smartFiles} from '../records/smartFiles';
import {ownClassicFileFor} from './classicFiles';
import {changePayment} from './smartFilePayments';
import {ownSmartFileFor} from './smartFiles';

/** Writes a changed payment back into the latest version of a classic file. */
export function changeClassicPayment(
  {records}: Pick<Call, 'records'>,
  file: ClassicFile,
  _id: string,
  changes: Partial<Payment>,
) {
  // Has to be the very object inside file.versions, because it is recognised by identity when the
  // versions are written back. Earlier versions are passed on unchanged.
  const latest = latestVersion(file);
  const {payments_container} = latest.content;
  if (!payments_container) throw notFound('This payment');
  // Builds new objects all the way up instead of changing the payment in place.
  const payments = payments_container.payments.map(payment =>
    payment._id === _id ? {...payment, ...changes} : payment,
  );
  const changed = {...latest, content: {...latest.content, payments_container: {...payments_container, payments}}};
  return records.change(classicFiles, file._id, {
    versions: file.versions.map(version => (version === latest ? changed : version)),
  });
}

/** A payment of either kind of file, and the way to change it. */
function paymentIn(call: Call, fileId: string, paymentId: string) {
  const isClassic = call.records.get(classicFiles, fileId) !== undefined;
  const find = (payments: Payment[]) => {
    // Callers may name a payment by its own id or by its invoice. The change functions below use
    // the _id of what was found, so both ways write correctly.
    const payment = payments.find(({_id, invoice}) => _id === paymentId || invoice === paymentId);
    if (!payment) throw notFound('This payment');
    return payment;
  };
  if (isClassic) {
    const file = ownClassicFileFor(call, fileId);
    const payment = find(classicPaymentsOf(file));
    return {payment, change: (changes: Partial<Payment>) => changeClassicPayment(call, file, payment._id, changes)};
  }
  const file = ownSmartFileFor(call, call.records.get(smartFiles, fileId)?._id);
  // Recurring payments are kept apart from the others, so both lists are searched.
  const payment = find([...paymentsOf(file), ...file.recurring_payments]);
  return {payment, change: (changes: Partial<Payment>) => changePayment(call, file, payment._id, changes)};
}

/** Gives money back. Who is to pay again owes it from now on as before. */
export function refundPayment(call: Call) {
  const {input} = call;
  const {payment, change} = paymentIn(call, input.text('workspace_file_id'), input.text('payment_id'));
  const amount = input.number('amount_to_refund');
  const before = payment.refund_data?.refunded_amount ?? 0;
  if (!payment.is_paid) throw conflict('Only a paid payment can be refunded.');
  // Earlier refunds count: of 100 with 60 given back, another 40 is accepted, since 100 is not
  // above 100, and 41 is refused. Zero and negative amounts are refused, too.
  if (amount <= 0 || before + amount > payment.grand_total) {
    throw badRequest('A refund cannot be larger than what was paid.');
  }
  // Holds the sum of all refunds so far, not just this one.
  const refund_data = {is_refunded: true, is_pending: false, refunded_amount: before + amount};
  const isOwedAgain = input.flag('expected_to_be_charged');
  // Clearing is_paid also means that a further refund is refused until the payment is paid again.
  change(isOwedAgain ? {refund_data, is_paid: false, charge_date: null} : {refund_data});
  return {refund_data};
}

export const refundEndpoints = forMembers({
  'GET companies/:company/refund_payment_data': call => {
    const {payment} = paymentIn(call, call.input.text('file_id'), call.input.text('payment_id'));
    return {refund_data: payment.refund_data ?? null};
  },
});
