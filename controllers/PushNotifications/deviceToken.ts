import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {AsyncUtils} from '@/core/AsyncUtils';
import {AuthController} from '@/core/AuthController';
import {IntercomController} from '@/core/IntercomController';
import {QNAppsflyerController} from '@/core/QNAppsflyerController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserService} from '@/core/UserService';
import {UserController} from '@/model/controllers/UserController';
import {IS_ANDROID} from '@/platform/device';
import {notifications} from '@/platform/notifications';

const TOKEN_KEY = '@DeviceToken:key';

/** The token with which the push service reaches this device. Rejects if there is none yet. */
export async function storedDeviceToken() {
  return (await AsyncUtils.getByKey(TOKEN_KEY, null)) ?? Promise.reject('no token');
}

export const storeDeviceToken = (token: string) => AsyncUtils.setByKey(TOKEN_KEY, token);
export const removeStoredDeviceToken = () => AsyncUtils.removeByKey(TOKEN_KEY);

/** Saves the token before it is sent to the server. If the request fails, the next start of the app sends it again. */
export async function setUserDeviceToken(token: string) {
  await storeDeviceToken(token);
  // Anyone who has a browser's token can read the member's push messages with it.
  if (!token.startsWith('browser-')) {
    IntercomController.instance.sendTokenToIntercom(token);
    QNAppsflyerController.addPushDeviceToken(token);
  }
  await UserController.setUserDeviceToken(token);
  await AppEventBus.asyncEmit(EVENT.PUSH._REGISTERED_DEVICE_TOKEN);
}

export async function onDeviceTokenChange(token: string, isForced: boolean) {
  const known = await storedDeviceToken().catch(() => null);
  if (known && known !== token) await tryAndLog('Device token delete', deleteDeviceToken);
  if (known !== token || isForced) await setUserDeviceToken(token);
}

/** Another member may log in on this device. Rejects if the server may still send messages to it. */
export async function deleteDeviceToken() {
  const device_token = await storedDeviceToken().catch(() => null);
  if (!device_token) return;
  const device_type = IS_ANDROID ? 'android' : 'ios';
  await UserService.sendDeviceTokenRemoval(await AuthController.getUserId(), device_token, {device_token, device_type});
}

/** Sends the current token to the server again, because the server may have lost or changed it. */
export async function initDeviceToken() {
  if ((await notifications.permission()) !== 'granted') return;
  await tryAndLog('initDeviceToken', async () => onDeviceTokenChange(await notifications.pushToken(), true));
}
