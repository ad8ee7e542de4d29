/*
 * Shows the payments of a smart file and pays one out instantly on request. A payment is looked up
 * across the file's versions, its new state is worked out by `payOutAtOnce`, and `changePayment`
 * then writes it to the stored revisions and brings the project's progress up to date.
 */
import {type Call, forMembers} from '../http/endpoints';
import {conflict, notFound} from '../http/HttpError';
import {everywhereIn} from '../page/editing/history';
import {settlePayment} from '../page/editing/settlePayment';
import {type Payment, paymentResponse} from '../records/payments';
import {roundToCents} from '../records/pricing';
import {followProgress} from '../records/progress';
import {isInvoiced} from '../records/smartFileResponse';
import {paymentsOf, revisionOf, type SmartFile, smartFiles} from '../records/smartFiles';
import {ownSmartFileFor, smartFileFor} from './smartFiles';

/** The version that clients have comes first, because a newer draft may have changed or removed payments. */
const allPayments = (file: SmartFile) => [
  ...paymentsOf(revisionOf(file, true)),
  ...paymentsOf(file),
  ...file.recurring_payments,
];

/**
 * The id may be that of the payment or of its invoice. If several versions contain it, the first
 * in the list above wins.
 */
export function paymentIn(file: SmartFile, id: string) {
  const payment = allPayments(file).find(({_id, invoice}) => _id === id || invoice === id);
  if (!payment) throw notFound('This payment');
  return payment;
}

/** Saves a payment's new state in all stored revisions of the file. */
export function changePayment(
  {records}: Pick<Call, 'records'>,
  file: SmartFile,
  payment: Payment,
  changes: Partial<Payment>,
) {
  const place = {records, file, everywhere: everywhereIn(records, file)};
  // The payment is settled first, because the progress is derived from the file's new state. The
  // file is stored after both.
  settlePayment(place, payment, changes);
  followProgress(place);
  return records.put(smartFiles, file);
}

export function payOutAtOnce({caller}: Pick<Call, 'caller'>, payment: Payment): Partial<Payment> {
  if (!caller.instant_payout_setup) throw conflict('This needs a debit card to which the money can go.');
  // Without a deadline the parsed date is NaN and the comparison is false, so only the flag
  // decides then.
  if (!payment.allow_charged_instant_payout || Date.parse(payment.instant_until ?? '') <= Date.now()) {
    throw conflict('Instant deposit is no longer available for this payment.');
  }
  // The fee moves from the vendor's share to the transaction fee, so their sum stays the same.
  // With a fee of 12, a transfer of 776.55 becomes 764.55.
  const {instant_payout_theoretical_fee: fee, qn_transaction_fee_amount, qn_vendor_transfer_amount} = payment;
  return {
    is_paid_and_instant: true,
    allow_charged_instant_payout: false,
    transferred_to_vendor: true,
    qn_transaction_fee_amount: roundToCents(qn_transaction_fee_amount + fee),
    qn_vendor_transfer_amount: roundToCents(qn_vendor_transfer_amount - fee),
  };
}

export const smartFilePaymentEndpoints = forMembers({
  'GET flow/:flow/recurring_payments': call => {
    // Payments that were invoiced count as past, the others as future, so both flags together give
    // the whole list.
    const isWanted = (payment: Payment) => call.input.flag(isInvoiced(payment) ? 'past' : 'future');
    return smartFileFor(call)
      .recurring_payments.filter(isWanted)
      .map(payment => paymentResponse(payment));
  },
  'GET flows/:flow/payments/:payment': call => paymentResponse(paymentIn(smartFileFor(call), call.params.payment)),
  'PUT flows/:flow/payments/:payment/instant_payout': call => {
    const file = ownSmartFileFor(call);
    const payment = paymentIn(file, call.params.payment);
    // If the flag is false, nothing changes, and the response is the same as after a payout.
    if (call.input.flag('use_instant_payout', true)) changePayment(call, file, payment, payOutAtOnce(call, payment));
    return {};
  },
});
