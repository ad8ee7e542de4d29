import {DeviceInfoController} from '@/core/DeviceInfoController';
import {Log} from '@/core/Log';
import {UserService} from '@/core/UserService';
import {BaseController} from '@/model/controllers/BaseController';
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

/** Where the app meets push messages: this device's token, the member's permission and the server's switches. */
export class PushNotificationsController extends BaseController {
  static readonly instance = new PushNotificationsController();

  private stopListening?: () => void;

  constructor() {
    super();
    void InAppNotificationController2.instance.init();
  }

  addListeners() {
    this.stopListening ??= notifications.onPushToken(token => onDeviceTokenChange(token, true));
  }

  removeListeners() {
    this.stopListening?.();
    this.stopListening = undefined;
  }

  onStart() {
    PushNotificationsController.deviceIsAlive().catch(error => Log.log('deviceIsAlive', error));
  }

  initDeviceToken = initDeviceToken;
  onDeviceTokenChange = onDeviceTokenChange;
  setUserDeviceToken = setUserDeviceToken;
  deleteDeviceToken = deleteDeviceToken;
  getUserDeviceTokenFromLocalStorage = storedDeviceToken;

  static async deviceIsAlive() {
    const app_version = DeviceInfoController.getVersionWrapper() || undefined;
    return UserService.deviceIsAlive({device_token: await storedDeviceToken(), app_version});
  }

  static async registerAndroidChannels() {
    for (const channel of CHANNELS) await notifications.createChannel(channel);
  }

  static checkNativePermissions = checkNativePermissions;
  static requestPermissions = requestPermissions;
  static enablePushAfterLogin = enablePushAfterLogin;

  static isPushNotificationsEnabledInServer = isPushNotificationsEnabledInServer;
  static isPushNotificationsFullyEnabled = isPushNotificationsFullyEnabled;
  static enablePushNotificationsInServer = enablePushNotificationsInServer;
  static enablePushNotifications = enablePushNotifications;
  static disablePushNotifications = disablePushNotifications;

  static getMobilePushNotificationState = getMobilePushNotificationState;
  static toggleMobilePushNotificationInServer = toggleMobilePushNotificationInServer;

  /** Android counts by itself. */
  static setAppBadgeValue(count: number) {
    if (IS_IPHONE) void notifications.setBadge(count);
  }

  static resetAppBadgeValue() {
    PushNotificationsController.setAppBadgeValue(0);
  }
}
