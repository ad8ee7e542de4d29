import {runInAction} from 'mobx';
import {PhotosController} from '@/controllers/Photos/PhotosController';
import {seenQueue} from '@/model/controllers/workspace/seenQueue';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {reset} from '@/stores/reset';
import {rootStore} from '@/stores/rootStore';

/** Nothing of the member who leaves may show to the next one, or be sent in their name. */
export async function forgetMember() {
  hideInAppNotification(); // its RETRY belongs to this member
  PhotosController.cancelAllPendingUploads();
  await rootStore.logout();
  runInAction(forgetWork);
  NonRealmModelRegistry.instance.clearAll();
  seenQueue.resetLocalCache();
}

/** Stores that a logout leaves alone, although the member's work stands in them. */
function forgetWork() {
  rootStore.flowStore.clear();
  rootStore.notificationsStore.clear();
  reset(rootStore.inquiryStore);
  reset(rootStore.reusableSmartFileTemplatesStore);
  reset(rootStore.invoicePaymentsScheduleStore);
  reset(rootStore.smartFileBuilderStore);
  reset(rootStore.settingsStore, {keep: ['appsFlyerDeviceId']});
  reset(rootStore.deepLinkingStore, {keep: ['deepLinkData']});
}
