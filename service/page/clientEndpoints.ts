/*
 * Answers what people without a member's session ask for: a client's file and the acts on it, lead
 * and contact forms, and bookings. A file passes reasonAgainst and needs a client before it is
 * shown or acted on. Where authentication is required, opening it only sends a code, and the view
 * comes with the first act that brings this code along. Forms go through countedOnce, so that
 * sending one twice has the effect of sending it once.
 */
import {checkCode, sendCode} from '../endpoints/codes';
import {forAnyone, type OpenCall} from '../http/endpoints';
import {withOrigin} from '../http/ownOrigin';
import {notFound} from '../http/Refusal';
import {clientsOf} from '../records/clients';
import {expiredOn} from '../records/expiration';
import {sentForms} from '../records/sentForms';
import {revisionOf, type SmartFile, smartFiles} from '../records/smartFiles';
import type {User} from '../records/users';
import {newId} from '../storage/ids';
import {applyAct, noteView} from './acts/applyAct';
import {freeTimes} from './acts/book';
import {pageHtml} from './pageHtml';
import type {ClientPage, ClientView, VisitorThanks} from './protocol';
import {scheduleFacts} from './reports/scheduleFacts';
import {viewOf} from './viewOf';
import {bookingPage, bookSession} from './visitors/booking';
import {contactFormPage, sendContactForm} from './visitors/contactForm';
import {leadFormPage, sendLeadForm} from './visitors/leadForm';

const GONE = 'This page is not available. Please ask whoever sent it to you for a new link.';

/** Why a client cannot see a file now. */
function reasonAgainst(file: SmartFile | undefined) {
  // Asked before expiry, so a missing, unpublished or other kind of file gets the general message
  // and not the file's own.
  if (!file?.first_published_at || file.flow_type !== 'flow') return GONE;
  if (!expiredOn(file)) return undefined;
  return file.configuration.auto_expiration?.message || 'This file has expired. Please ask for a new one.';
}

/** The client whom a letter's link names, else the project's first one. */
function visitorOf({records, input}: OpenCall, file: SmartFile) {
  // A name in the link that is not among the project's clients counts as no name; without clients
  // the result is undefined.
  const clients = clientsOf(records, file);
  return clients.find(({_id}) => _id === input.textOr('to', null)) ?? clients[0];
}

function clientView({records}: OpenCall, file: SmartFile, {_id, full_name}: User): ClientView {
  const revision = revisionOf(file, true);
  const schedulers = revision.blocks.filter(({type}) => type === 'schedule_container_block');
  // Each scheduler gets an entry under its block_id, and an empty list where the default schedule
  // page is not used.
  const times = schedulers.map(block => {
    const {scheduleSessionName, isSchedulePageIsDefault} = scheduleFacts(revision, block);
    return [block.block_id, isSchedulePageIsDefault ? freeTimes(records, file, scheduleSessionName) : []];
  });
  return {
    ...viewOf({records, file, revision}),
    visitor: {_id, full_name},
    freeTimes: Object.fromEntries(times),
  };
}

function open(call: OpenCall): ClientPage {
  const {records, params} = call;
  const file = records.get(smartFiles, params.flow);
  const message = reasonAgainst(file);
  if (message || !file) return {message: message ?? GONE};
  const visitor = visitorOf(call, file);
  if (!visitor) return {message: GONE};
  // The answer holds nothing of the file, and no view is noted yet; the act named 'view' does that
  // later.
  if (file.configuration.require_authentication === true) {
    sendCode(records, visitor, 'email');
    return {needsCode: true};
  }
  noteView(records, file, visitor);
  return {view: clientView(call, file, visitor)};
}

/** What a client does on the page; the answer is the file as it is then. */
function act(call: OpenCall): ClientPage {
  const {service, records, params, input} = call;
  const file = records.get(smartFiles, params.flow);
  const visitor = file && !reasonAgainst(file) ? visitorOf(call, file) : undefined;
  // A missing file, one that clients cannot see now and one without clients are refused alike.
  if (!file || !visitor) throw notFound('This file');
  // The code comes with every act and is checked before anything is noted or changed. The result
  // is not read, so only an error thrown by checkCode stops the act.
  if (file.configuration.require_authentication === true) checkCode(service, visitor, input.textOr('code', ''));

  const name = input.text('act');
  if (name === 'view') noteView(records, file, visitor);
  else applyAct(records, file, visitor, name, input);
  // Read again, so that the answer shows what is stored after the act.
  return {view: clientView(call, records.get(smartFiles, file._id) ?? file, visitor)};
}

/** A visitor whose answer got lost sends the form again. */
const countedOnce = (take: (call: OpenCall) => VisitorThanks) => (call: OpenCall) =>
  call.records.together(() => {
    // The id comes from the sender: when the same one arrives twice, the second call finds the
    // stored thanks and take does not run again. Without an id each call gets a new one and counts
    // by itself.
    const _id = call.input.textOr('sending', null) ?? newId();
    const sent = call.records.get(sentForms, _id) ?? call.records.put(sentForms, {_id, thanks: take(call)});
    return sent.thanks;
  });

export const clientEndpoints = forAnyone({
  'GET /flow/:flow': call => {
    // Has to come before open, which refuses each type but 'flow'.
    const form = call.records.get(smartFiles, call.params.flow);
    if (form?.flow_type === 'public_flow') return leadFormPage(call, form);
    const data = open(call);
    const title = 'view' in data ? String(data.view.file.title) : undefined;
    // The data becomes text and is parsed again so that withOrigin can work on the whole of it at
    // once.
    return pageHtml('clientPage', {title, data: JSON.parse(withOrigin(JSON.stringify(data), call.request))});
  },
  'POST /flow/:flow/acts': act,

  'POST /flow/:flow/inquiries': countedOnce(sendLeadForm),
  'GET /widget/:url/cf_id/:form': contactFormPage,
  'POST /widget/:url/cf_id/:form/inquiries': countedOnce(sendContactForm),
  'GET /schedule/:session': bookingPage,
  'POST /schedule/:session/inquiries': countedOnce(bookSession),
});
