/*
 * Checks how analytics events wait for a write key that is loaded late, using a test server that
 * stores what the outboxes send. `startProcess` gives a fresh set of modules over the same
 * storage, so the test can leave events behind in one process and deliver them in the next.
 */
import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import {startForTests} from '@/server/testing';

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

/** Loads the app's modules again, as after a restart. The device's storage stays. */
async function startProcess() {
  // Import the storage before the reset: the mock then hands this same object to the reloaded
  // modules, so entries of the earlier process are still there.
  const {storage} = await import('../storage');
  vi.resetModules();
  vi.doMock('../storage', () => ({storage}));
  await server.connectApp();
  const [{analytics}, {deliverAll}, {serviceOutbox}] = await Promise.all([
    import('./analytics'),
    import('./Outbox'),
    import('./serviceOutbox'),
  ]);
  const start = (writeKey?: string) => analytics.start({writeKey, destinations: []});
  return {analytics, deliverAll, start, recording: serviceOutbox('recording')};
}

test("events of the first start wait for the key, even after a restart, and don't delay the entries for other services", async () => {
  const first = await startProcess();
  first.start();
  first.analytics.track('First time app launch');
  first.recording.add({name: 'a'});
  await first.deliverAll(true);
  expect(await server.outside('analytics')).toEqual([]);
  expect(await server.outside('recording')).toHaveLength(1);

  const second = await startProcess();
  second.start();
  second.analytics.identify('u1');
  await second.deliverAll();
  // The outbox is still held from the start without a key, so this call triggers a delivery
  // itself. It isn't awaited there, hence the polling below.
  second.start('key');
  await vi.waitFor(async () => expect(await server.outside('analytics')).toHaveLength(1));

  const [{writeKey, batch}] = await server.outside('analytics');
  expect(writeKey).toBe('key');
  expect(batch).toMatchObject([{event: 'First time app launch'}, {type: 'identify', userId: 'u1'}]);
  // The event was tracked before `identify`, and a later user id isn't added to waiting entries.
  expect(batch[0]).not.toHaveProperty('userId');
  expect(batch[0].anonymousId).toBe(batch[1].anonymousId);
});
