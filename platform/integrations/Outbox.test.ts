/*
 * Runs outboxes against a test server that can drop, fail or delay requests and tells what each
 * service has received. The server, the storage and the module's set of outboxes are shared by
 * these tests, so each test uses a service name of its own.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {startForTests} from '@/server/testing';
import {setAppState} from '../appState/index.node';
import {storage} from '../storage';
import {deliverAll} from './Outbox';
import {serviceOutbox} from './serviceOutbox';

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
  await server.connectApp();
});
afterAll(() => server.close());

/**
 * Joins the batches of all requests into one list of names, so that only the order of the entries
 * counts.
 */
const received = async () =>
  (await server.outside('recording')).flatMap(({entries}) => entries.map(({name}: {name: string}) => name));

test('entries are sent in one request, and wait in their order for a connection, even after a restart of the app', async () => {
  const outbox = serviceOutbox('recording');
  outbox.add({name: 'a'});
  outbox.add({name: 'b'});
  await deliverAll();
  expect(await server.outside('recording')).toHaveLength(1);

  // One drop for each of the next two deliveries: first `c` fails alone, then `c` and `d`
  // together, as a failed batch returns to the front.
  await server.dropNext('/outside/recording', {times: 2});
  outbox.add({name: 'c'});
  await deliverAll();
  outbox.add({name: 'd'});
  await deliverAll();
  expect(await received()).toEqual(['a', 'b']);

  // A new outbox of the same name reads the stored entries, as after a restart. Only this one
  // delivers, because the first still has `c` and `d` in memory and would send them too.
  const nextRun = serviceOutbox('recording');
  expect(await nextRun.deliver()).toBe(true);
  expect(await received()).toEqual(['a', 'b', 'c', 'd']);
  expect(storage.getItem('outside.recording')).toBeNull();
});

test('entries that a service rejects are dropped, but after a server error they are sent again', async () => {
  const outbox = serviceOutbox('feedback');
  outbox.add({name: 'refused'});
  await server.failNext('/outside/feedback', 400);
  expect(await outbox.deliver()).toBe(true);

  outbox.add({name: 'kept'});
  await server.failNext('/outside/feedback', 503);
  // The failure puts the entry back, so the second call finds it and sends it.
  expect(await outbox.deliver()).toBe(false);
  expect(await outbox.deliver()).toBe(true);
  expect((await server.outside('feedback')).flatMap(({entries}) => entries)).toEqual([{name: 'kept'}]);
});

test("when many reports can't be sent, only the newest are stored, which leaves space for the member's drafts", async () => {
  const outbox = serviceOutbox('monitoring');
  // Together over 225,000 characters. An entry has about 4,523, so the newest 22 fit into the
  // limit of 100,000.
  for (let number = 0; number < 50; number++) outbox.add({number, text: 'x'.repeat(4500)});
  outbox.save();
  const stored = storage.getItem('outside.monitoring') ?? '';
  // The limit is counted before the entries are written as JSON once more, which adds quotes and
  // backslashes; hence the higher bound.
  expect(stored.length).toBeLessThan(110_000);
  expect(stored).toContain('49');
  outbox.add({number: 50, text: 'x'.repeat(120_000)}); // a member's own report, with the lines of the log
  outbox.save();
  // The entries are JSON strings inside a JSON array, so their quotes are stored with a backslash.
  expect(storage.getItem('outside.monitoring')).toContain('"number\\":50');
  expect(await outbox.deliver()).toBe(true);
  const sent = (await server.outside('monitoring')).flatMap(({entries = []}) => entries);
  // Saving shortens only the stored copy. All 50 entries and the long one are still in memory.
  expect(sent).toHaveLength(51);
});

test("entries that aren't sent yet are stored when the app goes to the background", async () => {
  const outbox = serviceOutbox('support_chat');
  await server.delayNext('/outside/support_chat', 50);
  outbox.add({name: 'message'});
  // Saving happens within this call, so the next line can check the storage without waiting, while
  // the request is still delayed.
  setAppState('background');
  expect(storage.getItem('outside.support_chat')).toContain('message');
  setAppState('active');
});
