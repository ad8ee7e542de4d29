/*
 * Records payment activity on classic files in the feed of their project. `noteRefund` works out
 * the amount of the latest refund and passes it to `noteFileActivity`, which describes the payment
 * through `paymentFacts` and adds the entry. A file whose project can't be found gets no entry.
 */
import type {Records} from '../storage/Records';
import {type ClassicFile, latestVersion} from './classicFiles';
import {addFeedItem} from './feedItems';
import {printableAmount} from './money';
import type {Payment} from './payments';
import {roundToCents} from './pricing';
import {projects} from './projects';
import {type User, users} from './users';

type Facts = {
  payment?: Payment;
  target?: User;
  /** The person whom the feed names, if it isn't the one who did this. */
  about?: User;
};

export const paymentFacts = (
  {payment_index, amount, tip_paid, payment_method_type, refund_data}: Payment,
  total_payments_count: number,
) => ({
  index: payment_index,
  count_description: `${payment_index} of ${total_payments_count}`,
  total_payments_count,
  amount: printableAmount(amount),
  tip_paid: printableAmount(tip_paid),
  payment_method_type,
  refunded_amount: printableAmount(refund_data?.refunded_amount ?? 0),
});

export function noteFileActivity(
  records: Records,
  file: ClassicFile,
  user: User,
  action_type: string,
  {payment, target, about = user}: Facts,
) {
  const {_id, file_title, couple_card_id} = file;
  // The latest version supplies the total in descriptions such as "2 of 3".
  const plan = latestVersion(file).content.payments_container?.payments ?? [];
  const project = records.get(projects, couple_card_id ?? undefined);
  if (!project) return;
  addFeedItem(records, project, {
    type: 'activity',
    sender_id: user._id,
    data: {
      object_type: 'payment',
      action_type,
      on_object_id: _id,
      workspace_file: {_id, file_title},
      user: {_id: about._id, full_name: about.full_name},
      ...(payment && {payment: paymentFacts(payment, plan.length)}),
      ...(target && {target: {_id: target._id, full_name: target.full_name}}),
    },
  });
}

/** If the payment was only marked as unpaid again, there is no refund and no entry. */
export function noteRefund(
  records: Records,
  file: ClassicFile,
  member: User,
  payment: Payment,
  {refund_data}: Pick<Payment, 'refund_data'>,
) {
  if (!refund_data) return;
  // `refunded_amount` is a running total, so `payment` must be as it was before this refund: 30
  // before and 50 now gives an entry of 20.
  const amount = roundToCents(refund_data.refunded_amount - (payment.refund_data?.refunded_amount ?? 0));
  // The action depends on the running total, so a second refund that completes the sum is a
  // 'refund', although its entry shows only its own part. The feed names the person billed, or the
  // member if there is none.
  noteFileActivity(
    records,
    file,
    member,
    refund_data.refunded_amount < payment.grand_total ? 'partial_refund' : 'refund',
    {payment: {...payment, amount, tip_paid: 0}, about: records.get(users, file.bill_to_id ?? undefined)},
  );
}
