import {projectFor} from '../endpoints/access';
import {ownClassicFileFor} from '../endpoints/classicFiles';
import type {Call} from '../http/endpoints';
import {classicFiles, latestVersion} from '../records/classicFiles';
import {sendLetter} from '../records/letters';
import {send} from '../records/mails';
import {letterFrom} from './sendFile';

/** Sends the latest version of a classic file to clients. */
export function sendClassicFile(call: Call) {
  const {records, caller, input} = call;
  const file = ownClassicFileFor(call, input.text('file_id'));
  const project = projectFor(call, file.couple_card_id ?? '');
  const letter = letterFrom(records, input, project, caller);
  const {subject, html_body} = letter;

  if (input.flag('is_preview')) {
    for (const {email: to} of letter.recipients) send(records, {channel: 'email', to, subject, body: html_body});
    return {};
  }
  const latest = latestVersion(file);
  const isFirstTime = latest.sent_on === null;
  const sent = {
    ...latest,
    sent_on: new Date().toISOString(),
    status_type: isFirstTime ? ('proposal_sent' as const) : latest.status_type,
  };
  records.change(classicFiles, file._id, {
    versions: file.versions.map(version => (version === latest ? sent : version)),
    active_file_version: latest.file_version,
    last_sent_email: {_id: file._id, subject, html_body},
  });
  const {_id, file_type, file_title} = file;
  sendLetter(records, project, {
    ...letter,
    type: 'workspace_file_email',
    data: {workspace_files: [{_id, workspace_id: project._id, file_type, file_title}]},
  });
  return {};
}
