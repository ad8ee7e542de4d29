import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {wait} from '@/core/wait';
import {NonRealmFeedItemManager} from '@/model/entities/NonRealmFeedItemManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {deleteFeedItemService} from '@/model/services/WorkspaceService';
import {notices} from '@/navigation/notices';
import {forgetSchedule} from '../../flow/forgetSchedule';
import {getWorkspaceFeed} from '../fetching';
import {refreshQuietly} from '../focus';

const REFRESH_TIME_IN_MS = 1000;

type Removal = {workspaceId: string; feedItemId: string; isLoudDelete?: boolean};

/** The server may have deleted it although the response was lost. */
async function isGone(workspaceId: string, feedItemId: string) {
  const project = await getWorkspaceFeed(workspaceId).catch(() => undefined);
  return !!project && !project.feed?.items?.some(({id}) => id === feedItemId);
}

/** If the email that replaces it fails, nothing else would reload the feed. */
function forget(workspaceId: string, feedItemId: string) {
  const feed = NonRealmWorkspaceManager.instance.getById(workspaceId)?.feed;
  if (feed) feed.items = feed.items?.filter(({id}) => id !== feedItemId);
  const flowId = NonRealmFeedItemManager.instance.getById(feedItemId)?.flowId;
  if (flowId) forgetSchedule(flowId);
}

/**
 * Deletes a scheduled email. Without `isLoudDelete`, shows no notices, because the member only changes the time of the
 * email. Resolves with false if the email will still be sent. It must not be sent again then.
 */
export async function deleteWorkspaceFeedItem({workspaceId, feedItemId, isLoudDelete}: Removal) {
  if (isLoudDelete) notices.ongoing('Deleting scheduled email');
  try {
    await deleteFeedItemService(workspaceId, feedItemId);
  } catch (error) {
    Log.log('failed removing scheduled send', error);
    if (!(await isGone(workspaceId, feedItemId))) {
      if (isLoudDelete) {
        notices.error('Failed removing scheduled send of email');
        refreshQuietly(); // it may have been sent in the meantime
      }
      return false;
    }
  }
  if (!isLoudDelete) {
    forget(workspaceId, feedItemId);
    return true;
  }
  await AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
  await wait(REFRESH_TIME_IN_MS);
  notices.success('Scheduled send of email was removed');
  return true;
}
