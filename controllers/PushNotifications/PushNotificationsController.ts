import {DeviceInfoController} from '@/core/DeviceInfoController';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {UserService} from '@/core/UserService';
import {withInstance} from '@/core/withInstance';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import {IS_IPHONE} from '@/platform/device';
import {notifications} from '@/platform/notifications';
import type {PushMessage} from '@/platform/notifications/types';
import {
  deleteDeviceToken,
  initDeviceToken,
  onDeviceTokenChange,
  removeStoredDeviceToken,
  setUserDeviceToken,
  storeDeviceToken,
  storedDeviceToken,
} from './deviceToken';
import {getMobilePushNotificationState, toggleMobilePushNotificationInServer} from './mobileNotifications';
import {ignorePushesForWorkspace, isCanHandlePush, resetLocalCache} from './ownChanges';
import {checkNativePermissions, enablePushAfterLogin, requestPermissions} from './pushPermission';
import {
  disablePushNotifications,
  enablePushNotifications,
  enablePushNotificationsInServer,
  hasDeviceToken,
  isPushNotificationsEnabledInServer,
  isPushNotificationsFullyEnabled,
} from './pushSettings';

const CHANNELS = [
  {id: 'qndefault', name: 'Other notifications', sound: 'poppy_chime'},
  {id: 'qnpayment', name: 'Payment updates', sound: 'cash_register'},
  {id: 'qncalendar', name: 'Calendar updates', sound: 'scheduler'},
];

let stops: (() => void)[] = [];
let openedId: string | undefined;

/** Imported only when a message arrives: it needs most of the app's code, and most starts don't need it. */
const dispatch = (message: PushMessage, isTapped: boolean, source: string) =>
  tryAndLog('A push message', async () => {
    const {dispatchPush} = await import('./dispatchPush');
    await dispatchPush(message, isTapped, source);
  });

/** If a tap on a message has started the app, some phones report that tap twice. */
function open(message: PushMessage, source: string) {
  if (message.id === openedId) return;
  openedId = message.id;
  void dispatch(message, true, source);
}

async function deviceIsAlive() {
  const app_version = DeviceInfoController.getVersionWrapper() || undefined;
  return UserService.deviceIsAlive({device_token: await storedDeviceToken(), app_version});
}

/** Android calculates the number on the app's icon itself. */
function setAppBadgeValue(count: number) {
  if (IS_IPHONE) void notifications.setBadge(count);
}

export const PushNotificationsController = withInstance({
  addListeners() {
    void InAppNotificationController2.init();
    if (stops.length) return;
    stops = [
      notifications.onPushToken(token => onDeviceTokenChange(token, true)),
      notifications.onMessage(message => void dispatch(message, false, 'onMessage')),
      notifications.onOpened(message => open(message, '_onPushNotificationOpened')),
    ];
  },

  removeListeners() {
    for (const stop of stops) stop();
    stops = [];
  },

  onStart() {
    deviceIsAlive().catch(error => Log.log('deviceIsAlive', error));
  },

  /** Must run after the tabs have opened: a screen that opens earlier disappears together with the splash screen. */
  async openInitialNotification() {
    const message = await notifications.openedAtStart();
    if (message) open(message, 'getInitialNotification');
  },

  ignorePushesForWorkspace,
  isCanHandlePush,
  resetLocalCache,

  initDeviceToken,
  onDeviceTokenChange,
  setUserDeviceToken,
  deleteDeviceToken,
  getUserDeviceTokenFromLocalStorage: storedDeviceToken,
  setUserDeviceTokenInLocalStorage: storeDeviceToken,
  _removeDeviceTokenFromLocalStorage: removeStoredDeviceToken,
  hasDeviceToken,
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

  /** An iPhone gets no push messages until the app asks for a new token. An Android phone stays registered. */
  async removeAllPermissions() {
    if (IS_IPHONE) await notifications.unregister();
  },

  setAppBadgeValue,
  resetAppBadgeValue: () => setAppBadgeValue(0),
});
