import {cancelAllPendingUploads} from '@/controllers/Photos/runningUploads';
import {sessionCaches} from '@/core/sessionCaches';
import {seenQueue} from '@/model/controllers/workspace/seenQueue';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {rootStore} from '@/stores/rootStore';

/** Deletes the member's data from memory, so that the next member can't see it or send it under their own name. */
export async function clearMemberState() {
  hideInAppNotification(); // its retry button would send this member's data
  cancelAllPendingUploads();
  await rootStore.logout();
  NonRealmModelRegistry.instance.clearAll();
  seenQueue.resetLocalCache();
  sessionCaches.emptyAll();
}
