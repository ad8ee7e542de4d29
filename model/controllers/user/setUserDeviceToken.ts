/*
 * Sends this device's push token to the server under the connected user's id, along with the
 * platform, the push service, the bundle id and the version. Without a connected user it rejects
 * before any request is made.
 */
import {DeviceInfoController} from '@/core/DeviceInfoController';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {UserService} from '@/core/UserService';
import {IS_ANDROID} from '@/platform/device';
import {UserStoreAccessors} from '../UserStoreAccessors';

/** Registers this device, so that it gets the member's push messages. */
export async function setUserDeviceToken(deviceToken: string) {
  const userId = UserStoreAccessors.getConnectedUserId();
  if (!userId) throw 'no user';

  // An empty version becomes undefined. That is logged, but the token is sent all the same.
  const app_version = DeviceInfoController.getVersionWrapper() || undefined;
  if (!app_version) Log.error('sendDeviceToken error: failed to read device version');
  return UserService.sendDeviceToken(userId, {
    device_token: deviceToken,
    device_type: IS_ANDROID ? 'android' : 'ios',
    push_platform: IS_ANDROID ? 'GCM' : Globals.IS_DEBUG ? 'APNS_SANDBOX' : 'APNS',
    application_name: DeviceInfoController.getBundleIdWrapper(),
    app_version,
  });
}
