import {DeviceInfoController} from '@/core/DeviceInfoController';
import {Log} from '@/core/Log';
import {UserService} from '@/core/UserService';
import {withInstance} from '@/core/withInstance';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import {IS_IPHONE} from '@/platform/device';
import {notifications} from '@/platform/notifications';
import {
  deleteDeviceToken,
  initDeviceToken,
  onDeviceTokenChange,
  setUserDeviceToken,
  storedDeviceToken,
} from './deviceToken';
import {getMobilePushNotificationState, toggleMobilePushNotificationInServer} from './mobileNotifications';
import {checkNativePermissions, enablePushAfterLogin, requestPermissions} from './pushPermission';
import {
  disablePushNotifications,
  enablePushNotifications,
  enablePushNotificationsInServer,
  isPushNotificationsEnabledInServer,
  isPushNotificationsFullyEnabled,
} from './pushSettings';

const CHANNELS = [
  {id: 'qndefault', name: 'Other notifications', sound: 'poppy_chime'},
  {id: 'qnpayment', name: 'Payment updates', sound: 'cash_register'},
  {id: 'qncalendar', name: 'Calendar updates', sound: 'scheduler'},
];

let stopListening: (() => void) | undefined;

async function deviceIsAlive() {
  const app_version = DeviceInfoController.getVersionWrapper() || undefined;
  return UserService.deviceIsAlive({device_token: await storedDeviceToken(), app_version});
}

/** Android counts by itself. */
function setAppBadgeValue(count: number) {
  if (IS_IPHONE) void notifications.setBadge(count);
}

/** Where the app meets push messages: this device's token, the member's permission and the server's switches. */
export const PushNotificationsController = withInstance({
  addListeners() {
    void InAppNotificationController2.instance.init();
    stopListening ??= notifications.onPushToken(token => onDeviceTokenChange(token, true));
  },

  removeListeners() {
    stopListening?.();
    stopListening = undefined;
  },

  onStart() {
    deviceIsAlive().catch(error => Log.log('deviceIsAlive', error));
  },

  initDeviceToken,
  onDeviceTokenChange,
  setUserDeviceToken,
  deleteDeviceToken,
  getUserDeviceTokenFromLocalStorage: storedDeviceToken,
  deviceIsAlive,

  async registerAndroidChannels() {
    for (const channel of CHANNELS) await notifications.createChannel(channel);
  },

  checkNativePermissions,
  requestPermissions,
  enablePushAfterLogin,

  isPushNotificationsEnabledInServer,
  isPushNotificationsFullyEnabled,
  enablePushNotificationsInServer,
  enablePushNotifications,
  disablePushNotifications,

  getMobilePushNotificationState,
  toggleMobilePushNotificationInServer,

  setAppBadgeValue,
  resetAppBadgeValue: () => setAppBadgeValue(0),
});
