/*
 * Drives the session check at app start against a test server, with the waits shortened. `start`
 * returns its two mocks at once while the tries go on in the background, so most tests poll the
 * mocks with `vi.waitFor`. The number of recorded handshake requests then shows how often the
 * server was asked. The server, the connection state and the list of alerts are shared by the
 * tests, so the hooks reset them around each test.
 */
import {afterAll, afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {AuthController} from '@/core/AuthController';
import {setConnection} from '@/platform/connectivity/index.node';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {startForTests} from '@/server/testing';
import '@/stores/rootStore';
import {SessionHandshake} from './SessionHandshake';

// Each second of waiting takes only a millisecond here.
vi.mock('@/core/wait', () => ({wait: (ms: number) => new Promise(resolve => setTimeout(resolve, ms / 1000))}));

let server: Awaited<ReturnType<typeof startForTests>>;
let userId: string;

const handshakes = async () => (await server.requests()).filter(({path}) => path.endsWith('/hey_mobile_app')).length;

/**
 * The default applies to undefined only, so an explicit null still means that nobody is logged in.
 */
function start(id: string | null = userId) {
  const callbacks = {onSuccess: vi.fn(), onFailure: vi.fn()};
  SessionHandshake.tryToConnectAndHandshake(callbacks, id);
  return callbacks;
}

beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

beforeEach(async () => {
  // The reset comes before the sign-in, so that the new session and `userId` belong to the state
  // that the test uses.
  await server.reset();
  userId = (await server.signInApp()).id;
  // The array is shared with the dialogs module, so it is emptied in place and not replaced.
  shownAlerts.length = 0;
});
afterEach(() => setConnection('wifi'));

test('without a logged-in member, the app starts at once and sends no request', async () => {
  const {onSuccess} = start(null);
  // No polling is needed: without a user ID, `onSuccess` runs before `start` returns.
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(await handshakes()).toBe(0);
});

test.each([
  {trouble: 'the server responds at once', failures: 0, calls: 1},
  {trouble: 'the server fails twice', failures: 2, calls: 3},
  {trouble: 'the server fails more than five times', failures: 7, calls: 8},
])('the member stays logged in and the app starts when $trouble', async ({failures, calls}) => {
  if (failures) await server.failNext(`m/users/${userId}/hey_mobile_app`, 503, {times: failures});
  const {onSuccess, onFailure} = start();
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  // Five tries come before `onFailure`. With 7 failures, tries 1 to 5 fail and `onFailure` runs
  // once, then requests 6 and 7 fail in the endless loop and request 8 succeeds. With 2 failures,
  // the third try succeeds and `onFailure` never runs.
  expect(onFailure).toHaveBeenCalledTimes(failures >= 5 ? 1 : 0);
  expect(await handshakes()).toBe(calls);
  expect(await AuthController.getExistingToken()).toBeTruthy();
});

test('without a connection no request is sent, and the app starts when the connection returns', async () => {
  setConnection('none');
  const {onSuccess, onFailure} = start();
  await vi.waitFor(() => expect(onFailure).toHaveBeenCalledTimes(1));
  expect(await handshakes()).toBe(0);
  setConnection('wifi');
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
});

test("a member who has logged out doesn't have to wait for a connection", async () => {
  setConnection('none');
  // The noted logout makes `tryWithTimeout` succeed before its first wait and connection check.
  await AuthController.noteLeaving();
  const {onSuccess, onFailure} = start();
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(onFailure).not.toHaveBeenCalled();
});

test('a session that the server has ended also ends on the device, and the member is told', async () => {
  // Unlike the 503 above, a 401 counts as an expired session. The app still starts afterwards, so
  // `onSuccess` is expected here too.
  await server.failNext(`m/users/${userId}/hey_mobile_app`, 401);
  const {onSuccess} = start();
  // The code that clears a session is imported only now, which may take some seconds.
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), {timeout: 10_000});
  expect(shownAlerts).toMatchObject([{title: 'Oops... This session has expired.'}]);
  await expect(AuthController.getExistingToken()).rejects.toBe('');
});
