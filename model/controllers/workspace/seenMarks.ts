/*
 * Reports feed items as seen and stores the records that the server returns. Single items wait in
 * `seenQueue` until no new one has come for a while, and lists go out at once. Both ways skip what
 * `isNews` rejects and end in `send`.
 */
import {Log} from '@/core/Log';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {NonRealmFeedItemManager} from '@/model/entities/NonRealmFeedItemManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {rootStore} from '@/stores/rootStore';
import {seenQueue} from './seenQueue';

/**
 * Each queued item restarts the wait: items at 0 and 5 seconds go out together at 13 seconds.
 */
const QUIET_TIME_IN_MS = 8000;

type Item = Pick<NonRealmFeedItem, 'id' | 'seenAt' | 'senderId'>;

const isNews = ({seenAt, senderId}: Item) => !seenAt && senderId !== rootStore.userStore.id;

async function send(workspaceId: string, ids: string[]) {
  const response = await WorkspaceService.markFeedItemsAsSeen(workspaceId, ids);
  NonRealmFeedItemManager.instance.createOrUpdateEntitiesNew(response);
}

/** The server gets one request for each project, eight seconds after the last item. */
export function markSingleFeedItemAsSeen(workspaceId: string, item: Item) {
  const {pendingSeenFeedItems} = seenQueue;
  const queue = pendingSeenFeedItems.get(workspaceId) ?? [];
  // Returns before the timer is touched, so a repeated item can't postpone the request.
  if (!isNews(item) || queue.includes(item.id)) return;
  Log.log(`markSingleFeedItemAsSeen ${item.id}`);
  pendingSeenFeedItems.set(workspaceId, [...queue, item.id]);

  clearTimeout(seenQueue.pendingSeenFeedItemsCallback);
  seenQueue.pendingSeenFeedItemsCallback = setTimeout(_markPendingFeedItemsAsSeen, QUIET_TIME_IN_MS);
}

function _markPendingFeedItemsAsSeen() {
  Log.log('_markPendingFeedItemsAsSeen start');
  for (const [workspaceId, ids] of seenQueue.pendingSeenFeedItems) {
    send(workspaceId, ids).then(
      () => Log.log(`_markPendingFeedItemsAsSeen Success: ${workspaceId}`),
      error => Log.log('_markPendingFeedItemsAsSeen Error: ', error),
    );
  }
  // Runs before the responses arrive. The requests already hold their own arrays of ids, and items
  // seen from now on start a new queue.
  seenQueue.pendingSeenFeedItems.clear();
}

/** Marks the items as seen at once, without the queue. */
export async function markFeedItemsAsSeen(workspace: {id: string}, items: readonly Item[]) {
  Log.log('markFeedItemsAsSeen start');
  const ids = items.filter(isNews).map(({id}) => id);
  Log.debug(ids);
  // A failure is only logged, so callers needn't handle it.
  try {
    await send(workspace.id, ids);
  } catch (error) {
    Log.log('markFeedItemsAsSeen Error: ', error);
  }
}
