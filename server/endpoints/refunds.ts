/*
 * Refunds payments and reports earlier refunds, for classic and smart files alike. `paymentOf`
 * finds the payment and returns it with a `change` function that saves changes in the way its kind
 * of file needs, so the callers don't have to tell the kinds apart.
 */
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {classicFiles} from '../records/classicFiles';
import {classicPayment, settleClassic} from '../records/classicPayments';
import {noteRefund} from '../records/fileActivity';
import {asUnpaid, type Payment, refunded} from '../records/payments';
import {smartFiles} from '../records/smartFiles';
import {ownClassicFileFor} from './classicFiles';
import {changePayment, paymentIn} from './smartFilePayments';
import {ownSmartFileFor} from './smartFiles';

/**
 * The id alone doesn't tell the kind of file, so classic files are tried first and any other id is
 * treated as a smart file's. Access is checked by the `own…For` function of that kind.
 */
function paymentOf(call: Call, fileId: string, paymentId: string) {
  const {records, caller} = call;
  if (records.get(classicFiles, fileId)) {
    const file = ownClassicFileFor(call, fileId);
    const payment = classicPayment(file, paymentId);
    if (!payment) throw notFound('This payment');
    return {
      payment,
      change(changes: Partial<Payment>) {
        settleClassic(records, file, payment, changes);
        noteRefund(records, file, caller, payment, changes);
      },
    };
  }
  const file = ownSmartFileFor(call, records.get(smartFiles, fileId)?._id);
  const payment = paymentIn(file, paymentId);
  return {payment, change: (changes: Partial<Payment>) => changePayment(call, file, payment, changes)};
}

/** Refunds a payment. If the client is expected to pay again, the payment becomes open again. */
export function refundPayment(call: Call) {
  const {input} = call;
  // Nothing is saved until `change` is called.
  const {payment, change} = paymentOf(call, input.text('workspace_file_id'), input.text('payment_id'));
  const changes = refunded(payment, input.number('amount_to_refund'));
  change(input.flag('expected_to_be_charged') ? asUnpaid(payment) : changes);
  // The refund's data is returned in both cases, also when the payment was reopened.
  return {refund_data: changes.refund_data};
}

export const refundEndpoints = forMembers({
  'GET companies/:company/refund_payment_data': call => {
    const {payment} = paymentOf(call, call.input.text('file_id'), call.input.text('payment_id'));
    return {refund_data: payment.refund_data ?? null};
  },
});
