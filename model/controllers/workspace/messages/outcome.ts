/*
 * Turns the result of a send into what the member reads. The text functions choose wording from
 * the timing and stage, `_onGoodResult` handles a send that worked or partly worked, and
 * `_showErrorOnMessageSend` handles one that failed, with or without a way to retry.
 * `_isSentWithSessionLink` stands apart and only inspects the text of a message.
 */
import {errorDetails, errorStatus} from '@/core/RequestError';
import {tryAndLog} from '@/core/tryAndLog';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import type {SendResponse} from '@/model/services/WorkspaceService';
import {notices} from '@/navigation/notices';
import {notifyFailure} from '../../notifyFailure';
import {UserController} from '../../UserController';
import {workspaceRefreshing} from '../refreshing';
import type {SendRecord} from './Message';

type Timing = Pick<SendRecord, 'scheduledAt' | 'isInquiryStage'>;

export const ongoingText = ({scheduledAt}: Timing) => (scheduledAt ? 'Scheduling message' : 'Sending message...');

export function successText({scheduledAt, isInquiryStage}: Timing) {
  // The time is checked first, so a scheduled reply to an inquiry doesn't claim that the project
  // has moved.
  if (scheduledAt) return 'Message set to be sent later';
  return isInquiryStage ? 'Message sent & project moved to next stage' : 'Message sent';
}

/** Shows that the message was sent, or which recipients haven't received it. */
export function _onGoodResult(response: SendResponse | undefined, text: string) {
  // There is no response if the message was only found in the feed. Then nobody counts as missed,
  // and the plain success text appears.
  if (response?.couple_card) NonRealmWorkspaceManager.instance.createOrUpdateEntityNew(undefined, response.couple_card);
  const missed = (response?.send_results ?? []).filter(({success}) => !success);
  if (!missed.length) {
    notices.success(text);
    return;
  }
  const addresses = missed.map(({id}) => NonRealmUserManager.instance.getById(id)?.email || 'a person without address');
  const plural = missed.length > 1 ? "'s" : '';
  notices.failure(
    `Message sent, however there was an issue to send it to the following recipient${plural}: ${addresses.join(', ')}`,
  );
}

export function _showErrorOnMessageSend(workspace: NonRealmWorkspace, failure: unknown, retry: () => unknown) {
  // Not awaited, so the notice doesn't have to wait for the refresh.
  void tryAndLog('The project after a failed message', () => workspaceRefreshing(workspace));
  const {code, type} = errorDetails(failure);
  if (code === 500 && type === 'Postmark::InactiveRecipientError') {
    // `retry` isn't passed on here, so this notice offers no RETRY.
    return notices.failure('Looks like some or all of the recipient email addresses had an issue');
  }
  return notifyFailure(failure, _getErrorMessage(failure), retry);
}

export function _getErrorMessage(failure: unknown) {
  if (errorStatus(failure) === 404) return 'You can’t send a message unless you are a member of this project';
  // Strings are thrown for the member to read, such as the one about missing members. Other errors
  // get a general text.
  return typeof failure === 'string' ? failure : 'Failed sending message';
}

export async function _isSentWithSessionLink({html}: Pick<SendRecord, 'html'>) {
  const sessions = await UserController.getSessionConfigs();
  if (!Array.isArray(sessions) || !html) return false;
  // An empty `sessionUrl` has to be skipped, because every text includes the empty string.
  return sessions.some(({sessionUrl}) => sessionUrl && html.includes(sessionUrl));
}
