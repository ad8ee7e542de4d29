/*
 * Sends letters to people of a project and keeps a feed item for each. A letter without
 * scheduled_for is mailed at once and stored with its results; one with it is only stored,
 * together with its recipients. sendDueLetters later picks up such items, mails them, updates the
 * files that they carry and writes the results into the same item. The feed item is thus all that
 * links the two steps.
 */
import {Input, type Json} from '../http/Input';
import {Refusal} from '../http/Refusal';
import {newId} from '../storage/ids';
import type {Records} from '../storage/Records';
import {classicFiles} from './classicFiles';
import {addFeedItem, type FeedItem, type FeedItemType, feedItems} from './feedItems';
import {imageFrom} from './images';
import {letterFacts} from './letterFacts';
import {send} from './mails';
import type {Project} from './projects';
import {markSent} from './publishing';
import {markClassicSent} from './sendingClassic';
import {smartFiles} from './smartFiles';
import {type User, users} from './users';

/** Addresses that the demo's mail service refuses, and those that it loses. */
const DEAD = 'dead@demo.example';
/**
 * Differs from the address above in that the sender gets no error, only a tracking entry that says
 * “failed”.
 */
const LOST = 'undelivered@demo.example';

export type Letter = {
  type: FeedItemType;
  sender: User;
  recipients: User[];
  subject: string;
  html_body: string;
  images?: Json[];
  files?: Json[];
  /** What else the feed shows with it. */
  data?: Json;
  /**
   * Left out, the letter goes at once. It is compared as text when due, so it needs the form that
   * toISOString gives.
   */
  scheduled_for?: string;
};

/**
 * Uploads name their address and title by different keys. Null as the fallback lets ?? go on to
 * the next key; the last key of each chain ends it with an empty url or the name “File”.
 */
function fileFrom(file: Json, creator_id: string) {
  const sent = new Input(file);
  return {
    _id: newId(),
    url: sent.textOr('url', null) ?? sent.textOr('secure_url', null) ?? sent.textOr('s3_url', ''),
    name: sent.textOr('name', null) ?? sent.textOr('asset_name', 'File'),
    file_type: sent.textOr('file_type', ''),
    creator_id,
    created_at: new Date().toISOString(),
  };
}

function mail(records: Records, {to, subject, body}: {to: User[]; subject: string; body: string}) {
  // Checked for all recipients before the first mail goes out, so one such address stops the whole
  // letter. sendLetter calls this before it adds the feed item, so a refused letter leaves no
  // trace in the feed either.
  if (to.some(({email}) => email === DEAD)) {
    const message = `${DEAD} no longer accepts e-mails, so nothing was sent.`;
    throw new Refusal(500, 'Postmark::InactiveRecipientError', message);
  }
  const date = new Date().toISOString();
  return to.map(({_id, full_name, email}) => {
    const success = email !== LOST;
    if (success) send(records, {channel: 'email', to: email, subject, body});
    const tracking = {recipient_name: full_name, status: success ? ('sent' as const) : ('failed' as const), date};
    return {id: _id, success, tracking};
  });
}

/** Sends a letter to people of a project, now or at its time, and puts it into the feed. */
export function sendLetter(records: Records, project: Project, letter: Letter) {
  const {type, sender, recipients: to, subject, html_body, scheduled_for, images = [], files = []} = letter;
  // For a letter that waits, both the tracking and the send_results in the answer are empty lists:
  // nobody has been tried yet.
  const results = scheduled_for ? [] : mail(records, {to, subject, body: html_body});
  // The recipients are stored by id because sendDueLetters has nothing else to find them by.
  // letter.data is spread last, so it wins over keys of the same name.
  const item = addFeedItem(records, project, {
    type,
    sender_id: sender._id,
    scheduled_for,
    item_origin: 'quillnest',
    data: {
      subject,
      html_body,
      ...letterFacts(html_body),
      images: images.map(imageFrom),
      files: files.map(file => fileFrom(file, sender._id)),
      ...letter.data,
    },
    email_tracking: results.map(({tracking}) => tracking),
    feed_email_recipients: to.map(({_id, email}) => ({recipient_id: _id, recipient_email: email})),
  });
  return {item, send_results: results.map(({id, success}) => ({id, success}))};
}

/** Sends what has waited for its time. */
export function sendDueLetters(records: Records, {_id}: Project) {
  const now = new Date().toISOString();
  // Text of this form sorts by time: “2020-01-01T10:00:00.000Z” comes before any present moment
  // and is due, “2100-01-01T10:00:00.000Z” is not. Items without a time have been sent already or
  // never waited.
  const isDue = ({scheduled_for}: FeedItem) => !!scheduled_for && scheduled_for <= now;
  for (const item of records.all(feedItems, {project_id: _id}).filter(isDue)) {
    const recipients = item.feed_email_recipients ?? [];
    const to = records.several(
      users,
      recipients.map(({recipient_id}) => recipient_id),
    );
    const {subject, html_body: body} = item.data as {subject: string; html_body: string};
    const results = mail(records, {to, subject, body});
    const file = records.get(smartFiles, item.data._id as string | undefined);
    if (file) markSent(records, file);
    for (const {_id} of (item.data.workspace_files ?? []) as {_id: string}[]) {
      const attached = records.get(classicFiles, _id);
      // A letter of another type leaves the files it lists as they were, and a file that is no
      // longer in the records is passed over.
      if (attached && item.type === 'workspace_file_email')
        markClassicSent(records, attached, {subject, html_body: body});
    }
    // Without scheduled_for the item is not due again, which keeps the next call from sending it
    // twice. It is dated by the time planned for it, not by the moment of this call.
    records.change(feedItems, item._id, {
      created_at: item.scheduled_for,
      scheduled_for: undefined,
      email_tracking: results.map(({tracking}) => tracking),
    });
  }
}
