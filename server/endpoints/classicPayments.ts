/*
 * Changes the payments of a workspace file and the settings that go with them. Edits to the plan
 * itself go through `changePlan`, which needs a file whose latest version is unsent. What happens
 * to a payment later, such as being paid, refunded or reminded of, goes through `settle`, which
 * also accepts sent files. Both look up the file, hand it to a callback that returns the new
 * state, and save the result inside one `records.together` call.
 */
import {isDeepStrictEqual} from 'node:util';
import {day, doneOn} from '../days';
import {dayFrom} from '../http/dayFrom';
import {type Call, forMembers} from '../http/endpoints';
import {badRequest, conflict, notFound} from '../http/HttpError';
import {classicFileResponse} from '../records/classicFileResponse';
import {type ClassicFile, latestVersion, withContent} from '../records/classicFiles';
import {classicPayment, settleClassic} from '../records/classicPayments';
import {servedClientsOf, successorOf, wasRemoved} from '../records/clients';
import {companyNameOf} from '../records/companies';
import {dueDay, ruleOf} from '../records/dueDates';
import {noteFileActivity, noteRefund} from '../records/fileActivity';
import {reminderOf, send} from '../records/outbox';
import {isOpen, newPayment, type Payment, paidByHand, refunded, reminded, withAmount} from '../records/payments';
import {roundToCents} from '../records/pricing';
import {projects} from '../records/projects';
import {users} from '../records/users';
import {changeFile, draftFor, ownClassicFileFor} from './classicFiles';
import {isCalledOff} from './paymentReport';
import {payOutAtOnce} from './smartFilePayments';

function planOf(file: ClassicFile) {
  const {payments_container} = latestVersion(file).content;
  if (!payments_container) throw badRequest('This file has no payments.');
  return payments_container;
}

/**
 * The callback gets the current payments and returns the whole new list, so adding, replacing and
 * deleting all take this one path. If it throws, `changeFile` isn't reached.
 */
const changePlan = (call: Call, change: (payments: Payment[], file: ClassicFile) => Payment[]) =>
  call.records.together(() => {
    const file = draftFor(call);
    const plan = planOf(file);
    // Indexes follow the position in the list, starting at 1. After the second of three payments
    // is deleted, the former third one gets index 2.
    const payments = change(plan.payments, file).map((payment, index) => ({...payment, payment_index: index + 1}));
    return changeFile(call, file, withContent(file, {payments_container: {...plan, payments}}));
  });

function paymentFor({params}: Call, file: ClassicFile) {
  const payment = classicPayment(file, params.payment);
  if (!payment) throw notFound('This payment');
  return payment;
}

/** Saves a payment's new state, also if its file was already sent. */
const settle = (call: Call, changesOf: (payment: Payment, file: ClassicFile) => Partial<Payment>) =>
  call.records.together(() => {
    // `draftFor` would answer with a conflict here once the latest version is sent, which is just
    // when payments get settled.
    const file = ownClassicFileFor(call);
    const payment = paymentFor(call, file);
    // `changesOf` runs before `settleClassic` is called, so a callback that throws leaves the
    // payment as it was.
    return classicFileResponse(call.records, settleClassic(call.records, file, payment, changesOf(payment, file)));
  });

/**
 * The part of the total price that no payment covers yet. With a total of 1000 and payments of 300
 * and 250 it is 450. If the payments exceed the total, or the file has no proposal, it is 0 and
 * not negative.
 */
function restOf(file: ClassicFile, payments: Payment[]) {
  const total = latestVersion(file).content.vendor_proposal?.total_price ?? 0;
  return Math.max(0, roundToCents(payments.reduce((rest, {amount}) => rest - amount, total)));
}

/**
 * Applies a new amount, a new due date rule, or both, to a payment that is still open. It returns
 * a new object and saves nothing; `changePlan` does that.
 */
function replanned(call: Call, file: ClassicFile, payment: Payment): Payment {
  const {input, records} = call;
  if (!isOpen(payment)) throw conflict('This payment has already been paid.');
  const changed = input.has('amount_calc_info')
    ? withAmount(payment, roundToCents(input.within('amount_calc_info').amount('value')))
    : payment;
  const sent = input.record('date_calc_info');
  // Only keys that the payment already holds are taken over, and a missing or null one keeps its
  // held value. Sending just `value: '5'` therefore changes the value and leaves `calc_type`
  // alone, while an unknown key is dropped.
  const date_calc_info = Object.fromEntries(
    Object.entries(payment.date_calc_info).map(([key, held]) => [key, sent[key] ?? held]),
  );
  // When the date settings are the same, `due_date` and `sent_on` must survive, even if the amount
  // has changed.
  if (isDeepStrictEqual(date_calc_info, payment.date_calc_info)) return changed;
  const rule = ruleOf(date_calc_info);
  const projectDay = records.get(projects, file.couple_card_id ?? undefined)?.event.event_date ?? null;
  // With a rule, the day is worked out from the day the file was sent or the day of the project,
  // either of which may be missing. Without one, `value` in the request is read as the date
  // itself.
  const due_date = rule
    ? dueDay(rule, {sentOn: latestVersion(file).sent_on, projectDay})
    : dayFrom(input.within('date_calc_info').textOr('value', null));
  // `sent_on` is cleared whenever the date settings change, even if the resulting day happens to
  // be the same.
  return {...changed, date_calc_info, due_date, sent_on: null};
}

function markAsPaid(call: Call) {
  const {input, records, caller} = call;
  return settle(call, (payment, file) => {
    const changes = paidByHand(payment, {
      charge_date: doneOn(dayFrom(input.textOr('charge_date', null))),
      charge_description: input.textOr('charge_description', ''),
    });
    // Noted after `paidByHand`, so that a payment it refuses leaves no entry in the activity.
    noteFileActivity(records, file, caller, 'set_as_paid', {payment});
    return changes;
  });
}

/**
 * Null is the fallback when the request names no method, so it has to be in the list to be
 * accepted.
 */
const PAYMENT_METHODS = [null, 'all', 'credit_card', 'bank_account'];

export const classicPaymentEndpoints = forMembers({
  'POST workspace_files/:file/payments': call =>
    changePlan(call, (payments, file) => [
      ...payments,
      newPayment({
        amount: restOf(file, payments),
        due_date: day(0),
        date_calc_info: {calc_type: 'date_at_invoice', related_value_type: 'event_date', value: '1'},
      }),
    ]),
  'PUT workspace_files/:file/payments/:payment': call =>
    call.input.flag('is_paid')
      ? markAsPaid(call)
      : changePlan(call, (payments, file) => {
          // Looked up first so that an unknown id is answered with "not found". The `map` below
          // would just save the list unchanged.
          const held = paymentFor(call, file);
          return payments.map(payment => (payment._id === held._id ? replanned(call, file, payment) : payment));
        }),
  'DELETE workspace_files/:file/payments/:payment': call =>
    changePlan(call, (payments, file) => {
      const held = paymentFor(call, file);
      if (!isOpen(held)) throw conflict('A payment that has been made cannot be deleted.');
      return payments.filter(({_id}) => _id !== held._id);
    }),

  'PUT workspace_files/:file/payments/:payment/refund': call => {
    const amount = call.input.amount('refunded_amount');
    return settle(call, (payment, file) => {
      // Money that came in by any way other than by hand can't be refunded by merely recording it
      // here.
      if (payment.is_paid && !payment.is_manual) throw conflict('This payment has to go back the way it came.');
      const changes = refunded(payment, amount);
      // Needs the result of `refunded`, and so runs only if that didn't throw.
      noteRefund(call.records, file, call.caller, payment, changes);
      return changes;
    });
  },
  'POST workspace_files/:file/payments/:payment/reminders': call =>
    settle(call, (payment, file) => {
      const {records, caller} = call;
      const place = {workspace_id: file.couple_card_id};
      const billed = records.get(users, file.bill_to_id ?? undefined);
      const clients = servedClientsOf(records, place);
      const hasLeft = billed && wasRemoved(records, place, billed);
      // If the billed client was removed from the project, the reminder goes to their successor,
      // or else to the first client still served. If the file bills no known user, nobody is
      // picked in their place and the request ends in the conflict below.
      const client = hasLeft ? (successorOf(billed, clients) ?? clients[0]) : billed;
      if (!client) throw conflict('This file has no client to remind.');
      const isSent = file.active_file_version !== null;
      // Worked out before `send`, so that no email is put in the outbox if `reminded` throws.
      const changes = reminded(payment, {isSent, isCalledOff: isCalledOff(records, file)});
      const attached_file = {_id: file._id, title: file.file_title};
      const reminder = reminderOf(payment, companyNameOf(records, file.company_id), attached_file);
      send(records, {channel: 'email', to: client.email, ...reminder});
      noteFileActivity(records, file, caller, 'reminder_sent', {target: client});
      return changes;
    }),
  'PUT workspace_files/:file/payments/:payment/instant_payout': call =>
    settle(call, payment => (call.input.flag('use_instant_payout', true) ? payOutAtOnce(call, payment) : {})),

  'PUT workspace_files/:file/accepted_payment_method': call => {
    const method = call.input.textOr('accepted_payment_method', null);
    if (!PAYMENT_METHODS.includes(method)) throw badRequest(`Clients cannot pay by "${method}".`);
    // This setting lies on the file and not in a version's content, so it can be changed after
    // sending.
    return changeFile(call, ownClassicFileFor(call), {accepted_payment_method: method});
  },
  'PUT workspace_files/:file/allow_gratuity': call =>
    changeFile(call, ownClassicFileFor(call), {allow_gratuity: call.input.flag('allow_gratuity')}),
  'PUT workspace_files/:file/update_auto_payment': call => {
    const file = ownClassicFileFor(call);
    const auto_payment = {status: call.input.oneOf('status', ['pending_approval', 'inactive'])};
    // `planOf` throws if the file has no payments, so automatic payment can't be set up without a
    // plan. The previous `auto_payment` is replaced as a whole, not merged.
    return changeFile(call, file, withContent(file, {payments_container: {...planOf(file), auto_payment}}));
  },
});
