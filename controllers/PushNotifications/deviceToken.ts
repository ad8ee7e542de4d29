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

/** The name under which the push service reaches this device. Rejects when it has none yet. */
export async function storedDeviceToken() {
  return (await AsyncUtils.getByKey(TOKEN_KEY, null)) ?? Promise.reject('no token');
}

export const storeDeviceToken = (token: string) => AsyncUtils.setByKey(TOKEN_KEY, token);
export const removeStoredDeviceToken = () => AsyncUtils.removeByKey(TOKEN_KEY);

/** Stored first, whatever the server answers: the next start sends it again. */
export async function setUserDeviceToken(token: string) {
  await storeDeviceToken(token);
  IntercomController.instance.sendTokenToIntercom(token);
  QNAppsflyerController.addPushDeviceToken(token);
  await UserController.setUserDeviceToken(token);
  await AppEventBus.asyncEmit(EVENT.PUSH._REGISTERED_DEVICE_TOKEN);
}

export async function onDeviceTokenChange(token: string, isForced: boolean) {
  const known = await storedDeviceToken().catch(() => null);
  if (known && known !== token) await tryAndLog('Device token delete', deleteDeviceToken);
  if (known !== token || isForced) await setUserDeviceToken(token);
}

/** The server must not send this device another member's messages. Rejects when it may go on doing so. */
export async function deleteDeviceToken() {
  const device_token = await storedDeviceToken().catch(() => null);
  if (!device_token) return;
  const device_type = IS_ANDROID ? 'android' : 'ios';
  await UserService.sendDeviceTokenRemoval(await AuthController.getUserId(), device_token, {device_token, device_type});
}

/** Tells the server the current token again: it may have lost or changed it. */
export async function initDeviceToken() {
  if ((await notifications.permission()) !== 'granted') return;
  await tryAndLog('initDeviceToken', async () => onDeviceTokenChange(await notifications.pushToken(), true));
}
