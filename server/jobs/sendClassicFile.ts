/*
 * Emails a classic file to the chosen project members. A preview goes straight to the outbox and
 * ends there, so it leaves the file and its scheduled emails as they were. Otherwise, emails still
 * scheduled for the file are dropped, the file is marked as sent unless the new email is scheduled
 * too, and the email is recorded.
 */
import {projectFor} from '../endpoints/access';
import {ownClassicFileFor} from '../endpoints/classicFiles';
import type {Call} from '../http/endpoints';
import {classicFiles, latestVersion} from '../records/classicFiles';
import {dropScheduledEmails, sendEmail} from '../records/emails';
import {leaveInquiryStage} from '../records/leaveInquiryStage';
import {send} from '../records/outbox';
import {markClassicSent} from '../records/sendingClassic';
import {emailFrom} from './sendFile';

export function sendClassicFile(call: Call) {
  const {records, caller, input} = call;
  const file = ownClassicFileFor(call, input.text('file_id'));
  const project = projectFor(call, file.couple_card_id ?? '');
  const message = emailFrom(records, input, project, caller);
  const {subject, html_body} = message;

  if (input.flag('is_preview')) {
    for (const {email: to} of message.recipients) send(records, {channel: 'email', to, subject, body: html_body});
    return {};
  }
  // Has to come before `sendEmail`, or it could also drop the email that is being scheduled now.
  dropScheduledEmails(records, project._id, file._id);
  if (!message.scheduled_for) {
    markClassicSent(records, file, {subject, html_body});
    records.change(classicFiles, file._id, {is_canceled: false});
  }
  const {_id, file_type, file_title} = file;
  const {file_version} = latestVersion(file);
  sendEmail(records, project, {
    ...message,
    type: 'workspace_file_email',
    data: {workspace_files: [{_id, workspace_id: project._id, file_type, file_title, file_version}]},
  });
  leaveInquiryStage(call, project);
  return {};
}
