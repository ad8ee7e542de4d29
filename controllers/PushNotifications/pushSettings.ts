import {UserService} from '@/core/UserService';
import {openSystemSettings} from '@/platform/permissions';
import {initDeviceToken, storedDeviceToken} from './deviceToken';
import {checkNativePermissions, requestPermissions} from './pushPermission';

/** A phone that has just been allowed messages has no token yet. */
async function deviceToken() {
  if (!(await storedDeviceToken().catch(() => null))) await initDeviceToken();
  return storedDeviceToken();
}

export const hasDeviceToken = () =>
  deviceToken().then(
    () => true,
    () => false,
  );

/** The member may have switched this device off at the server, whatever the system allows. */
export async function isPushNotificationsEnabledInServer() {
  try {
    const {is_disable_push_notifications} = await UserService.getDeviceSettings(await deviceToken());
    return is_disable_push_notifications !== true;
  } catch {
    return false;
  }
}

export const isPushNotificationsFullyEnabled = async () =>
  (await checkNativePermissions()) && (await isPushNotificationsEnabledInServer());

export async function enablePushNotificationsInServer() {
  const response = await UserService.togglePushNotifications(await deviceToken(), false);
  return !response.is_disable_push_notifications;
}

/** Without the system's permission the member is led to its settings. */
export async function enablePushNotifications() {
  try {
    const isAllowed = (await checkNativePermissions()) || (await requestPermissions());
    if (!isAllowed) await openSystemSettings();
    const isEnabled = await enablePushNotificationsInServer();
    return isEnabled || !isAllowed;
  } catch {
    return false;
  }
}

export async function disablePushNotifications() {
  if (!(await isPushNotificationsEnabledInServer())) return true;
  const response = await UserService.togglePushNotifications(await deviceToken(), true);
  return response.is_disable_push_notifications === true;
}
