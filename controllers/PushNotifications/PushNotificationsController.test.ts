import {existsSync} from 'node:fs';
import {createRequire} from 'node:module';
import path from 'node:path';
import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import {IntercomController} from '@/core/IntercomController';
import {QNAppsflyerController} from '@/core/QNAppsflyerController';
import {notifications} from '@/platform/notifications';
import {tray} from '@/platform/notifications/index.node';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {PushNotificationsController} from './PushNotificationsController';

let server: Awaited<ReturnType<typeof startForTests>>;

const deviceCalls = async () =>
  (await server.requests())
    .filter(({path}) => path.includes('/devices'))
    .map(({method, path, body}) => `${method} ${(body as {device_token: string}).device_token ?? path}`);

beforeAll(async () => {
  server = await startForTests();
  const {id} = await server.signInApp();
  rootStore.userStore.setUserId(id);
});

afterAll(() => server.close());

test('a device has a token as soon as push messages are allowed, without a restart of the app', async () => {
  expect(await PushNotificationsController.hasDeviceToken()).toBe(false);
  tray.permission = 'granted';
  expect(await PushNotificationsController.hasDeviceToken()).toBe(true);
});

test("the server has only the device's latest token", async () => {
  await PushNotificationsController.onDeviceTokenChange('first', false);
  await PushNotificationsController.onDeviceTokenChange('first', false);
  await PushNotificationsController.onDeviceTokenChange('second', false);
  await PushNotificationsController.onDeviceTokenChange('second', true);
  expect(await deviceCalls()).toEqual([
    'POST test-device',
    'DELETE test-device',
    'POST first',
    'DELETE first',
    'POST second',
    'POST second',
  ]);
  expect(await PushNotificationsController.getUserDeviceTokenFromLocalStorage()).toBe('second');
});

test("the support chat and the attribution service get a phone's token, but not a browser's", async () => {
  const toSupportChat = vi.spyOn(IntercomController.instance, 'sendTokenToIntercom');
  const toAttribution = vi.spyOn(QNAppsflyerController, 'addPushDeviceToken');
  await PushNotificationsController.onDeviceTokenChange('browser-1', false);
  await PushNotificationsController.onDeviceTokenChange('phone-1', false);
  expect([toSupportChat.mock.calls, toAttribution.mock.calls]).toEqual([[['phone-1']], [['phone-1']]]);
  expect(await deviceCalls()).toContain('POST browser-1');
});

test('a member can switch push messages for the device off and on again on the server', async () => {
  expect(await PushNotificationsController.isPushNotificationsEnabledInServer()).toBe(true);
  expect(await PushNotificationsController.disablePushNotifications()).toBe(true);
  expect(await PushNotificationsController.isPushNotificationsEnabledInServer()).toBe(false);
  expect(await PushNotificationsController.enablePushNotificationsInServer()).toBe(true);
});

test("a login continues even if the token can't be sent to the server", async () => {
  const next = vi.fn();
  tray.permission = 'granted';
  await server.dropNext('users/*');
  await PushNotificationsController.enablePushAfterLogin(false, next);
  expect(next).toHaveBeenCalledOnce();
});

test('the build contains the sound of every notification channel', async () => {
  const createChannel = vi.spyOn(notifications, 'createChannel');
  await PushNotificationsController.registerAndroidChannels();
  const {plugins} = createRequire(import.meta.url)('../../app.config.js');
  const {sounds} = plugins.find(([name]: string[]) => name === 'expo-notifications')[1];

  const built = sounds.filter((file: string) => existsSync(file)).map((file: string) => path.parse(file).name);
  expect(built).toEqual(createChannel.mock.calls.map(([{sound}]) => sound));
});
