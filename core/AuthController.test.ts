/*
 * Runs logins and logouts against a test server that is started once for all tests here. A login
 * is at first only pending in memory. The tests check that `keepLogin` turns it into the stored
 * session, and what remains after a cancelled login, a refused one, a logout or a failed write.
 * The controllers keep their state between tests, so the session is cleared after each one.
 */
import {afterAll, afterEach, beforeAll, expect, test, vi} from 'vitest';
import {HTTPMethods} from '@/constants/HTTPMethods';
import {credentials} from '@/platform/credentials';
import {DEMO_PASSWORD, demoEmail} from '@/server/seed/demoSignIn';
import {startForTests} from '@/server/testing';
import {AuthController} from './AuthController';
import {Credentials} from './Credentials';
import {Globals} from './Globals';
import {NetworkController} from './NetworkController';

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
  await server.connectApp();
});

afterEach(() => AuthController.clearUserAuthDetails('test'));

afterAll(() => server.close());

const login = () => AuthController.loginWithNative(demoEmail('owner'), DEMO_PASSWORD);

test('the session is stored only after the login is complete', async () => {
  const {_id, authentication_token} = await login();
  await expect(AuthController.getExistingToken()).rejects.toBe('');
  expect(await credentials.get('AUTH_TOKEN_KEY')).toBeNull();
  // Goes out with the pending credentials, so it works although nothing is stored yet.
  await expect(AuthController.loginRequest(`/api/v2/users/${_id}`, HTTPMethods._GET)).resolves.toMatchObject({_id});

  await AuthController.keepLogin();
  expect(await credentials.get('AUTH_TOKEN_KEY')).toBe(authentication_token);
  expect(await AuthController.getUserId()).toBe(_id);
  expect(NetworkController.getHeadersSync()).toMatchObject({'QN-Api-User-Id': _id});
});

test('a login that is cancelled does not change the stored session', async () => {
  await login();
  await AuthController.keepLogin();
  const token = await AuthController.getExistingToken();

  await AuthController.loginWithNative(demoEmail('member'), DEMO_PASSWORD);
  AuthController.dropLogin();
  // Has nothing to keep after `dropLogin` and returns at once. Otherwise it would replace the
  // owner's token with the member's.
  await AuthController.keepLogin();
  expect(await AuthController.getExistingToken()).toBe(token);
});

test('a wrong password or an error message of the server rejects the login and stores nothing', async () => {
  await expect(AuthController.loginWithNative(demoEmail('owner'), 'wrong')).rejects.toMatchObject({error: 1001});
  // The message wins although the response has an `_id`, and it is thrown before anything becomes
  // pending.
  await expect(AuthController.onNativeLogin({error_message: 'No entry', _id: '1'})).rejects.toBe('No entry');
  expect(AuthController.getLoginUserId()).toBeUndefined();
});

test('a new login waits until the old session is cleared', async () => {
  let finish = () => {};
  // The clearing ends with a rejection, so this also shows that a failed clearing doesn't make the
  // new login fail.
  AuthController.holdLoginsFor(new Promise<void>(resolve => (finish = resolve)).then(() => Promise.reject('late')));
  const onLogin = vi.fn();
  const entered = AuthController.onNativeLogin({_id: '1', authentication_token: 't'}).then(onLogin);
  // One turn of the microtask queue is enough for a login without any wait to reach `onLogin`.
  await Promise.resolve();
  expect(onLogin).not.toHaveBeenCalled();
  finish();
  await entered;
  expect(onLogin).toHaveBeenCalled();
});

test('a logout deletes the session and its headers, but keeps the id of the device', async () => {
  await AuthController.generateUniqueIdentifier();
  const name = await AuthController.getUniqueIdentifier();
  await login();
  await AuthController.keepLogin();

  await AuthController.clearUserAuthDetails('test');
  await expect(AuthController.getUserId()).rejects.toBe('');
  expect(NetworkController.getDefaultSource().headers).toEqual({'QN-Platform': 'mobile'});
  // Must find the identifier from before the logout and not make another.
  await AuthController.generateUniqueIdentifier();
  expect(await AuthController.getUniqueIdentifier()).toBe(name);
});

test('a member stays signed in until the app is closed if the storage cannot be written', async () => {
  // `Credentials.write` puts the value into its memory before it tries the storage, and only logs
  // the failure. The token below comes from that memory.
  vi.spyOn(credentials, 'set').mockRejectedValue(new Error('full'));
  await login();
  await AuthController.keepLogin();
  // Comes before the assertion, so that a failure there doesn't leave the broken storage to the
  // next test.
  vi.restoreAllMocks();
  expect(await AuthController.getExistingToken()).not.toBe('');
});

test('production and development builds do not share a session', () => {
  expect(Credentials.fullKey('AUTH_TOKEN_KEY')).toBe('AUTH_TOKEN_KEY');
  // `fullKey` reads the flag at each call, so the change counts at once. It is set back below
  // because `Globals` is shared.
  Globals.IS_PROD_ENV = false;
  expect(Credentials.fullKey('AUTH_TOKEN_KEY')).toBe('com.quillnest.app_AUTH_TOKEN_KEY');
  Globals.IS_PROD_ENV = true;
});
