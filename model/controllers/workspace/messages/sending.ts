/*
 * Sends the email messages of a project, with or without files, and starts the work that follows
 * each send. A payload enters through `_sendMessageWrapper`, which picks one path by what is
 * attached. Every path gives `deliver` the same kind of parts: the record, a progress text, the
 * function that sends, a list of named follow-ups and a failure handler that receives a retry. The
 * follow-ups are where the paths differ most.
 */
import {debounce} from 'es-toolkit/function/debounce';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import type {SendResponse} from '@/model/services/WorkspaceService';
import {notices} from '@/navigation/notices';
import {features} from '../../features';
import {notifyFailure} from '../../notifyFailure';
import {PipelineStagesController} from '../../PipelineStagesController';
import {_archiveWorkspace} from '../ending';
import {getWorkspace} from '../fetching';
import {refreshSomeWorkspace} from '../focus';
import {isInquiryStage} from '../screenData';
import {deliver} from './deliver';
import type {MessagePayload, SendRecord} from './Message';
import {
  _getErrorMessage,
  _isSentWithSessionLink,
  _onGoodResult,
  _showErrorOnMessageSend,
  ongoingText,
  successText,
} from './outcome';
import {WorkspaceEmailSender} from './WorkspaceEmailSender';

/**
 * Each further call restarts this wait, so taps at 0, 300 and 700 ms still send one message.
 */
const DOUBLE_TAP_IN_MS = 500;

type Trigger = typeof ERateAppTriggers.LegacyFileSent | typeof ERateAppTriggers.SmartFileSent;

/**
 * Without a project, nothing is sent and no event goes out. With files, the caller gets the result
 * of `deliver`.
 */
export function _sendMessageWrapper(payload: MessagePayload) {
  const {workspace, attachmentObj, ...email} = payload.data;
  if (!workspace) {
    Log.log('stageId crash WorkspaceController _sendMessageWrapper');
    return undefined;
  }
  // Isn't awaited, so slow listeners can't delay the send.
  void AppEventBus.asyncEmit(EVENT.WORKSPACE._LAST_ACTIVITY_DATE_UPDATED, workspace.id);
  features.pushNotifications.ignorePushesForWorkspace(workspace.id);

  const isInquiry = isInquiryStage(workspace);
  if (!attachmentObj?.isHaveAttached()) {
    Log.log('_sendMessageWrapper ', '_sendMessageWithNoAttachment');
    // The debounced function returns nothing, so a caller can't wait for this send or learn its
    // result here.
    return _sendEmailWithNoAttachmentDebounced(payload, isInquiry);
  }
  const record: SendRecord = {
    ...email,
    workspace,
    isInquiryStage: isInquiry,
    uploadFiles: attachmentObj.fileAttachments,
    uploadImages: attachmentObj.imageAttachments,
  };
  // Checked before the flow, so a file wins if both flags are set.
  if (attachmentObj.isAttachedQNFile) {
    return _sendEmailWithQNAttachment({...record, file: attachmentObj.QNFile}, ERateAppTriggers.LegacyFileSent);
  }
  if (attachmentObj.isAttachedQNFlow) {
    return _sendEmailWithQNAttachment({...record, flow: attachmentObj.QNFlow}, ERateAppTriggers.SmartFileSent);
  }
  return _sendEmailWithAttachment(record);
}

/**
 * Returns the promise instead of dropping it, so whoever runs this step can wait for it or see it
 * fail.
 */
const emitPipeline = () => AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);

async function praiseSessionLink(record: SendRecord) {
  if (await _isSentWithSessionLink(record)) features.rateApp.onTriggerInitiated(ERateAppTriggers.SessionLinkSent);
}

/**
 * Holds functions rather than started promises, so nothing here runs while the list is built. The
 * stages come before the news of the pipeline, so that listeners can read the updated stages.
 */
const afterMessage = (record: SendRecord, response?: SendResponse): [string, () => unknown][] => [
  ['The outcome of a message', () => _onGoodResult(response, successText(record))],
  ['What follows a message', () => record.callback?.()],
  ['The check for session links', () => praiseSessionLink(record)],
  ['The stages after a message', PipelineStagesController.updatePipelineStages],
  ['The news of the pipeline', emitPipeline],
];

/**
 * When archiving, the archive replaces the usual follow-ups, so neither `record.callback` nor the
 * check for session links runs.
 */
export async function _sendEmailWithNoAttachment(payload: MessagePayload, isInquiry: boolean) {
  const {workspace, ...email} = payload.data;
  if (!workspace) return;
  const record: SendRecord = {...email, workspace, isInquiryStage: isInquiry};
  const isArchiving = payload.type === EVENT.HANDLE_WORKSPACE_EVENTS._SEND_MESSAGE_AND_ARCHIVE;
  const archive = {data: {workspace, reason: email.reason}};

  await deliver({
    record,
    ongoing: isArchiving ? 'Sending message & archiving project...' : ongoingText(record),
    send: WorkspaceEmailSender.sendEmailToWorkspaceMembers,
    // Being a follow-up, the archive isn't started together with the send.
    followUps: response =>
      isArchiving
        ? [['The archive after a message', () => _archiveWorkspace(archive, true)]]
        : afterMessage(record, response),
    onFailure: (failure, retry) => _showErrorOnMessageSend(workspace, failure, retry),
  });
}

/** A double tap sends the message only once. */
const _sendEmailWithNoAttachmentDebounced = debounce(
  (payload: MessagePayload, isInquiry: boolean) => void _sendEmailWithNoAttachment(payload, isInquiry),
  DOUBLE_TAP_IN_MS,
  {edges: ['leading']},
);

/**
 * Sends through the same function as a message without files. The uploads travel in the record.
 */
const _sendEmailWithAttachment = (record: SendRecord) =>
  deliver({
    record,
    ongoing: ongoingText(record),
    send: WorkspaceEmailSender.sendEmailToWorkspaceMembers,
    followUps: response => afterMessage(record, response),
    onFailure: (failure, retry) => _showErrorOnMessageSend(record.workspace, failure, retry),
  });

/**
 * Its follow-ups ignore the response and load the project again before they refresh the open
 * screen. `trigger` only decides which rating event is raised at the end.
 */
const _sendEmailWithQNAttachment = (record: SendRecord, trigger: Trigger) =>
  deliver({
    record,
    ongoing: ongoingText(record),
    send: WorkspaceEmailSender.sendFileWithEmailToWorkspaceMembers,
    followUps: () => [
      ['The project after a file', () => getWorkspace(record.workspace.id)],
      ['The open project', () => refreshSomeWorkspace(true)],
      ['The stages after a file', PipelineStagesController.updatePipelineStages],
      ['The news of the pipeline', emitPipeline],
      ['The outcome of a file', () => notices.success(successText(record))],
      ['What follows a file', () => record.callback?.()],
      ['The rating after a file', () => features.rateApp.onTriggerInitiated(trigger)],
    ],
    onFailure: (failure, retry) => notifyFailure(failure, _getErrorMessage(failure), retry),
  });
