/*
 * Shows, updates and cancels the progress notifications of uploads on Android, and keeps their ids
 * both in memory and in storage. Displaying adds an id and hiding removes it, each through
 * `rememberIds`, which changes the list in memory before it writes. `removeStaleNotifications`
 * reads the list that an earlier run left and hides its entries. Notifications use the channel
 * from `createUploadChannel`, and until that has finished they fall back on the constant id.
 */
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {Colors} from '@/constants/Colors';
import {AsyncUtils} from '@/core/AsyncUtils';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import type {InAppNotificationProps} from '@/navigation/InAppNotificationProps';
import {notifications} from '@/platform/notifications';
import type {SystemNotification} from '@/platform/notifications/types';

const STORAGE_KEY = 'local.notification.ids';
const SMALL_ICON = 'ic_white_icon';

let uploadChannelId: string | null = null;
/** Notifications that are shown. Their ids are stored: if the app is stopped, the next start removes what is left. */
let localNotificationIDs: string[] = [];

export async function createUploadChannel() {
  uploadChannelId = await notifications.createChannel({
    id: NOTIFICATION.CHANNELS._UPLOAD_TASK_NEW,
    name: 'uploads',
    smallIcon: SMALL_ICON,
    visibility: 'public',
    sound: 'no_sound',
  });
}

/** Removes the notifications of an earlier run. Notifications of uploads that begin in the meantime stay. */
export async function removeStaleNotifications() {
  const stale = await AsyncUtils.getComplexObject<string[]>(STORAGE_KEY, []);
  // Merges the lists, since an upload may have added its id during the read. With "a" stored and
  // "b" in memory the list becomes "a", "b", and once "a" is hidden, "b" is left.
  localNotificationIDs = [...new Set([...stale, ...localNotificationIDs])];
  await Promise.all(stale.map(hideOngoingNotificationAndroid));
}

/**
 * The default channel is read at each call, so one that is created later is picked up.
 */
export const generateAndroidUploadNotification = (id: string, channelId = uploadChannelId): SystemNotification => ({
  id,
  channelId: channelId ?? NOTIFICATION.CHANNELS._UPLOAD_TASK_NEW,
  smallIcon: SMALL_ICON,
  visibility: 'public',
  color: Colors.BLUE._NAVY,
  isForegroundService: true,
  isColorized: false,
  isAlertingOnce: true,
});

export async function showOngoingNotificationAndroid(props: InAppNotificationProps): Promise<SystemNotification> {
  const {uuid = '', title, body, data, progress = 0} = props;
  const notification: SystemNotification = {
    ...generateAndroidUploadNotification(uuid),
    title,
    body,
    data,
    isOngoing: true,
    progress: {max: 100, current: progress},
  };
  Log.log(`displaying notification with id ${uuid} ${progress}`);
  await notifications.display(notification);
  // Displaying the same id again, for example at 40 after 30, updates the progress without another
  // write to the storage.
  if (!localNotificationIDs.includes(uuid)) await rememberIds([...localNotificationIDs, uuid]);
  return notification;
}

export async function hideOngoingNotificationAndroid(id: string) {
  Log.log(`removing notification with id ${id}`);
  await wait(200);
  try {
    await notifications.cancel(id);
    Log.log(`canceled notification with id ${id}`);
  } catch (error) {
    Log.log(`failed to cancel notification with id ${id}`, error);
  }
  // Filters the list as it is after the waits, so hides that run side by side don't bring back
  // each other's ids. The id is dropped even if cancelling failed.
  await rememberIds(localNotificationIDs.filter(other => other !== id));
}

/** Only logs an error of the storage: a successful upload must not fail because the storage is full. */
async function rememberIds(ids: string[]) {
  localNotificationIDs = ids;
  await tryAndLog('Remembering the upload notifications', () => AsyncUtils.setComplexObject(STORAGE_KEY, ids));
}
