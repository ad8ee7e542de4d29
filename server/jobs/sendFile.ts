import {conflict} from '../http/HttpError';
import type {Input} from '../http/Input';
import type {Project} from '../records/projects';
import {type User, users} from '../records/users';
import type {Records} from '../storage/Records';

/** Production builds of the app send the email's HTML as Base64 of UTF-16, other builds send plain HTML. */
function bodyFrom(sent: string) {
  const bytes = /^[A-Za-z0-9+/]+=*$/.test(sent) ? Buffer.from(sent, 'base64') : undefined;
  return bytes && bytes[1] === 0 ? bytes.toString('utf16le') : sent;
}

/** When the email is scheduled for. Smart files send an ISO time, classic files only milliseconds. */
function timeFrom(input: Input) {
  const instant = input.textOr('scheduled_at', '');
  const time = input.number('scheduled_send_date', 0);
  return instant || (time ? new Date(time).toISOString() : undefined);
}

export function emailFrom(records: Records, input: Input, project: Project, sender: User) {
  const chosen = input.texts('recipients_ids').filter(id => project.member_ids.includes(id));
  if (!chosen.length) throw conflict('This project has no participants to send the file to.');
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
