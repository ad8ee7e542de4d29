import {COMPOSER_SOURCE} from '@/constants/AppConstants/COMPOSER_SOURCE';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {WorkspaceFilesController} from '@/controllers/ClassicFiles/WorkspaceFilesController';
import {FlowController} from '@/model/controllers/FlowController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {clientsOf} from '@/model/controllers/workspace/messages/WorkspaceEmailSender';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {LibraryAttachment} from './AttachmentsObject';
import {ComposerViewController} from './ComposerViewController';

const {_FILE, _IMAGE} = WORKSPACE_FILES;

/**
 * A changed email is sent again by the signed-in member, to everyone who is in the project now. So members can only
 * edit their own emails, and only if an attached file would not reach a client who was not a recipient before.
 */
export function canEditScheduledEmail(feedItem: NonRealmFeedItem, workspace: NonRealmWorkspace) {
  const {senderId, flowId, workspaceFileId, feedEmailRecipients = []} = feedItem;
  const isOwn = senderId === UserStoreAccessors.getConnectedUserId() && !feedItem.isQNGenerated();
  if (!isOwn || !workspace.members?.some(({id}) => id === senderId)) return false;
  if (!flowId && !workspaceFileId) return true;

  const flow = (flowId && FlowController.getExistingFlowWithId(flowId)) || undefined;
  const file = workspaceFileId ? WorkspaceFilesController.getFileById(workspaceFileId) : undefined;
  if (!flow && !file) return false;
  const clients = clientsOf({workspace, flow, file});
  return clients.length > 0 && clients.every(({id}) => feedEmailRecipients.some(({recipientId}) => recipientId === id));
}

/** The images and files of a scheduled email. They get no ids, because ids mark files of the company's library. */
const enclosuresOf = ({images = [], files = []}: NonRealmFeedItem): LibraryAttachment[] => [
  ...images.map(image => ({
    type: _IMAGE,
    item: new NonRealmCoverImage().specialUpdate({...image.toRecord(), id: undefined}),
  })),
  ...files.map(({name, fileType, url}) => ({
    type: _FILE,
    item: new NonRealmAsset().specialUpdate({assetName: name, fileType, url}),
  })),
];

export function editScheduledEmail(feedItem: NonRealmFeedItem, workspaceId: string) {
  const {id, flowId, workspaceFileId, workspaceFileType = '', scheduledFor, subject, htmlBody} = feedItem;
  return ComposerViewController.showMessageComposerModal({
    workspaceId,
    feedItemId: id,
    flowId,
    scheduledToBeSent: scheduledFor,
    decisionType: IM_INTERESTED,
    source: COMPOSER_SOURCE._FEED_EDIT_SCHEDULED_EMAIL,
    getEmailTemplate: () => ({subject, htmlBody}),
    qnFlowWrapper: flowId ? {flowId, type: 'flow'} : undefined,
    qnFileWrapper: workspaceFileId ? {fileId: workspaceFileId, type: workspaceFileType} : undefined,
    fileWrapper: {type: _FILE, item: enclosuresOf(feedItem)},
  });
}
