import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import {tray} from '@/platform/notifications/index.node';
import {startForTests} from '@/service/testing';
import {rootStore} from '@/stores/rootStore';
import {PushNotificationsController} from './PushNotificationsController';

const {instance} = PushNotificationsController;
let service: Awaited<ReturnType<typeof startForTests>>;

const deviceCalls = async () =>
  (await service.requests())
    .filter(({path}) => path.includes('/devices'))
    .map(({method, path, body}) => `${method} ${(body as {device_token: string}).device_token ?? path}`);

beforeAll(async () => {
  service = await startForTests();
  const {id} = await service.signInApp();
  rootStore.userStore.setUserId(id);
});

afterAll(() => service.close());

test('a device has its token once messages were allowed, though the app was not started anew', async () => {
  expect(await instance.hasDeviceToken()).toBe(false);
  tray.permission = 'granted';
  expect(await instance.hasDeviceToken()).toBe(true);
});

test('the server knows the newest token of a device, and no other', async () => {
  await instance.onDeviceTokenChange('first', false);
  await instance.onDeviceTokenChange('first', false);
  await instance.onDeviceTokenChange('second', false);
  await instance.onDeviceTokenChange('second', true);
  expect(await deviceCalls()).toEqual([
    'POST test-device',
    'DELETE test-device',
    'POST first',
    'DELETE first',
    'POST second',
    'POST second',
  ]);
  expect(await instance.getUserDeviceTokenFromLocalStorage()).toBe('second');
});

test('the switch of the device at the server', async () => {
  expect(await PushNotificationsController.isPushNotificationsEnabledInServer()).toBe(true);
  expect(await PushNotificationsController.disablePushNotifications()).toBe(true);
  expect(await PushNotificationsController.isPushNotificationsEnabledInServer()).toBe(false);
  expect(await PushNotificationsController.enablePushNotificationsInServer()).toBe(true);
});

test('a login goes on although the token cannot be registered', async () => {
  const next = vi.fn();
  await service.dropNext('users/*');
  await PushNotificationsController.enablePushAfterLogin(false, next);
  expect(next).toHaveBeenCalledOnce();
});
