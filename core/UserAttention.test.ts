import {afterAll, afterEach, beforeAll, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {deliverAll} from '@/platform/integrations/Outbox';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {AppEventBus} from './AppEventBus';
import type {AttentionRecord} from './AttentionRecord';
import {Globals} from './Globals';
import {UserAttention} from './UserAttention';

let service: Awaited<ReturnType<typeof startForTests>>;
let userId: string;

beforeAll(async () => {
  vi.useFakeTimers({toFake: ['Date', 'setInterval'], now: new Date('2030-05-01T10:00:00Z')});
  service = await startForTests();
  ({id: userId} = await service.signInApp());
  rootStore.userStore.setUserId(userId);
});
afterAll(async () => {
  vi.useRealTimers();
  await service.close();
});
afterEach(() => {
  Globals.IS_PROD_ENV = true;
});

let seen = 0;

/** What came in since the last look, in short. */
async function posted() {
  await deliverAll();
  const records: AttentionRecord[] = (await service.outside('attention')).map(({data}) => JSON.parse(data));
  const fresh = records.slice(seen);
  seen = records.length;
  return fresh.map(record => [
    record.eventType,
    record.fromUrl,
    record.toUrl,
    record.attentionPeriod,
    record.durationInSeconds,
  ]);
}

const later = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
const show = (route: string) => UserAttention.instance.logAttentionScreenChange(route);

async function leaveFor(seconds: number) {
  await AppEventBus.asyncEmit(EVENT.APPSTATE._INACTIVE);
  later(seconds);
  await AppEventBus.asyncEmit(EVENT.APPSTATE._ACTIVE);
}

test('a member’s way through the app, with a short and a long pause', async () => {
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

  await leaveFor(100);
  expect(await posted()).toEqual([]);

  later(10);
  await leaveFor(130);
  expect(await posted()).toEqual([
    ['userInactive', 'a', 'a', 3, 110],
    ['userActive', null, 'a', 0, 0],
  ]);
});

test('a logout ends the period, and nothing of it is told in the next member’s name', async () => {
  show('b');
  rootStore.userStore.setUserId(null);
  show('c');
  expect(await posted()).toEqual([]);

  rootStore.userStore.setUserId(userId);
  show('d');
  expect((await posted()).map(([event]) => event)).toEqual(['userActive']);
});

test('a refused record holds up no other, while a stream that is out of order gets all of them later', async () => {
  await service.failNext('/attention', 400);
  show('refused');
  show('e');
  expect((await posted()).map(([, , toUrl]) => toUrl)).toEqual(['e']);

  await service.failNext('/attention', 429);
  show('f');
  show('g');
  expect(await posted()).toEqual([]);
  expect((await posted()).map(([, , toUrl]) => toUrl)).toEqual(['f', 'g']);
});

test('other builds tell nothing', async () => {
  Globals.IS_PROD_ENV = false;
  show('e');
  expect(await posted()).toEqual([]);
});
