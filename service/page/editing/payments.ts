/*
 * Carries out what a member does with a payment: marking it paid or refunded, undoing that,
 * reminding the client, showing a receipt or details, and completing a milestone. Commands find
 * the payment through paymentFor, and those that change it write through settle, which reaches the
 * revisions of the file and its recurring payments. The three made by settling also bring the
 * file's status up to date and note the activity.
 */
import {dayFrom} from '../../http/dayFrom';
import type {Input} from '../../http/Input';
import {conflict, notFound} from '../../http/Refusal';
import {billedTo} from '../../records/clients';
import {paymentFacts} from '../../records/fileActivity';
import {noteFlowActivity} from '../../records/flowActivity';
import {reminderOf, send} from '../../records/mails';
import {owedAgain, type Payment, paidByHand, refunded, reminded} from '../../records/payments';
import {followProgress, statusAfter} from '../../records/progress';
import {detailsOf, paymentAt, receiptOf} from '../reports/paymentReport';
import {blockIn} from './blockTree';
import type {Edit, EditCommand, EditCommands} from './Edit';
import {says, updated} from './replies';

function paymentFor(edit: Edit) {
  const found = paymentAt(edit, edit.input.text('paymentBlockId'));
  if (!found) throw notFound('This payment');
  return found;
}

/** Writes down what became of a payment, for members and clients alike. */
function settle(edit: Edit, {_id}: Payment, changes: Partial<Payment>) {
  // A payment is held as a separate value in several revisions, so it is matched by _id in each of
  // them. Changing only the current revision would leave the others, such as the one clients see,
  // with the old state.
  const {file} = edit;
  edit.everywhere(revision => {
    for (const variable of revision.variables) {
      const value = variable.value as Payment | null;
      if (variable.type === 'payment_variable' && value?._id === _id) variable.value = {...value, ...changes};
    }
    followProgress(revision);
  });
  // Recurring payments stand on the file itself, outside the revisions, and need the same changes.
  file.recurring_payments = file.recurring_payments.map(payment =>
    payment._id === _id ? {...payment, ...changes} : payment,
  );
}

/** From the responses tab nothing is open that could be updated. */
const answerTo = ({input}: Edit) =>
  input.textOr('origin', 'edit') === 'responses' ? says('update_in_responses_done') : updated;

/**
 * Makes a command out of a function that only works out the changes. If that function throws,
 * nothing has been written yet, so a refusal leaves payment, status and activity as they were.
 */
const settling =
  (action: string, changesOf: (payment: Payment, sent: Input) => Partial<Payment>): EditCommand =>
  edit => {
    const {records, file, call, input} = edit;
    const {payment, plan} = paymentFor(edit);
    const sent = input.within('paymentData');
    const changes = changesOf(payment, sent);
    settle(edit, payment, changes);
    // After settle, so that the status is worked out from the changed payments.
    file.status = statusAfter(file);
    const payer = billedTo(edit);
    // The changes are laid over the payment found at the start, so that the activity tells its new
    // state.
    noteFlowActivity(records, file, call.caller, action, {
      payment: {
        ...paymentFacts({...payment, ...changes}, plan.length),
        refunded_amount: sent.amount('refunded_amount', 0),
      },
      payer: {_id: payer?._id, full_name: payer?.full_name ?? ''},
    });
    return answerTo(edit);
  };

/**
 * A day without a time becomes midday UTC, which is the same calendar day in most time zones;
 * midnight would be the day before in the Americas. Without a day the present moment counts.
 */
const noon = (sent: Input, key: string) => {
  const day = dayFrom(sent.textOr(key, null));
  return day ? `${day}T12:00:00.000Z` : new Date().toISOString();
};

export const paymentCommands: EditCommands = {
  mark_as_paid: settling('mark_as_paid', (payment, sent) =>
    paidByHand(payment, {
      charge_date: noon(sent, 'charge_date'),
      charge_description: sent.text('charge_description').toLowerCase(),
      charge_notes: sent.textOr('charge_notes', ''),
    }),
  ),

  mark_as_refunded: settling('mark_as_refund', (payment, sent) => {
    if (payment.is_paid && !payment.is_manual) throw conflict('This payment has to go back the way it came.');
    const refund_data = refunded(payment, sent.amount('refunded_amount'));
    // With this flag the payment is owed again and no refund data is returned, though refunded has
    // still been called with the amount.
    if (sent.flag('expected_to_be_charged')) return owedAgain(payment);
    return {refund_data, refund_notes: sent.textOr('refund_notes', ''), refund_date: noon(sent, 'refund_date')};
  }),

  undo_mark_as_paid: settling('undo_mark_as_paid', payment => {
    // Three things have to hold: it is paid, it was paid by hand, and nothing of it was refunded.
    if (!payment.is_paid || !payment.is_manual || payment.refund_data) {
      throw conflict('Only a payment that was marked as paid can be undone.');
    }
    return owedAgain(payment);
  }),

  send_payment_reminder: edit => {
    const {records, file} = edit;
    const {payment} = paymentFor(edit);
    const client = billedTo(edit);
    // Checked before settle, so that no reminder is written down that nobody gets.
    if (!client) throw conflict('This file has nobody to remind.');
    settle(edit, payment, reminded(payment, file.first_published_at !== null));
    send(records, {channel: 'email', to: client.email, ...reminderOf(payment, file.title)});
    return answerTo(edit);
  },

  view_payment_receipt: edit => says('payment_receipt_data', {data: receiptOf(edit, paymentFor(edit))}),
  view_payment_details: edit => says('payment_details_data', {data: detailsOf(edit, paymentFor(edit))}),

  /** Sent by the page itself, from its responses: the payment is due from now on. */
  complete_milestone: edit => {
    const {payment, rule, block} = paymentFor(edit);
    // The date is set only once: a second call would move the day on which the payment is due.
    if (rule.date_calc_type !== 'milestone' || rule.completed_on)
      throw conflict('This milestone is completed already.');
    const completed_on = new Date().toISOString();
    edit.everywhere(revision => {
      // An older revision may not have this block, and is then left alone.
      const held = blockIn(revision, block.block_id);
      if (held) held.content = {...held.content, completed_on};
    });
    // The first ten characters of an ISO time are its day, in UTC.
    settle(edit, payment, {due_date: completed_on.slice(0, 10)});
    return says('update_in_responses_done');
  },
};
