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
  const {made} = rootStore;
  made.flowStore?.clear();
  made.notificationsStore?.clear();
  if (made.settingsStore) reset(made.settingsStore, {keep: ['appsFlyerDeviceId']});
  if (made.deepLinkingStore) reset(made.deepLinkingStore, {keep: ['deepLinkData']});
  const {inquiryStore, reusableSmartFileTemplatesStore, invoicePaymentsScheduleStore, smartFileBuilderStore} = made;
  for (const store of [
    inquiryStore,
    reusableSmartFileTemplatesStore,
    invoicePaymentsScheduleStore,
    smartFileBuilderStore,
  ]) {
    if (store) reset(store);
  }
}
