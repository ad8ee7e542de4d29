/*
 * Turns what a member does to one payment of a file into changes and a reply: marking it paid or
 * refunded, undoing that, reminding the client, showing a receipt and completing a milestone. A
 * command first looks the payment up by the sent paymentBlockId, in the version clients see and
 * then in the draft. Commands built with settling compute their changes, hand them to
 * settlePayment, update the file's progress and note the activity, in that order. The reminder
 * also goes through settlePayment, while a milestone is written directly into the revisions that
 * still wait for it. A refused action throws a conflict before anything is changed.
 */
import {dayOf, doneOn} from '../../days';
import {dayFrom} from '../../http/dayFrom';
import {conflict, notFound} from '../../http/HttpError';
import type {Input} from '../../http/Input';
import {OWN_ORIGIN} from '../../http/ownOrigin';
import {billedTo, servedClientsOf, successorOf, wasRemoved} from '../../records/clients';
import {companyNameOf} from '../../records/companies';
import {expiredOn} from '../../records/expiration';
import {paymentFacts} from '../../records/fileActivity';
import {noteFlowActivity} from '../../records/flowActivity';
import {type PlannedPayment, plannedPayment} from '../../records/invoices';
import {printableAmount} from '../../records/money';
import {reminderOf, send} from '../../records/outbox';
import {asUnpaid, isRefundable, type Payment, paidByHand, refunded, reminded, returnedOf} from '../../records/payments';
import {followProgress} from '../../records/progress';
import {revisionOf} from '../../records/smartFiles';
import {detailsOf, paymentAt, receiptOf} from '../reports/paymentReport';
import {blockIn} from './blockTree';
import type {Edit, EditCommand, EditCommands} from './Edit';
import {says, updated} from './replies';
import {settlePayment} from './settlePayment';

/** Finds a payment, first in the version that clients see: the draft may differ, or no longer contain the payment. */
function paymentsFor(edit: Edit) {
  const id = edit.input.text('paymentBlockId');
  // The result holds up to two entries, one for each version that contains the block, with the
  // clients' version in front. A version without it adds nothing, because the missing value
  // becomes an empty list.
  const found = [revisionOf(edit.file, true), edit.revision].flatMap(
    revision => paymentAt({...edit, revision}, id) ?? [],
  );
  if (!found.length) throw notFound('This payment');
  return found;
}

/**
 * Can't be undefined, since paymentsFor throws when neither version has the payment.
 */
const paymentFor = (edit: Edit) => paymentsFor(edit)[0];

/** In the responses tab, no block is selected that could be updated. */
const replyTo = ({input}: Edit) =>
  input.textOr('origin', 'edit') === 'responses' ? says('update_in_responses_done') : updated;

/**
 * Builds a command from a function that only computes changes. That function may throw to refuse
 * the action, and because it runs before settlePayment, a refusal leaves the payment and the
 * activity list as they were.
 */
const settling =
  (action: string, changesOf: (payment: Payment, sent: Input) => Partial<Payment>): EditCommand =>
  edit => {
    const {records, file, call, input} = edit;
    const {payment, plan} = paymentFor(edit);
    const sent = input.within('paymentData');
    const changes = changesOf(payment, sent);
    settlePayment(edit, payment, changes);
    followProgress(edit);
    const payer = billedTo(edit);
    // The payment is merged with its changes here, so the note describes the state after the
    // action. The refunded amount comes from the input and is 0 for actions that don't send one.
    noteFlowActivity(records, file, call.caller, action, {
      payment: {
        ...paymentFacts({...payment, ...changes}, plan.length),
        refunded_amount: printableAmount(sent.amount('refunded_amount', 0)),
      },
      payer: {_id: payer?._id, full_name: payer?.full_name ?? ''},
    });
    return replyTo(edit);
  };

const timeIn = (sent: Input, key: string) => doneOn(dayFrom(sent.textOr(key, null)));

export const paymentCommands: EditCommands = {
  mark_as_paid: settling('mark_as_paid', (payment, sent) =>
    paidByHand(payment, {
      charge_date: timeIn(sent, 'charge_date'),
      charge_description: sent.text('charge_description').toLowerCase(),
      charge_notes: sent.textOr('charge_notes', ''),
    }),
  ),

  mark_as_refunded: settling('mark_as_refund', (payment, sent) => {
    // The response to the first refund may have been lost, or a colleague was faster.
    if (sent.has('refunded_before') && sent.amount('refunded_before') !== returnedOf(payment)) {
      // Example: two members both see 0 refunded and one refunds 100. The other still sends
      // refunded_before 0, which no longer equals 100, so the second refund is refused instead of
      // being added.
      throw conflict('Part of this payment has already been refunded. Please check it again.');
    }
    const refund_date = timeIn(sent, 'refund_date');
    // Computed before the checks below and dropped if the client is expected to pay again. In that
    // case the payment just becomes unpaid, without refund notes or a refund date, though the
    // activity still records the amount.
    const changes = refunded(payment, sent.amount('refunded_amount'), dayOf(refund_date));
    if (!isRefundable(payment)) throw conflict('This payment was already refunded, or its refund is in progress.');
    if (sent.flag('expected_to_be_charged')) return asUnpaid(payment);
    return {...changes, refund_notes: sent.textOr('refund_notes', ''), refund_date};
  }),

  undo_mark_as_paid: settling('undo_mark_as_paid', payment => {
    // All three conditions count: a payment that was marked by hand but has refund data since then
    // can't be undone, because asUnpaid would discard a payment that was partly given back.
    if (!payment.is_paid || !payment.is_manual || payment.refund_data) {
      throw conflict('You can only undo payments that were manually marked as paid.');
    }
    return asUnpaid(payment);
  }),

  send_payment_reminder: edit => {
    const {records, file} = edit;
    const {payment} = paymentFor(edit);
    const billed = billedTo(edit);
    if (!billed) throw conflict('This file has no client to remind.');
    const hasLeft = wasRemoved(records, file, billed);
    // If the billed client was removed from the file, the reminder goes to a successor among the
    // clients still served. Without one, nothing is sent and the member is told who has left.
    const client = hasLeft ? successorOf(billed, servedClientsOf(records, file)) : billed;
    if (!client) throw conflict(`${billed.full_name} has left this project, so no reminder was sent.`);
    const state = {isSent: file.first_published_at !== null, isCalledOff: expiredOn(file) !== null};
    // Comes before the email, so if the reminder is refused here, no message goes out.
    settlePayment(edit, payment, reminded(payment, state));
    const attached_file = {_id: file._id, title: file.title, url: `${OWN_ORIGIN}/flow/${file._id}`};
    const reminder = reminderOf(payment, companyNameOf(records, file.company_id), attached_file);
    send(records, {channel: 'email', to: client.email, ...reminder});
    return replyTo(edit);
  },

  view_payment_receipt: edit => says('payment_receipt_data', {data: receiptOf(edit, paymentFor(edit))}),
  view_payment_details: edit => says('payment_details_data', {data: detailsOf(edit, paymentFor(edit))}),

  /** Sent by the page itself, from its responses tab. The payment is due from now on. */
  complete_milestone: edit => {
    const isAhead = ({rule}: PlannedPayment) => rule.date_calc_type === 'milestone' && !rule.completed_on;
    // Looks for the first version in which the milestone is still ahead. The draft can differ from
    // what clients see, for example if its due date rule was changed, and one waiting version is
    // enough.
    const milestone = paymentsFor(edit).find(isAhead);
    if (!milestone) throw conflict('This milestone is already completed.');
    const completed_on = new Date().toISOString();
    edit.everywhere(revision => {
      // The block is looked up again in each revision, as each has its own copy of the plan.
      // Revisions that lack it, or in which it is already completed, keep their content and due
      // date.
      const held = plannedPayment(revision, blockIn(revision, milestone.block.block_id));
      if (!held || !isAhead(held)) return;
      held.block.content = {...held.block.content, completed_on};
      held.payment.due_date = dayOf(completed_on);
    });
    return says('update_in_responses_done');
  },
};
