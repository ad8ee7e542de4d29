/*
 * Checks how the app starts from a stored session, against a test server that can lose or refuse
 * single requests. Each test signs in through the server, starts the app with two mock callbacks,
 * and waits for the callback or store value that shows the outcome. The server is shared by all
 * tests, so the member is logged out and the entities are cleared before each one.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {START_FAILED} from '@/constants/START_FAILED';
import {AppEventBus} from '@/core/AppEventBus';
import {AuthController} from '@/core/AuthController';
import {ConnectionController} from '@/core/ConnectionController';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {isSignedOutStart} from '../isSignedOutStart';
import {UserController} from '../UserController';

let server: Awaited<ReturnType<typeof startForTests>>;

/**
 * Doesn't wait for the start to finish, so a test can look at the state while a request is still
 * pending or has failed.
 */
function start() {
  const onLoggedIn = vi.fn();
  const onNotLoggedIn = vi.fn();
  void UserController.onAppLoaded(onLoggedIn, onNotLoggedIn);
  return {onLoggedIn, onNotLoggedIn};
}

beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

beforeEach(async () => {
  await rootStore.logout();
  NonRealmModelRegistry.instance.clearAll();
});

test('the first start after the installation deletes credentials of an earlier installation', async () => {
  await server.signInApp();
  // Needs a storage in which the flag of `didRunOnce` isn't set yet. This call sets it.
  expect(await isSignedOutStart()).toBe(true);
  await expect(AuthController.getExistingToken()).rejects.toBe('');

  // Now the flag is set, and the result is true for another reason: the token has been deleted.
  expect(await isSignedOutStart()).toBe(true);
  await server.signInApp();
  expect(await isSignedOutStart()).toBe(false);
});

test('after a login, the app waits for the server once; later starts open at once', async () => {
  const {id, user} = await server.signInApp();
  const first = start();
  await vi.waitFor(() => expect(rootStore.userStore.isMigrated).toBe(true));
  expect(first.onLoggedIn).toHaveBeenCalledTimes(1);
  expect(rootStore.userStore).toMatchObject({id, companyId: user.company._id, name: user.full_name});
  expect(UserController.getConnectedUser(true)?.email).toBe(user.email);

  // Removes the entities but leaves `isMigrated` true, so the second start opens from the user
  // store without waiting for the server.
  NonRealmModelRegistry.instance.clearAll();
  await server.dropNext(`users/${id}`);
  const second = start();
  await vi.waitFor(() => expect(second.onLoggedIn).toHaveBeenCalledTimes(1));
  expect(second.onNotLoggedIn).not.toHaveBeenCalled();
  // With the record's request lost, there is no entity, and the user store stands in for it.
  expect(UserController.getConnectedUser()).toBe(rootStore.userStore);

  await vi.waitFor(() => {
    // Repeated at each poll, because the quiet retry may not be waiting yet when the first one
    // runs.
    ConnectionController.onConnectionRestored();
    expect(UserController.getConnectedUser(true)?.email).toBe(user.email);
  });
});

test('if the server does not respond, the start waits and the member can try again', async () => {
  const {id} = await server.signInApp();
  await server.failNext(`users/${id}`);
  // Must listen before the start, or the event could be missed.
  const failed = new Promise<{tryAgain(): void}>(resolve => AppEventBus.instance.addListener(START_FAILED, resolve));

  const {onLoggedIn, onNotLoggedIn} = start();
  const {tryAgain} = await failed;
  // The store becomes migrated only after the record has arrived.
  expect(rootStore.userStore.isMigrated).toBe(false);
  expect(onLoggedIn).not.toHaveBeenCalled();

  tryAgain();
  await vi.waitFor(() => expect(onLoggedIn).toHaveBeenCalledTimes(1));
  expect(onNotLoggedIn).not.toHaveBeenCalled();
});

test('a session that the server rejects opens the app without a member', async () => {
  const {id} = await server.signInApp();
  await server.failNext(`users/${id}`, 401);
  const {onLoggedIn, onNotLoggedIn} = start();
  // The id is passed because it was read from the stored session before the server refused the
  // request.
  await vi.waitFor(() => expect(onNotLoggedIn).toHaveBeenCalledWith(id));
  expect(onLoggedIn).not.toHaveBeenCalled();
});
