import {afterAll, afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {AuthController} from '@/core/AuthController';
import {setConnection} from '@/platform/connectivity/index.node';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {startForTests} from '@/server/testing';
import '@/stores/rootStore';
import {SessionHandshake} from './SessionHandshake';

// Each second of waiting takes only a millisecond here.
vi.mock('@/core/wait', () => ({wait: (ms: number) => new Promise(resolve => setTimeout(resolve, ms / 1000))}));

let service: Awaited<ReturnType<typeof startForTests>>;
let userId: string;

const handshakes = async () => (await service.requests()).filter(({path}) => path.endsWith('/hey_mobile_app')).length;

function start(id: string | null = userId) {
  const callbacks = {onSuccess: vi.fn(), onFailure: vi.fn()};
  SessionHandshake.tryToConnectAndHandshake(callbacks, id);
  return callbacks;
}

beforeAll(async () => {
  service = await startForTests();
});
afterAll(() => service.close());

beforeEach(async () => {
  await service.reset();
  userId = (await service.signInApp()).id;
  shownAlerts.length = 0;
});
afterEach(() => setConnection('wifi'));

test('nobody signed in: the app starts at once and asks nobody', async () => {
  const {onSuccess} = start(null);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(await handshakes()).toBe(0);
});

test.each([
  {trouble: 'none', failures: 0, calls: 1},
  {trouble: 'a short one', failures: 2, calls: 3},
  {trouble: 'one that outlasts the first five tries', failures: 7, calls: 8},
])('trouble of the service, $trouble: the member stays signed in and gets in', async ({failures, calls}) => {
  if (failures) await service.failNext(`m/users/${userId}/hey_mobile_app`, 503, {times: failures});
  const {onSuccess, onFailure} = start();
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(onFailure).toHaveBeenCalledTimes(failures >= 5 ? 1 : 0);
  expect(await handshakes()).toBe(calls);
  expect(await AuthController.getExistingToken()).toBeTruthy();
});

test('without a connection no call is made; when it returns, the member gets in', async () => {
  setConnection('none');
  const {onSuccess, onFailure} = start();
  await vi.waitFor(() => expect(onFailure).toHaveBeenCalledTimes(1));
  expect(await handshakes()).toBe(0);
  setConnection('wifi');
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
});

test('who has asked to be signed out waits for no connection', async () => {
  setConnection('none');
  await AuthController.noteLeaving();
  const {onSuccess, onFailure} = start();
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(onFailure).not.toHaveBeenCalled();
});

test('a session that the service has ended ends on the phone too, with a word', async () => {
  await service.failNext(`m/users/${userId}/hey_mobile_app`, 401);
  const {onSuccess} = start();
  // The code that clears a session is imported only now, which may take some seconds.
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), {timeout: 10_000});
  expect(shownAlerts).toMatchObject([{title: 'Oops... This session has expired.'}]);
  await expect(AuthController.getExistingToken()).rejects.toBe('');
});
