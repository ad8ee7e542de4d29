/*
 * Serves the pages and requests of people who have no login: smart files, lead and contact forms,
 * and bookings. For a file, both opening and acting first mark bank transfers that should have
 * arrived, then find out who the visitor is. If the file requires a code, this takes two steps:
 * opening it returns a pass and sends the code, and the acts that follow have to bring that pass.
 * Forms are handled separately and remember their answer, so that a repeated request gets the same
 * one.
 */
import {checkCode, sendCode} from '../endpoints/codes';
import {forAnyone, type OpenCall} from '../http/endpoints';
import {conflict, forbidden, notFound} from '../http/HttpError';
import {withOrigin} from '../http/ownOrigin';
import {clientPasses, openClientPass} from '../records/clientPasses';
import {clientsOf, guestsOf} from '../records/clients';
import {companyNameOf} from '../records/companies';
import {expirationMessage} from '../records/expiration';
import {feedItems} from '../records/feedItems';
import {lacksClient} from '../records/lacksClient';
import {isPreviewOf} from '../records/previewLinks';
import {projects} from '../records/projects';
import {comingRevision} from '../records/publishing';
import {sentForms} from '../records/sentForms';
import {revisionOf, type SmartFile, smartFiles} from '../records/smartFiles';
import type {User} from '../records/users';
import {newId} from '../storage/ids';
import type {Records} from '../storage/Records';
import {hashToken} from '../storage/secrets';
import {applyClientAction, noteView} from './clientActions/applyClientAction';
import {freeTimes} from './clientActions/book';
import {receiveTransfers} from './clientActions/receiveTransfers';
import {pageHtml} from './pageHtml';
import type {ClientPage, ClientView, VisitorThanks} from './protocol';
import {scheduleFacts} from './reports/scheduleFacts';
import {senderOf, viewOf} from './viewOf';
import {bookingPage, bookSession} from './visitors/booking';
import {contactFormPage, sendContactForm} from './visitors/contactForm';
import {leadFormPage, sendLeadForm} from './visitors/leadForm';

const GONE = 'This link no longer works. Please ask the person who sent it for a new one.';

/**
 * Publishing sets the date, so a draft counts as not out. Lead forms have a different flow type
 * and are kept away from the acts for files.
 */
const isOut = (file: SmartFile) => file.first_published_at !== null && file.flow_type === 'flow';

const personOf = ({_id, full_name}: User) => ({_id, full_name});

/** People who only help in a project can open its files only if they got them by email. */
function recipientOf(records: Records, file: SmartFile, id: string) {
  const project = records.get(projects, file.workspace_id ?? undefined);
  const guest = project && guestsOf(records, project).find(({_id}) => _id === id);
  if (!guest) return undefined;
  // Emails that are still scheduled have a date here and are left out, so a helper gets access
  // when the email goes out, not when it is planned.
  const emails = records.all(feedItems, {project_id: project._id, scheduled_for: null, 'data._id': file._id});
  const isTheirs = emails.some(email => email.feed_email_recipients?.some(({recipient_id}) => recipient_id === id));
  return isTheirs ? guest : undefined;
}

/**
 * Clients are found without an email, helpers need one. A caller that already has the list of
 * clients passes it on, which saves looking it up again.
 */
const readerOf = (records: Records, file: SmartFile, id = '', clients = clientsOf(records, file)) =>
  clients.find(({_id}) => _id === id) ?? recipientOf(records, file, id);

/**
 * The person that the link names. Without a name, it is the project's only client, or nobody if there are several.
 * People who have left the project don't count.
 */
function visitorOf({records, input}: OpenCall, file: SmartFile) {
  const clients = clientsOf(records, file);
  const to = input.textOr('to', '');
  const [only, ...others] = clients;
  // A name that matches nobody doesn't fall back to the only client. Otherwise someone who has
  // left could act as the one who stayed. Without clients, `only` is undefined, and so is the
  // visitor.
  const isPlain = !to && !others.length;
  return {clients, visitor: isPlain ? only : readerOf(records, file, to, clients)};
}

const needsCode = ({configuration}: SmartFile) => configuration.require_authentication === true;

/** If a file requires a code, a name in the request proves nothing. */
function visitorWithPass({server, records, input}: OpenCall, file: SmartFile) {
  const pass = records.get(clientPasses, hashToken(input.textOr('pass', '')));
  // The person is looked up again on each request, so a pass stops working once its owner has left
  // the project.
  const visitor = readerOf(records, file, pass?.user_id);
  if (!pass || !visitor || pass.flow_id !== file._id) throw forbidden('Please open your link again.');
  // The code is needed for the first act only. After checkCode has accepted it, the pass alone is
  // enough.
  if (pass.waits_for_code) {
    checkCode(server, visitor, input.textOr('code', ''));
    records.change(clientPasses, pass._id, {waits_for_code: false});
  }
  return visitor;
}

/**
 * After an act, `clients` is left out, so that clientView reads the list anew.
 */
type Seen = {isPreview?: boolean; clients?: User[]; visitor?: User};

function missingClientMessage(records: Records, file: SmartFile) {
  const sender = companyNameOf(records, file.company_id);
  return lacksClient(records, file) ? `This file isn't ready yet. Please contact ${sender}.` : undefined;
}

function clientView({records}: OpenCall, file: SmartFile, {isPreview, visitor, ...seen}: Seen): ClientView {
  // A preview shows what publishing would bring out now. Everyone else gets the published
  // revision, even while the member is working on a newer draft.
  const revision = isPreview ? comingRevision(records, file) : revisionOf(file, true);
  const clients = isPreview ? [] : (seen.clients ?? clientsOf(records, file));
  const schedulers = revision.blocks.filter(({type}) => type === 'schedule_container_block');
  const times = schedulers.map(block => {
    const {scheduleSessionName, isSchedulePageIsDefault} = scheduleFacts(revision, block);
    return [block.block_id, isSchedulePageIsDefault ? freeTimes(records, file, scheduleSessionName) : []];
  });
  const view = viewOf({records, file, revision, isOutsider: true});
  return {
    ...view,
    expired: view.expired ?? (isPreview ? undefined : missingClientMessage(records, file)),
    visitor: visitor ? personOf(visitor) : null,
    clients: clients.map(personOf),
    freeTimes: Object.fromEntries(times),
  };
}

function fileFor({records, params}: OpenCall) {
  const file = records.get(smartFiles, params.flow);
  return file && receiveTransfers(records, file);
}

function open(call: OpenCall): ClientPage {
  const {records, input} = call;
  const file = fileFor(call);
  // This has to come before the check for publishing, as a preview is usually of a draft. It also
  // returns before noteView, so trying out a link doesn't count as a visit.
  if (file && isPreviewOf(records, file, input.textOr('preview', ''))) {
    return {view: clientView(call, file, {isPreview: true})};
  }
  if (!file || !isOut(file)) return {message: GONE};
  const {visitor, clients} = visitorOf(call, file);
  if (needsCode(file)) {
    if (!clients.length && !visitor) return {message: GONE};
    const subject = `Your code to open “${file.title}” from ${companyNameOf(records, file.company_id)}`;
    if (visitor) sendCode(records, visitor, 'email', subject);
    // If there are several clients and the link names none, this answer has their names but no
    // pass, and no code is sent. The page can then ask who is there and open the file again with a
    // name.
    return {
      needsCode: true,
      file: senderOf(records, file),
      clients: clients.map(personOf),
      ...(visitor && {visitor: personOf(visitor), pass: openClientPass(records, file._id, visitor._id)}),
    };
  }
  noteView(records, file, visitor);
  return {view: clientView(call, file, {visitor, clients})};
}

function act(call: OpenCall): ClientPage {
  const {records, input} = call;
  const file = fileFor(call);
  if (!file || !isOut(file)) throw notFound('This file');
  const name = input.text('act');
  const message = expirationMessage(file);
  // An expired file can still be read. The other acts stop here, before the visitor is looked up.
  if (message && name !== 'view') throw conflict(message);

  const visitor = needsCode(file) ? visitorWithPass(call, file) : visitorOf(call, file).visitor;
  if (name === 'view') noteView(records, file, visitor);
  else if (visitor) applyClientAction(records, file, visitor, name, input);
  else throw conflict('Please select your name first.');
  // The action may have stored a newer version of the file, so it is read again for the answer.
  return {view: clientView(call, records.get(smartFiles, file._id) ?? file, {visitor})};
}

/** If the response gets lost, the visitor sends the form again. It must not count twice. */
const countedOnce = (take: (call: OpenCall) => VisitorThanks) => (call: OpenCall) =>
  call.records.together(() => {
    // The page sends the same id with each attempt. A request without one gets a new id and
    // therefore counts as a new form.
    const _id = call.input.textOr('sending', null) ?? newId();
    // The form is taken only if no answer is stored under this id. On a second attempt, the first
    // thanks are returned and nothing is created.
    const sent = call.records.get(sentForms, _id) ?? call.records.put(sentForms, {_id, thanks: take(call)});
    return sent.thanks;
  });

export const clientEndpoints = forAnyone({
  'GET /flow/:flow': call => {
    const form = call.records.get(smartFiles, call.params.flow);
    if (form?.flow_type === 'public_flow') return leadFormPage(call, form);
    const data = open(call);
    const title = 'view' in data ? String(data.view.file.title) : undefined;
    // The data is turned into text so that withOrigin can go through all of it at once, however
    // deeply an address is nested.
    return pageHtml('clientPage', {title, data: JSON.parse(withOrigin(JSON.stringify(data), call.request))});
  },
  'POST /flow/:flow/acts': act,

  'POST /flow/:flow/inquiries': countedOnce(sendLeadForm),
  'GET /widget/:url/cf_id/:form': contactFormPage,
  'POST /widget/:url/cf_id/:form/inquiries': countedOnce(sendContactForm),
  'GET /schedule/:session': bookingPage,
  'POST /schedule/:session/inquiries': countedOnce(bookSession),
});
