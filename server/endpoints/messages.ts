/*
 * Lets a member email the other members of a project, and withdraw such an email as long as it is
 * still scheduled. Sending and withdrawing each run inside records.together, and the checks come
 * before the first write.
 */
import {type Call, forMembers} from '../http/endpoints';
import {conflict, notFound} from '../http/HttpError';
import {sendEmail, takeBack} from '../records/emails';
import {feedItems} from '../records/feedItems';
import {leaveInquiryStage} from '../records/leaveInquiryStage';
import {isOwnProject, projectResponse} from '../records/projectResponse';
import {users} from '../records/users';
import {projectFor} from './access';

function sendMessage(call: Call) {
  const {records, caller, input} = call;
  const project = projectFor(call);
  // Finding the project is not enough: a caller outside member_ids gets the same error as for a
  // missing project.
  if (!project.member_ids.includes(caller._id)) throw notFound('This project');
  const recipients = records.several(
    users,
    project.member_ids.filter(id => id !== caller._id),
  );
  // A caller who is the only member leaves this list empty.
  if (!recipients.length) throw conflict('This project has no other members.');

  const {send_results} = sendEmail(records, project, {
    type: 'workspace_email',
    sender: caller,
    recipients,
    subject: input.textOr('subject', ''),
    html_body: input.textOr('html_body', ''),
    images: input.list('image_files'),
    files: input.list('general_files'),
    scheduled_for: input.textOr('scheduled_at', null) ?? undefined,
  });
  leaveInquiryStage(call, project);
  // The project is looked up again because the steps above may have changed its record.
  return {couple_card: projectResponse(call, projectFor(call)), send_results};
}

export const messageEndpoints = forMembers({
  'POST workspaces/:project/message': call => call.records.together(() => sendMessage(call)),
  'DELETE workspaces/:project/feed/:item': call => {
    const project = projectFor(call);
    const item = call.records.get(feedItems, call.params.item);
    const isOwn = isOwnProject(call, project) || item?.sender_id === call.caller._id;
    // A missing item fails here too, since its project_id is undefined, so the lines below can
    // rely on item.
    if (item?.project_id !== project._id || !isOwn) throw notFound('This message');
    if (!item.scheduled_for) throw conflict('This message has already been sent.');
    call.records.together(() => takeBack(call.records, item));
    return {};
  },
});
