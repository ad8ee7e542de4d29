/*
 * Hands a composed message to the server, either as a direct request or, when a flow or file goes
 * along, as a pending task. Both routes take a `SendRecord`, make sure that someone else will
 * receive it, and rename its fields to those of the request. The direct route also remembers the
 * messages that are under way, so an equal call made meanwhile resolves with false. Failures reach
 * the caller as rejections, and some are plain strings.
 */
import {createPendingTask} from '@/core/createPendingTask';
import {Log} from '@/core/Log';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {type SendResponse, WorkspaceService} from '@/model/services/WorkspaceService';
import {rootStore} from '@/stores/rootStore';
import {connectedCompany} from '../../company/connectedCompany';
import type {SendRecord} from './Message';

const NOBODY = 'Error sending email - workspace has no other members';

/** So that a second tap doesn't send a message twice. */
const sending = new Set<string>();

export const WorkspaceEmailSender = {
  /** Resolves with false if the same message is already being sent. */
  async sendEmailToWorkspaceMembers(record: SendRecord): Promise<SendResponse | false> {
    const {workspace, recipientsArr = []} = record;
    // The recipients serve only for this check, because the request names just the workspace. The
    // string thrown here becomes the text of the notice.
    if (!recipientsArr.some(({id}) => id !== rootStore.userStore.id)) throw NOBODY;

    const message = {
      html_body: record.html,
      subject: record.subject,
      image_files: record.uploadImages,
      general_files: record.uploadFiles,
      feed_to_reply_id: record.feedToReplyToId ?? undefined,
      scheduled_at: record.scheduledAt,
      scheduled_send_date: record.scheduledSendDate,
    };
    // Text, attachments and times are all part of the key, so changing any of them makes it a
    // different message.
    const key = JSON.stringify([workspace.id, message]);
    if (sending.has(key)) return false;
    sending.add(key);
    try {
      // Without `await`, the key would be deleted before the response is there.
      return await WorkspaceService.sendEmailToWorkspace(workspace.id, message);
    } finally {
      sending.delete(key);
    }
  },

  /** This is a task on the server, which can take long. */
  async sendFileWithEmailToWorkspaceMembers(record: SendRecord) {
    const {file, flow, html, subject} = record;
    if (record.isSendToSelf) {
      Log.log('sendEmailToWorkspace');
      return WorkspaceService.sendEmailToSelf(file?.id ?? '', {html_body: html, subject});
    }
    // Unlike the direct route, this ignores `recipientsArr` and works out the clients itself.
    const recipients_ids = clientsOf(record).map(({id}) => id);
    if (!recipients_ids.length) {
      Log.log('Error sending file - there are no clients on this file. 2');
      throw NOBODY;
    }
    const taskInput = {
      recipients_ids,
      email: {subject, html_body: SmartFilesUtil.toBinaryBase64(html)},
      image_attachments: record.uploadImages,
      file_attachments: record.uploadFiles,
      feed_to_reply_id: record.feedToReplyToId ?? undefined,
      scheduled_send_date: record.scheduledSendDate,
    };
    try {
      // A flow takes precedence over a file. `await` lets the catch below log a rejection.
      return await (flow
        ? createPendingTask('share_flow', {...taskInput, scheduled_at: record.scheduledAt, flow_id: flow.id})
        : createPendingTask('send_file', {...taskInput, is_resend: !file?.canEdit(), file_id: file?.id}));
    } catch (error) {
      Log.log('sendFileWithEmailToWorkspaceMembers error', flow?.id ?? `${file?.id},${file?.type}`, error);
      throw error;
    }
  },
};

/** A colleague's record may contain another company of theirs, so colleagues are also looked up in the team. */
export function clientsOf({workspace, flow, file}: Pick<SendRecord, 'workspace' | 'flow' | 'file'>): NonRealmUser[] {
  const company = connectedCompany();
  const people = workspace.getWorkspaceMemberExclusive().filter(({id}) => !company?.getTeamMemberById(id));
  if (flow) return people.filter(({companyId}) => companyId !== flow.companyId);
  const owner = file?.owner;
  // Someone without a company stays unless they own the file. If the owner is in company 1, others
  // from company 1 are left out.
  return people.filter(({id, companyId}) => id !== owner?.id && (!companyId || companyId !== owner?.companyId));
}
