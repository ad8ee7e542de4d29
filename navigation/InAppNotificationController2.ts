import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {Uuid} from '@/core/Uuid';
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

/** The messages that outlive the screen which sent them: uploads, and what waits for the app to come back. */
export class InAppNotificationController2 {
  private static _instance?: InAppNotificationController2;
  static SHOWING_CHEAT_OVERLAY = false;

  static get instance() {
    InAppNotificationController2._instance ??= new InAppNotificationController2();
    return InAppNotificationController2._instance;
  }

  async init() {
    if (!IS_ANDROID) return;
    removeStaleNotifications().catch(error => Log.error('Old upload notifications were not removed', error));
    await createUploadChannel();
  }

  onAppStateActive() {
    if (IS_ANDROID) showPendingSnackbar();
  }

  markUploadNotificationAsComplete(notification?: InAppNotification) {
    const progress = {max: 100, current: 100};
    return this.finishUpload('complete', notification, {title: 'Success! Upload is complete', progress});
  }

  uploadNotificationError(notification?: InAppNotification) {
    return this.finishUpload('failed', notification, {title: 'Upload failed', progress: null});
  }

  /** Stays on the screen until the member taps or clears it. */
  private async finishUpload(
    end: string,
    notification: InAppNotification | undefined,
    changes: Partial<SystemNotification>,
  ) {
    const uuid = notification?.getUUID();
    if (!IS_ANDROID || !notification?.isOngoing() || !uuid) return notification;

    const shown = (await notification.getAndroidLocalNotification()) ?? generateAndroidUploadNotification(uuid);
    Log.log(`show upload notification as ${end} ${uuid}`);
    await notifications.display({...shown, body: '', isOngoing: false, isAutoCancel: true, ...changes});
    return notification;
  }

  /** Not shown yet: the caller calls `show()`. */
  static uploadNotification(title?: string, progress?: unknown) {
    const notification = new InAppNotification().ongoing().channelIdAndroid(NOTIFICATION.CHANNELS._UPLOAD_TASK_NEW);
    return title && typeof progress === 'number' ? describe(notification, title, progress, progress) : notification;
  }

  static async updateUploadNotificationProgress(notification: InAppNotification, title: string, progress: number) {
    if (progress === 100) {
      return InAppNotificationController2.instance.markUploadNotificationAsComplete(notification);
    }
    return describe(notification, title, progress, Math.floor(progress)).update();
  }

  static showThickBarMessageIOS(params: object) {
    const uuid = Uuid.generateJobId();
    showMessageBar(PublicRoutes.MessageBar, true, {...params, uuid});
    return uuid;
  }

  static showStatusBarMessageIOS(data: object) {
    const uuid = Uuid.generateJobId();
    showMessageBar(PublicRoutes.StatusBarNotification, false, {data: {...data, uuid}});
    return uuid;
  }

  /** At most once while the app runs. */
  static showCheatOverlay() {
    if (InAppNotificationController2.SHOWING_CHEAT_OVERLAY) return;
    InAppNotificationController2.SHOWING_CHEAT_OVERLAY = true;
    showMessageBar(PublicRoutes.CheatOnboardingOverlay, false, {statusBar: DESIGN.STATUS_BAR._LIGHT});
  }

  static hideThickBarIOS() {
    hideMessageBars(EVENT.MESSAGE_BAR._HIDE);
  }

  static hideStatusBarIOS() {
    hideMessageBars(EVENT.IN_APP_NOTIFICATION._STATUS_BAR);
  }

  static hideNavBar() {
    hideMessageBars(EVENT.NAVIGATION_BAR_MESSAGE._HIDE);
  }

  static replaceStatusBarText(uuid: string, text: string) {
    void AppEventBus.asyncEmit(EVENT.STATUS_BAR._REPLACE_TEXT, {uuid, text});
  }
}

function describe(notification: InAppNotification, title: string, progress: number, shownProgress: number) {
  const body = `${shownProgress}%`;
  return notification.title(title).body(body).text(`${title} | ${body}`).progressAndroid(progress);
}
