/*
 * Sends a classic file by letter from the input of a call. Access to the file and its project
 * comes first, then the letter is built, and from there a preview and a real sending part ways.
 * Only the real one touches the file, its waiting letters and the project's stage.
 */
import {projectFor} from '../endpoints/access';
import {ownClassicFileFor} from '../endpoints/classicFiles';
import type {Call} from '../http/endpoints';
import {classicFiles, latestVersion} from '../records/classicFiles';
import {leaveInquiryStage} from '../records/leaveInquiryStage';
import {dropWaitingLetters, sendLetter} from '../records/letters';
import {send} from '../records/mails';
import {markClassicSent} from '../records/sendingClassic';
import {letterFrom} from './sendFile';

/** Sends the latest version of a classic file to clients, now or later. */
export function sendClassicFile(call: Call) {
  const {records, caller, input} = call;
  const file = ownClassicFileFor(call, input.text('file_id'));
  const project = projectFor(call, file.couple_card_id ?? '');
  const letter = letterFrom(records, input, project, caller);
  const {subject, html_body} = letter;

  // A preview goes out as plain mails and returns before anything is marked, dropped or moved.
  if (input.flag('is_preview')) {
    for (const {email: to} of letter.recipients) send(records, {channel: 'email', to, subject, body: html_body});
    return {};
  }
  // Has to come before sendLetter, or the new letter could be dropped along with the old ones.
  dropWaitingLetters(records, project._id, file._id);
  // A letter for later leaves the file unmarked for now.
  if (!letter.scheduled_for) {
    markClassicSent(records, file, {subject, html_body});
    records.change(classicFiles, file._id, {is_canceled: false});
  }
  const {_id, file_type, file_title} = file;
  const {file_version} = latestVersion(file);
  sendLetter(records, project, {
    ...letter,
    type: 'workspace_file_email',
    data: {workspace_files: [{_id, workspace_id: project._id, file_type, file_title, file_version}]},
  });
  leaveInquiryStage(call, project);
  return {};
}
