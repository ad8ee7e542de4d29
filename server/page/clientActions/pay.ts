/*
 * Lets a client pay one payment of a file's plan. The payment is looked up with the revision the
 * client has seen, and the method, state and amount are checked before anything changes. The
 * chosen method then supplies the facts from which the sums and the other changes are built.
 * Settling comes before notifying, so a refused payment sends no notice.
 */
import {day, noonInUtc} from '../../days';
import {conflict} from '../../http/HttpError';
import {printableAmount} from '../../records/money';
import {isOpen, type Payment, sumsOf} from '../../records/payments';
import {roundToCents} from '../../records/pricing';
import {newId} from '../../storage/ids';
import {settlePayment} from '../editing/settlePayment';
import {paymentAt} from '../reports/paymentReport';
import type {ClientActionContext} from './ClientActionContext';

/**
 * A share of the payment's amount, not a sum of money.
 */
const MAX_TIP = 0.5;
export const DAYS_TO_PAYOUT = 3;
const MS_OF_OFFER = 24 * 3600_000;

/** Payment methods that need no card number. The last one always fails, for testing. */
const methods: Record<string, () => Partial<Payment>> = {
  // Each method is a function so that its dates are computed when the client pays, not once when
  // the module loads.
  card: () => ({
    is_paid: true,
    payment_method_type: 'credit_card',
    estimated_payout_date: noonInUtc(day(DAYS_TO_PAYOUT)),
    allow_charged_instant_payout: true,
    instant_until: new Date(Date.now() + MS_OF_OFFER).toISOString(),
  }),
  bank_transfer: () => ({is_pending: true, payment_method_type: 'bank_account'}),
  // This throws while the facts are gathered, before settlePayment is reached, so the payment
  // stays open.
  declined_card: () => {
    throw conflict('Your card was declined. Please try another payment method.');
  },
};

export function pay({records, file, seen, visitor, input, everywhere, notifyMember}: ClientActionContext) {
  const found = paymentAt({records, file, revision: seen}, input.text('payment'));
  const method = input.text('method');
  // Object.hasOwn keeps inherited names such as 'toString' from passing as a method.
  if (!found || !Object.hasOwn(methods, method)) throw conflict('There is nothing to pay here.');
  const {payment, plan} = found;
  if (!isOpen(payment)) throw conflict('This has already been paid.');
  if (input.number('amount', payment.amount) !== payment.amount) {
    throw conflict('The amount has changed since you opened this page. Please review it before you pay.');
  }

  // The tip is held between zero and half the amount: on a payment of 200, a tip of 150 becomes
  // 100 and one of -5 becomes 0.
  const tip_paid = roundToCents(Math.min(payment.amount * MAX_TIP, Math.max(0, input.number('tip', 0))));
  const facts = methods[method]();
  const changes: Partial<Payment> = {
    ...facts,
    ...sumsOf(payment.amount, {...facts, tip_paid}),
    tip_paid,
    tip_amount: tip_paid,
    charge_date: new Date().toISOString(),
    trouble: undefined,
    payment_payer_name: visitor.full_name,
    payment_method: {
      _id: newId(),
      payment_method_type: String(facts.payment_method_type),
      last4: '4242',
      name: visitor.full_name,
      paid_by: visitor.full_name,
    },
  };
  settlePayment({records, file, everywhere}, payment, changes);
  // The position counts from 1, so the first of three payments reads "1 of 3".
  const index = plan.findIndex(one => one.payment._id === payment._id) + 1;
  const count_description = `${index} of ${plan.length}`;
  const [amount, tip] = [payment.amount, tip_paid].map(printableAmount);
  // Both types map to the same notification type, so is_pending in the notice is what tells a bank
  // transfer from a card payment.
  const type = facts.is_paid ? 'paid' : 'pending';
  const {payment_method_type, allow_charged_instant_payout} = facts;
  notifyMember(type, {
    payment: {index, amount, tip_paid: tip, count_description, total_payments_count: plan.length, payment_method_type},
    payer: {_id: visitor._id, full_name: visitor.full_name},
    amount,
    tip,
    method_type: payment_method_type,
    is_pending: facts.is_pending,
    payment_index: index,
    payment_invoice: payment.invoice,
    allow_charged_instant_payout,
    count_description,
  });
}
