/*
 * Runs UserAttention against a test server and compares the records that arrive there. One
 * instance lives through all tests, so signing out and in again before each test gives it a new
 * session. The clock is moved by hand, which makes the durations exact.
 */
import {afterAll, afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {AppEventBus} from './AppEventBus';
import type {AttentionRecord} from './AttentionRecord';
import {Globals} from './Globals';
import {NetworkController} from './NetworkController';
import {UserAttention} from './UserAttention';

let server: Awaited<ReturnType<typeof startForTests>>;
let userId: string;

beforeAll(async () => {
  // Only the date and the intervals are faked. Timeouts stay real, so code that waits with them
  // still works, and the heartbeat doesn't fire by itself.
  vi.useFakeTimers({toFake: ['Date', 'setInterval'], now: new Date('2030-05-01T10:00:00Z')});
  server = await startForTests();
  ({id: userId} = await server.signInApp());
  rootStore.userStore.setUserId(userId);
});
afterAll(async () => {
  vi.useRealTimers();
  await server.close();
});
afterEach(() => {
  Globals.IS_PROD_ENV = true;
});

/**
 * The spy has no replacement, so requests really go out. It keeps their promises for `posted` to
 * wait on.
 */
const requests = vi.spyOn(NetworkController, 'authenticatedRequest');
/**
 * The server's list keeps growing, so this count marks where the new records begin.
 */
let seen = 0;

/** The records that the server has received since the last call, in short form. */
async function posted() {
  // Failed requests must be waited for too, and `allSettled` doesn't reject because of them.
  await Promise.allSettled(requests.mock.results.map(({value}) => value));
  const records: AttentionRecord[] = (await server.outside('attention')).map(({data}) => JSON.parse(data));
  // Requests that are sent at the same time can arrive in any order.
  const fresh = records.slice(seen).sort((one, other) => one.timestamp.localeCompare(other.timestamp));
  seen = records.length;
  return fresh.map(record => [
    record.eventType,
    record.fromUrl,
    record.toUrl,
    record.attentionPeriod,
    record.durationInSeconds,
  ]);
}

/**
 * Moves the clock without running the heartbeat interval.
 */
const later = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
const show = (route: string) => UserAttention.instance.logAttentionScreenChange(route);

async function leaveFor(seconds: number) {
  await AppEventBus.asyncEmit(EVENT.APPSTATE._INACTIVE);
  later(seconds);
  await AppEventBus.asyncEmit(EVENT.APPSTATE._ACTIVE);
}

/** Signs the member out and in again, so that each test starts with a new session. */
beforeEach(async () => {
  // Showing a screen while signed out closes the old session, and "home" belongs to the sign-in.
  // `posted` then discards these records, so a test sees only its own.
  rootStore.userStore.setUserId(null);
  show('login');
  rootStore.userStore.setUserId(userId);
  show('home');
  await posted();
});

test('records the screens that a member opens, and a long break, but not a short one', async () => {
  show('a');
  show('a');
  later(5);
  show('b');
  later(7);
  show('a');
  expect(await posted()).toEqual([
    ['userActive', null, 'a', 0, 0],
    ['routechanged', 'a', 'b', 1, 5],
    ['routechanged', 'b', 'a', 2, 7],
  ]);

  // 100 seconds are below the limit of 120, so the session goes on and its last timestamp stays
  // the same.
  await leaveFor(100);
  expect(await posted()).toEqual([]);

  later(10);
  // The member was last recorded 110 seconds before leaving: 100 from the short break and 10 after
  // it. The break of 130 seconds isn't counted, because the period ends when it begins.
  await leaveFor(130);
  expect(await posted()).toEqual([
    ['userInactive', 'a', 'a', 3, 110],
    ['userActive', null, 'a', 0, 0],
  ]);
});

test('after a logout, nothing is sent until the next member signs in', async () => {
  show('b');
  await posted();
  // The closing record is built for the screen change, but without a signed-in member it isn't
  // sent.
  rootStore.userStore.setUserId(null);
  show('c');
  expect(await posted()).toEqual([]);

  rootStore.userStore.setUserId(userId);
  show('d');
  expect((await posted()).map(([event]) => event)).toEqual(['userActive']);
});

test('a record that could not be sent is not repeated, and the next ones are sent', async () => {
  await server.failNext('/attention', 500);
  show('lost');
  expect(await posted()).toEqual([]);

  show('e');
  expect((await posted()).map(([, , toUrl]) => toUrl)).toEqual(['e']);
});

test('other builds send nothing', async () => {
  Globals.IS_PROD_ENV = false;
  show('e');
  expect(await posted()).toEqual([]);
});
