import {UserService} from '@/core/UserService';
import {openSystemSettings} from '@/platform/permissions';
import {initDeviceToken, storedDeviceToken} from './deviceToken';
import {checkNativePermissions, requestPermissions} from './pushPermission';

/** Right after the member has given the permission, the device has no token yet. */
async function deviceToken() {
  if (!(await storedDeviceToken().catch(() => null))) await initDeviceToken();
  return storedDeviceToken();
}

export const hasDeviceToken = () =>
  deviceToken().then(
    () => true,
    () => false,
  );

/** The member can switch off push messages for this device on the server, even if the system allows them. */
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

/** If the member doesn't give the permission, the system's settings open. */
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
