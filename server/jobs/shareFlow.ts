/*
 * Emails a smart file to the chosen project members. A real send cancels an earlier schedule, then
 * either stores the new time on the file or marks it as sent, and records the email with the
 * file's new state.
 */
import {projectFor} from '../endpoints/access';
import {cancelScheduledSend, ownSmartFileFor} from '../endpoints/smartFiles';
import type {Call} from '../http/endpoints';
import {sendEmail} from '../records/emails';
import {leaveInquiryStage} from '../records/leaveInquiryStage';
import {send} from '../records/outbox';
import {newPreviewLink} from '../records/previewLinks';
import {markSent} from '../records/publishing';
import {smartFiles} from '../records/smartFiles';
import {emailFrom} from './sendFile';

/** A preview is only emailed to its recipients and doesn't change the file. */
export function shareFlow(call: Call) {
  const {records, caller, input} = call;
  const file = ownSmartFileFor(call, input.text('flow_id'));
  const project = projectFor(call, file.workspace_id ?? '');
  const message = emailFrom(records, input, project, caller);

  if (input.flag('is_preview')) {
    const {subject, html_body: body} = message;
    // Created once, before the loop, so the recipients of one preview share the same link.
    const attached_file = {_id: file._id, title: file.title, url: newPreviewLink(records, file)};
    for (const {email: to} of message.recipients) send(records, {channel: 'email', to, subject, body, attached_file});
    return {};
  }
  // Comes before the new time is stored, so that it concerns the earlier schedule.
  cancelScheduledSend(call, file);
  // Both branches return the changed record, so the email's `status` is the one after this step.
  const changed = message.scheduled_for
    ? records.change(smartFiles, file._id, {scheduled_to_be_sent: message.scheduled_for})
    : markSent(records, file, caller);
  const {_id, title, status} = changed;
  sendEmail(records, project, {...message, type: 'workspace_flow_email', data: {_id, title, status}});
  leaveInquiryStage(call, project);
  return {};
}
