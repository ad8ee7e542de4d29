/*
 * Helpers for tests that need a signed-in member or want to see the notices shown. Signing in
 * first clears what the previous member left in the stores and the model registry, then loads the
 * new user and makes it the connected one.
 */
import {afterAll, beforeAll, beforeEach, vi} from 'vitest';
import {BaseInAppNotification} from '@/navigation/BaseInAppNotification';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {UserController} from './controllers/UserController';
import {NonRealmModelRegistry} from './entities/base/NonRealmModelRegistry';

type TestServer = Awaited<ReturnType<typeof startForTests>>;

export async function signInMember(server: TestServer, member?: Parameters<TestServer['signInApp']>[0]) {
  await rootStore.logout();
  NonRealmModelRegistry.instance.clearAll();

  const signedIn = await server.signInApp(member);
  const user = await UserController.refreshUser(signedIn.id, true);
  await UserController.setConnectedUser(user);
  return {...signedIn, user};
}

/** Starts the server for a test file. Before each test, resets the server's data and signs a member in. */
export function serverWithMember() {
  // Stays empty until `beforeAll` has filled it, so read its members inside tests and don't
  // destructure it at the top of a file.
  const server = {} as TestServer;
  beforeAll(async () => void Object.assign(server, await startForTests()));
  beforeEach(async () => {
    await server.reset();
    await signInMember(server);
  });
  afterAll(() => server.close());
  return server;
}

type Notice = {text?: string; scheme?: string; onRetry?: () => void};

/** The newest notice is the last. */
export function watchNotices() {
  const shown: Notice[] = [];
  // A plain function, as an arrow function wouldn't get the notification as `this`.
  vi.spyOn(BaseInAppNotification.prototype, 'show').mockImplementation(function (this: BaseInAppNotification) {
    shown.push(this.props);
    return this;
  });
  return {
    shown,
    texts: () => shown.map(({text}) => text),
    // Does nothing if no notice was shown or the newest has no retry.
    retry: () => shown.at(-1)?.onRetry?.(),
    // Empties the list in place, so `shown` stays the same array.
    clear: () => shown.splice(0),
  };
}
