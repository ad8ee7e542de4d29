/*
 * Tests how the device's push token gets from the phone to the local storage, the server and two
 * other services. The fake `tray` plays the phone's notification system, and a test server records
 * the requests. Most tests change the permission or report a token, then compare the recorded
 * device calls or the answers of the controller.
 */
import {existsSync} from 'node:fs';
import {createRequire} from 'node:module';
import path from 'node:path';
import {beforeEach, expect, test, vi} from 'vitest';
import {IntercomController} from '@/core/IntercomController';
import {QNAppsflyerController} from '@/core/QNAppsflyerController';
import {serverWithMember} from '@/model/testing';
import {notifications} from '@/platform/notifications';
import {tray} from '@/platform/notifications/index.node';
import {PushNotificationsController} from './PushNotificationsController';

const server = serverWithMember();

/**
 * Reduces each request to a short text such as 'POST first'. A request without a token in its body
 * shows its path instead.
 */
const deviceCalls = async () =>
  (await server.requests())
    .filter(({path}) => path.includes('/devices'))
    .map(({method, path, body}) => `${method} ${(body as {device_token: string}).device_token ?? path}`);

// The stored token outlives a test, and a leftover one would cause an extra DELETE in the next
// test.
beforeEach(async () => {
  tray.permission = 'undetermined';
  await PushNotificationsController._removeDeviceTokenFromLocalStorage();
});

test('a device has a token as soon as push messages are allowed, without a restart of the app', async () => {
  expect(await PushNotificationsController.hasDeviceToken()).toBe(false);
  tray.permission = 'granted';
  // Asking is enough to register: with the permission granted, this call fetches the token and
  // sends it.
  expect(await PushNotificationsController.hasDeviceToken()).toBe(true);
  expect(await deviceCalls()).toEqual(['POST test-device']);
});

test("the server has only the device's latest token", async () => {
  await PushNotificationsController.onDeviceTokenChange('first', false);
  // The same token without force sends nothing.
  await PushNotificationsController.onDeviceTokenChange('first', false);
  await PushNotificationsController.onDeviceTokenChange('second', false);
  // The same token with force is sent again, but not deleted first.
  await PushNotificationsController.onDeviceTokenChange('second', true);
  // The second token makes the device delete 'first' before it posts 'second'. The last POST comes
  // from the forced call.
  expect(await deviceCalls()).toEqual(['POST first', 'DELETE first', 'POST second', 'POST second']);
  expect(await PushNotificationsController.getUserDeviceTokenFromLocalStorage()).toBe('second');
});

test("the support chat and the attribution service get a phone's token, but not a browser's", async () => {
  const toSupportChat = vi.spyOn(IntercomController.instance, 'sendTokenToIntercom');
  const toAttribution = vi.spyOn(QNAppsflyerController, 'addPushDeviceToken');
  await PushNotificationsController.onDeviceTokenChange('browser-1', false);
  await PushNotificationsController.onDeviceTokenChange('phone-1', false);
  // Each service has exactly one call, with the phone's token. The prefix 'browser-' alone decides
  // this.
  expect([toSupportChat.mock.calls, toAttribution.mock.calls]).toEqual([[['phone-1']], [['phone-1']]]);
  // The app's own server does get the browser's token, as it has to send the messages.
  expect(await deviceCalls()).toContain('POST browser-1');
});

test('a member can switch push messages for the device off and on again on the server', async () => {
  tray.permission = 'granted';
  expect(await PushNotificationsController.isPushNotificationsEnabledInServer()).toBe(true);
  // The result tells whether the change succeeded, not whether messages are on, so it is true here
  // too.
  expect(await PushNotificationsController.disablePushNotifications()).toBe(true);
  expect(await PushNotificationsController.isPushNotificationsEnabledInServer()).toBe(false);
  expect(await PushNotificationsController.enablePushNotificationsInServer()).toBe(true);
});

test("a login continues even if the token can't be sent to the server", async () => {
  const next = vi.fn();
  tray.permission = 'granted';
  // Makes the next matching request fail, which here is the one that carries the token.
  await server.dropNext('users/*');
  await PushNotificationsController.enablePushAfterLogin(false, next);
  // `next` continues the login. It must run in spite of the failure, and not twice.
  expect(next).toHaveBeenCalledOnce();
});

test('the build contains the sound of every notification channel', async () => {
  const createChannel = vi.spyOn(notifications, 'createChannel');
  await PushNotificationsController.registerAndroidChannels();
  // The app's configuration is a CommonJS module, so it needs a `require` made for this ES module.
  const {plugins} = createRequire(import.meta.url)('../../app.config.js');
  // A plugin with options is a pair of name and options, hence the `[1]`.
  const {sounds} = plugins.find(([name]: string[]) => name === 'expo-notifications')[1];

  const built = sounds.filter((file: string) => existsSync(file)).map((file: string) => path.parse(file).name);
  // Files that don't exist have been filtered out, so a missing sound makes the lists differ. The
  // order has to match that of the channels too.
  expect(built).toEqual(createChannel.mock.calls.map(([{sound}]) => sound));
});
