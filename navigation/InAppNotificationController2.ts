/*
 * Carries an upload through one system notification, from its first percentage to its result.
 * `uploadNotification` builds the message, the caller shows it, and each later progress value
 * changes its texts and displays it again under the same id. At 100, or after an error,
 * `finishUpload` turns it into a notification that can be cleared. The other methods pass messages
 * on to bars and events and keep no reference to them.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {Uuid} from '@/core/Uuid';
import {withInstance} from '@/core/withInstance';
import {InAppNotification} from '@/navigation/InAppNotification';
import {hideMessageBars} from '@/navigation/messageBarHides';
import {
  createUploadChannel,
  generateAndroidUploadNotification,
  removeStaleNotifications,
} from '@/navigation/ongoingNotification';
import {PublicRoutes} from '@/navigation/RouteNames';
import {showMessageBar} from '@/navigation/showMessageBar';
import {showPendingSnackbar} from '@/navigation/snackbar';
import {IS_ANDROID} from '@/platform/device';
import {notifications} from '@/platform/notifications';
import type {SystemNotification} from '@/platform/notifications/types';

let isCheatOverlayShown = false;

function markUploadNotificationAsComplete(notification?: InAppNotification) {
  const progress = {max: 100, current: 100};
  return finishUpload('complete', notification, {title: 'Success! Upload is complete', progress});
}

/** Shows the result of an upload in place of its progress, until the member taps or clears the notification. */
async function finishUpload(
  end: string,
  notification: InAppNotification | undefined,
  changes: Partial<SystemNotification>,
) {
  const uuid = notification?.getUUID();
  // Without a shown ongoing notification there is nothing to replace, so the argument is returned
  // as it came.
  if (!IS_ANDROID || !notification?.isOngoing() || !uuid) return notification;

  // Awaits what the last display has produced, so that the result builds on it. If there is none,
  // a new one is generated for the same uuid.
  const shown = (await notification.getAndroidLocalNotification()) ?? generateAndroidUploadNotification(uuid);
  Log.log(`show upload notification as ${end} ${uuid}`);
  // `changes` is spread last and wins over the shown values. The body is emptied because it still
  // holds a percentage such as 99%.
  await notifications.display({...shown, body: '', isOngoing: false, isAutoCancel: true, ...changes});
  return notification;
}

/** Messages that belong to no single screen: the progress of uploads, and snackbars that wait for an active app. */
export const InAppNotificationController2 = withInstance({
  async init() {
    if (!IS_ANDROID) return;
    // Not awaited, so a failed cleanup is only logged and doesn't delay the channel. A failure to
    // create the channel does reject `init`.
    removeStaleNotifications().catch(error => Log.error('Old upload notifications were not removed', error));
    await createUploadChannel();
  },

  onAppStateActive() {
    if (IS_ANDROID) showPendingSnackbar();
  },

  markUploadNotificationAsComplete,

  uploadNotificationError: (notification?: InAppNotification) =>
    finishUpload('failed', notification, {title: 'Upload failed', progress: null}),

  /** Not shown yet: the caller calls `show()`. */
  uploadNotification(title?: string, progress?: unknown) {
    const notification = new InAppNotification().ongoing().channelIdAndroid(NOTIFICATION.CHANNELS._UPLOAD_TASK_NEW);
    // The type check lets 0 through, which a truthiness check would drop. The first value is shown
    // unrounded.
    return title && typeof progress === 'number' ? describe(notification, title, progress, progress) : notification;
  },

  async updateUploadNotificationProgress(notification: InAppNotification, title: string, progress: number) {
    // Only exactly 100 completes the upload. 99.6 goes on to the next line and is shown as 99%.
    if (progress === 100) return markUploadNotificationAsComplete(notification);
    return describe(notification, title, progress, Math.floor(progress)).update();
  },

  showThickBarMessageIOS(params: object) {
    // Created here and returned, so the caller can refer to this bar later. It is spread last and
    // replaces a `uuid` in `params`.
    const uuid = Uuid.generateJobId();
    showMessageBar(PublicRoutes.MessageBar, true, {...params, uuid});
    return uuid;
  },

  showStatusBarMessageIOS(data: object) {
    // Here the id travels inside `data`. `replaceStatusBarText` takes such an id to name the
    // message it changes.
    const uuid = Uuid.generateJobId();
    showMessageBar(PublicRoutes.StatusBarNotification, false, {data: {...data, uuid}});
    return uuid;
  },

  /** At most once while the app runs. */
  showCheatOverlay() {
    if (isCheatOverlayShown) return;
    // Set before the overlay is requested and never reset, so a failed attempt isn't repeated
    // either.
    isCheatOverlayShown = true;
    showMessageBar(PublicRoutes.CheatOnboardingOverlay, false, {statusBar: DESIGN.STATUS_BAR._LIGHT});
  },

  hideThickBarIOS: () => hideMessageBars(EVENT.MESSAGE_BAR._HIDE),
  hideStatusBarIOS: () => hideMessageBars(EVENT.IN_APP_NOTIFICATION._STATUS_BAR),
  hideNavBar: () => hideMessageBars(EVENT.NAVIGATION_BAR_MESSAGE._HIDE),

  replaceStatusBarText(uuid: string, text: string) {
    void AppEventBus.asyncEmit(EVENT.STATUS_BAR._REPLACE_TEXT, {uuid, text});
  },
});

/**
 * For 99.6 shown as 99, the body is "99%", the text is "Uploading image | 99%", and the progress
 * stays 99.6.
 */
function describe(notification: InAppNotification, title: string, progress: number, shownProgress: number) {
  const body = `${shownProgress}%`;
  return notification.title(title).body(body).text(`${title} | ${body}`).progressAndroid(progress);
}
