import {conflict} from '../http/HttpError';
import type {Input} from '../http/Input';
import type {Project} from '../records/projects';
import {type User, users} from '../records/users';
import type {Records} from '../storage/Records';

/** Production builds send a letter as Base64 of UTF-16, all others as it is. */
function bodyFrom(sent: string) {
  const bytes = /^[A-Za-z0-9+/]+=*$/.test(sent) ? Buffer.from(sent, 'base64') : undefined;
  return bytes && bytes[1] === 0 ? bytes.toString('utf16le') : sent;
}

/** A time for later comes as an instant, with classic files as milliseconds alone. */
function timeFrom(input: Input) {
  const instant = input.textOr('scheduled_at', '');
  const time = input.number('scheduled_send_date', 0);
  return instant || (time ? new Date(time).toISOString() : undefined);
}

/** What the tasks that send a file have in common: whom to write to, and what. */
export function emailFrom(records: Records, input: Input, project: Project, sender: User) {
  const chosen = input.texts('recipients_ids').filter(id => project.member_ids.includes(id));
  if (!chosen.length) throw conflict('This project has nobody to send the file to.');
  const email = input.within('email');
  return {
    sender,
    recipients: records.several(users, chosen),
    subject: email.textOr('subject', ''),
    html_body: bodyFrom(email.textOr('html_body', '')),
    images: input.list('image_attachments'),
    files: input.list('file_attachments'),
    scheduled_for: timeFrom(input),
  };
}
