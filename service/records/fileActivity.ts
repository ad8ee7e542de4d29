import type {Records} from '../storage/Records';
import {type ClassicFile, latestVersion} from './classicFiles';
import {addFeedItem} from './feedItems';
import type {Payment} from './payments';
import {projects} from './projects';
import type {User} from './users';

type Facts = {payment?: Payment; target?: User};

/** What the feed tells about a payment. */
export const paymentFacts = (
  {payment_index, amount, tip_paid, payment_method_type, refund_data}: Payment,
  total_payments_count: number,
) => ({
  index: payment_index,
  count_description: `${payment_index} of ${total_payments_count}`,
  total_payments_count,
  amount,
  tip_paid,
  payment_method_type,
  refunded_amount: refund_data?.refunded_amount ?? 0,
});

/** Notes in the project's feed what somebody has done with a payment of a classic file. */
export function noteFileActivity(
  records: Records,
  file: ClassicFile,
  user: User,
  action_type: string,
  {payment, target}: Facts,
) {
  const {_id, file_title, couple_card_id} = file;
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
      user: {_id: user._id, full_name: user.full_name},
      ...(payment && {payment: paymentFacts(payment, plan.length)}),
      ...(target && {target: {_id: target._id, full_name: target.full_name}}),
    },
  });
}

/** Money that went back; a payment that is merely owed again is no news. */
export function noteRefund(records: Records, file: ClassicFile, user: User, payment: Payment) {
  const {refund_data, grand_total} = payment;
  if (!refund_data) return;
  const action = refund_data.refunded_amount < grand_total ? 'partial_refund' : 'refund';
  noteFileActivity(records, file, user, action, {payment});
}
