import {later} from '../days';
import {HttpError} from '../http/HttpError';
import {Input, type Json} from '../http/Input';
import {newId} from '../storage/ids';
import type {Records, Where} from '../storage/Records';
import {classicFiles} from './classicFiles';
import {collaboratorsOf, guestsOf, namesakeOf, successorOf, wasRemoved} from './clients';
import {emailBodyFields} from './emailBodyFields';
import {addFeedItem, type FeedItem, type FeedItemType, feedItems} from './feedItems';
import {type Image, imageFrom} from './images';
import {type OutboxMessage, send} from './outbox';
import {isGivenUp, type Project, projects} from './projects';
import {markSent} from './publishing';
import {markClassicSent} from './sendingClassic';
import {smartFiles} from './smartFiles';
import {type User, users} from './users';

/** Test addresses: sending to the first one fails with an error, and emails to the second one are lost. */
const DEAD = 'dead@demo.example';
const LOST = 'undelivered@demo.example';

export type Email = {
  type: FeedItemType;
  sender: User;
  recipients: User[];
  subject: string;
  html_body: string;
  images?: Json[];
  files?: Json[];
  data?: Json;
  scheduled_for?: string;
};

function fileFrom(file: Json, creator_id: string) {
  const sent = new Input(file);
  return {
    _id: newId(),
    url: sent.textOr('url', null) ?? sent.textOr('secure_url', null) ?? sent.textOr('s3_url', ''),
    name: sent.textOr('name', null) ?? sent.textOr('asset_name', 'File'),
    file_type: sent.textOr('file_type', '') || sent.textOr('type', ''),
    creator_id,
    created_at: new Date().toISOString(),
  };
}

/** The data of an email's feed item that is also sent to its recipients. */
type Contents = Json & {subject: string; html_body: string};

function attachmentsIn({images = [], files = [], workspace_files = [], _id, title}: Json) {
  const [classic] = workspace_files as {_id: string; file_title: string}[];
  const own = classic ? {_id: classic._id, title: classic.file_title} : {_id, title};
  return {
    images: (images as Image[]).map(({url, cloudinary_public_id}) => url ?? cloudinary_public_id ?? ''),
    files: (files as {name: string}[]).map(({name}) => name),
    attached_file: own._id ? (own as OutboxMessage['attached_file']) : undefined,
  };
}

function checkAddresses(to: User[]) {
  if (!to.some(({email}) => email === DEAD)) return;
  const message = `${DEAD} no longer accepts email, so nothing was sent.`;
  throw new HttpError(500, 'Postmark::InactiveRecipientError', message);
}

function mail(records: Records, to: User[], data: Contents, removed: string[] = []) {
  const date = new Date().toISOString();
  const outgoing = {channel: 'email', subject: data.subject, body: data.html_body, ...attachmentsIn(data)} as const;
  return to.map(({_id, full_name, email}) => {
    const success = ![DEAD, LOST].includes(email) && !removed.includes(_id);
    if (success) send(records, {...outgoing, to: email});
    const tracking = {recipient_name: full_name, status: success ? ('sent' as const) : ('failed' as const), date};
    return {id: _id, success, tracking};
  });
}

const addressesOf = (to: User[]) => to.map(({_id, email}) => ({recipient_id: _id, recipient_email: email}));

/** Sends an email to people of a project, now or at the scheduled time, and adds it to the feed. */
export function sendEmail(records: Records, project: Project, outgoing: Email) {
  const {type, sender, recipients: to, subject, html_body, scheduled_for, images = [], files = []} = outgoing;
  const data = {
    subject,
    html_body,
    ...emailBodyFields(html_body),
    images: images.map(imageFrom),
    files: files.map(file => fileFrom(file, sender._id)),
    ...outgoing.data,
  };
  if (!scheduled_for) checkAddresses(to);
  const results = scheduled_for ? [] : mail(records, to, data);
  const item = addFeedItem(records, project, {
    type,
    sender_id: sender._id,
    scheduled_for,
    item_origin: 'quillnest',
    data,
    email_tracking: results.map(({tracking}) => tracking),
    feed_email_recipients: addressesOf(to),
  });
  return {item, send_results: results.map(({id, success}) => ({id, success}))};
}

/** The classic files that an email contains, with the version that each had when the email was written. */
const classicFilesIn = ({type, data: {workspace_files = []}}: FeedItem) =>
  type === 'workspace_file_email' ? (workspace_files as {_id: string; file_version?: number}[]) : [];

export function dropScheduledEmails(records: Records, project_id: string | null, file_id: string) {
  const brings = (item: FeedItem) => item.data._id === file_id || classicFilesIn(item).some(({_id}) => _id === file_id);
  for (const item of records.all(feedItems, {project_id})) {
    if (item.scheduled_for && brings(item)) records.remove(feedItems, item._id);
  }
}

/** Deletes a scheduled email. Its smart file is then no longer marked as scheduled. */
export function takeBack(records: Records, {_id, data}: FeedItem) {
  const file = records.get(smartFiles, data._id as string | undefined);
  if (file) records.change(smartFiles, file._id, {scheduled_to_be_sent: null});
  records.remove(feedItems, _id);
}

export function overdueEmails(records: Records, where: Where = {}, since = '') {
  const scheduled_for = {from: since, before: new Date().toISOString()};
  return records.all(feedItems, {...where, scheduled_for}, {sortBy: 'scheduled_for'});
}

/** Emails that are overdue by more than a week aren't sent automatically; the member decides about them. */
export const dueEmails = (records: Records, where?: Where) =>
  overdueEmails(records, where, later(new Date(), -1, 'week').toISOString());

/** An email to a collaborator or a colleague never goes to a client instead. */
function replacementFor(records: Records, project: Project, left: User) {
  const guests = guestsOf(records, project);
  const collaborators = collaboratorsOf(records, project, [...guests, left]);
  const isServed = ({_id, company_ids}: User) =>
    !collaborators.includes(_id) && !company_ids.includes(project.company_id);
  return namesakeOf(left, guests) ?? (isServed(left) ? successorOf(left, guests.filter(isServed)) : undefined);
}

/**
 * The recipients of a scheduled email, at the time when it is sent. A file goes to the people it was written to. Any
 * other email goes to all current members; collaborators only get it if it was written to them. Removed recipients are
 * replaced if possible.
 */
function recipientsOf(records: Records, {type, sender_id, feed_email_recipients = []}: FeedItem, project: Project) {
  const written = feed_email_recipients.map(({recipient_id}) => recipient_id);
  const reached = records.several(users, written).map(person => {
    const hasLeft = project.deleted_member_ids.includes(person._id);
    const next = hasLeft ? replacementFor(records, project, person)?._id : undefined;
    return next && next !== sender_id && !written.includes(next) ? next : person._id;
  });
  const uninvited = written.length ? collaboratorsOf(records, project) : [];
  const others = project.member_ids.filter(id => id !== sender_id && !uninvited.includes(id));
  return records.several(users, [...new Set([...reached, ...(type === 'workspace_email' ? others : [])])]);
}

/**
 * Sends a scheduled email. No request waits for the result, so the feed item stores which recipients it didn't reach.
 * If it reached nobody, its file isn't marked as sent.
 */
function deliver(records: Records, item: FeedItem, project: Project) {
  const to = recipientsOf(records, item, project);
  const {subject, html_body} = item.data as Contents;
  const results = mail(records, to, item.data as Contents, project.deleted_member_ids);
  const hasArrived = results.some(({success}) => success);
  const file = records.get(smartFiles, item.data._id as string | undefined);
  const sender = records.get(users, item.sender_id);
  if (file && sender && hasArrived) markSent(records, file, sender, item.created_at);
  else if (file) records.change(smartFiles, file._id, {scheduled_to_be_sent: null});
  for (const {_id, file_version} of hasArrived ? classicFilesIn(item) : []) {
    const attached = records.get(classicFiles, _id);
    const version = attached?.versions.find(one => one.file_version === file_version);
    if (attached) markClassicSent(records, attached, {subject, html_body}, version);
  }
  records.change(feedItems, item._id, {
    created_at: item.scheduled_for,
    scheduled_for: undefined,
    email_tracking: results.map(({tracking}) => tracking),
    feed_email_recipients: addressesOf(to),
  });
}

/** The emails that could not be sent. They are tried again every minute, but each error is logged only once. */
const failed = new Set<string>();

/** Members of the project's own business can leave it, and their emails are still sent. */
function isSenderRemoved(records: Records, {sender_id}: FeedItem, {_id, company_id}: Project) {
  const sender = records.get(users, sender_id);
  return wasRemoved(records, {workspace_id: _id}, sender) && !sender?.company_ids.includes(company_id);
}

export function sendDueEmail(records: Records, {_id, scheduled_for}: FeedItem) {
  try {
    records.together(() => {
      const item = records.get(feedItems, _id);
      const project = records.get(projects, item?.project_id);
      const isWanted = item?.scheduled_for === scheduled_for && !isGivenUp(project);
      if (item && project && isWanted && !isSenderRemoved(records, item, project)) deliver(records, item, project);
    });
  } catch (error) {
    if (!failed.has(_id)) console.error(`The email ${_id} was not sent`, error);
    failed.add(_id);
  }
}

export function sendDueEmails(records: Records, {_id}: Project) {
  for (const outgoing of dueEmails(records, {project_id: _id})) sendDueEmail(records, outgoing);
}
