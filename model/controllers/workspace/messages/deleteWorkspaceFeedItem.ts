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

/** It may be, although the answer said nothing of it. */
async function isGone(workspaceId: string, feedItemId: string) {
  const project = await getWorkspaceFeed(workspaceId).catch(() => undefined);
  return !!project && !project.feed?.items?.some(({id}) => id === feedItemId);
}

/** Nothing else loads the feed anew when the letter that takes its place fails. */
function forget(workspaceId: string, feedItemId: string) {
  const feed = NonRealmWorkspaceManager.instance.getById(workspaceId)?.feed;
  if (feed) feed.items = feed.items?.filter(({id}) => id !== feedItemId);
  const flowId = NonRealmFeedItemManager.instance.getById(feedItemId)?.flowId;
  if (flowId) forgetSchedule(flowId);
}

/**
 * Takes back an e-mail that would go out later. Quietly, when it is only given another time.
 * False: it still goes out, so it must not be sent anew.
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
        refreshQuietly(); // it may have gone out meanwhile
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
