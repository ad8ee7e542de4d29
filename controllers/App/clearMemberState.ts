import {cancelAllPendingUploads} from '@/controllers/Photos/runningUploads';
import {sessionCaches} from '@/core/sessionCaches';
import {seenQueue} from '@/model/controllers/workspace/seenQueue';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {rootStore} from '@/stores/rootStore';

/** Nothing of the member who leaves may show to the next one, or be sent in their name. */
export async function clearMemberState() {
  hideInAppNotification(); // its RETRY belongs to this member
  cancelAllPendingUploads();
  await rootStore.logout();
  NonRealmModelRegistry.instance.clearAll();
  seenQueue.resetLocalCache();
  sessionCaches.emptyAll();
}
