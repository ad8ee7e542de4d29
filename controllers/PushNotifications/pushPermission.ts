/*
 * Finds out whether push messages are allowed and asks for the permission, with analytics for the
 * answers. After a login, the current permission decides the path: if it is granted, the device
 * token is fetched and passed on in the background. Otherwise the app's own alert can come first,
 * and the system's request follows only if the member agrees. Failed permission calls count as
 * "not granted", so callers get a plain boolean.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {IS_ANDROID} from '@/platform/device';
import {showAlert} from '@/platform/dialogs';
import {notifications} from '@/platform/notifications';
import {onDeviceTokenChange} from './deviceToken';

const os = IS_ANDROID ? 'android' : 'ios';

export const checkNativePermissions = async () => (await notifications.permission().catch(() => null)) === 'granted';

export async function requestPermissions() {
  // A rejected request becomes null here, so it is tracked like a refusal, with `enabled: false`
  // and the skip event.
  const enabled = (await notifications.requestPermission().catch(() => null)) === 'granted';
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'native_push_permission_requested', {
    enabled,
    os,
  });
  if (!enabled) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'native_skip_enable_notification', {
      os,
    });
  }
  return enabled;
}

/** Explains what push messages are for, before the system asks for the permission. */
function askMember() {
  const track = (enabled: 'Yes' | 'No') =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'notification fake permission', {
      source: 'login',
      enabled,
    });

  // Only the two buttons settle this promise, so the login waits until one of them is pressed.
  return new Promise<boolean>(resolve => {
    const answer = (isWanted: boolean) => {
      track(isWanted ? 'Yes' : 'No');
      resolve(isWanted);
    };
    showAlert(
      'Instant Notifications',
      '\nWant to get notified when new clients inquire, you get paid or your client messages you?',
      [
        {text: 'No thanks', onPress: () => answer(false)},
        {text: 'Notify me 🎈', onPress: () => answer(true)},
      ],
    );
  });
}

/** Calls `next` in any case, so that the login continues even after an error. */
export async function enablePushAfterLogin(isAskedFirst: boolean, next: () => void) {
  await tryAndLog('enablePushAfterLogin', async () => {
    if (await checkNativePermissions()) {
      // Not awaited, because the push service may not respond, and the login must continue.
      void tryAndLog('The push token', async () => onDeviceTokenChange(await notifications.pushToken(), true));
    } else if (!isAskedFirst || (await askMember())) {
      // Without `isAskedFirst` the system's request comes at once. After "No thanks" it isn't made
      // at all.
      await requestPermissions();
    }
  });
  next();
}
