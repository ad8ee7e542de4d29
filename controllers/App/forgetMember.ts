import {PhotosController} from '@/controllers/Photos/PhotosController';
import {outgoingMessages} from '@/model/controllers/workspace/messages/outgoingMessages';
import {seenQueue} from '@/model/controllers/workspace/seenQueue';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {rootStore} from '@/stores/rootStore';

/** Nothing of the member who leaves may show to the next one. */
export async function forgetMember() {
  PhotosController.cancelAllPendingUploads();
  await rootStore.logout();
  rootStore.flowStore.clear();
  rootStore.notificationsStore.clear();
  NonRealmModelRegistry.instance.clearAll();
  outgoingMessages.clear();
  seenQueue.resetLocalCache();
}
