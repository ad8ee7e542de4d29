/*
 * Checks push messages from end to end: events happen on a test server, and the messages are read
 * from the stream that a browser page would hold open. Before each test the owner signs in and
 * registers the device `laptop`; `openPage` then returns an array that keeps filling while the
 * test goes on. Messages arrive some time after the request that caused them, so tests wait for
 * them with `vi.waitFor`. The last two tests use a server and a record store of their own.
 */
import {afterAll, afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import type {ClientView} from '../page/protocol';
import {dataOf} from '../page/testing';
import {type Notification, notify, onNotify} from '../records/notifications';
import {ids} from '../seed/ids';
import {smartFileId} from '../seed/smartFiles';
import {startServer} from '../start';
import {idOf} from '../storage/ids';
import {Records} from '../storage/Records';
import {startForTests} from '../testing';

type Message = Record<string, unknown>;

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
/**
 * Streams opened by the running test, kept so that they can be closed even when the test fails.
 */
let pages: AbortController[] = [];
beforeAll(async () => {
  server = await startForTests();
});
// The reset after each test makes a new sign-in and a new device registration necessary.
beforeEach(async () => {
  owner = await server.signIn();
  await register('laptop');
});
afterEach(async () => {
  for (const page of pages) page.abort();
  pages = [];
  await server.reset();
});
afterAll(() => server.close());

/**
 * The default is evaluated at each call, so it is the owner of the current test.
 */
const register = (device_token: string, member = owner) => member.post(`users/${member.id}/devices`, {device_token});

const streamOf = (url: string, token: string, signal?: AbortSignal) =>
  fetch(`${url}/api/v2/m/device/messages?device_token=${token}`, {signal, headers: {'Accept-Encoding': 'gzip'}});

/**
 * Resolves as soon as the stream is open. Reading goes on in the background and adds to the
 * returned array, so callers must keep that array and not a copy.
 */
async function openPage(token: string) {
  const page = new AbortController();
  pages.push(page);
  const messages: Message[] = [];
  const {body} = await streamOf(server.url, token, page.signal);
  async function read() {
    let text = '';
    for await (const part of body?.pipeThrough(new TextDecoderStream()) ?? []) {
      // A chunk can end in the middle of an event. After `data: {"a":1}\n\nda`, the first piece is
      // complete and `da` stays in `text` until the next chunk continues it.
      const events = (text + part).split('\n\n');
      text = events.pop() ?? '';
      // Heartbeats don't start with `data: ` and become empty arrays, which `flatMap` drops.
      messages.push(...events.flatMap(event => (event.startsWith('data: ') ? JSON.parse(event.slice(6)) : [])));
    }
  }
  read().catch(() => {}); // the test has closed the page
  return messages;
}

async function payEverything() {
  const path = `/flow/${smartFileId('Weekly sessions')}`;
  const {view}: {view: ClientView} = dataOf(await server.get(path));
  const schedule = view.blocks.find(({type}) => type === 'recurring_schedule_block')?.block_id ?? '';
  const payments = view.reports[schedule].paymentBlocks as {blockId: string; isEditable: boolean}[];
  // Stays undefined if no payment is editable, so the check at the end fails then too.
  let status: unknown;
  // Pays one after the other, because the status wanted is the one after the last payment.
  for (const {blockId: payment} of payments.filter(({isEditable}) => isEditable)) {
    const paid = await server.post(`${path}/acts`, {act: 'pay', payment, method: 'card', to: view.clients[0]._id});
    status = paid.body.view.file.status;
  }
  expect(status).toBe('completed');
}

const inquire = () =>
  server.post(`/flow/${idOf('lead form Family sessions')}/inquiries`, {
    full_name: 'Ada Moss',
    email: 'ada@mail.example',
    answers: {},
  });

/**
 * Keeps the order of first arrival. Several payments send the same type repeatedly, which counts
 * once here.
 */
const typesOf = (messages: Message[]) => [...new Set(messages.map(({type}) => type))];

// A device gets only the first switched-on notification of a batch. The last payment also
// completes the file, so `flow_completed` shows up only when the payment message before it is
// switched off. `flow_payment_received` belongs to `payments` although it starts with `flow_`,
// because that pattern is tried first.
test.each([
  {off: [], types: ['flow_viewed', 'flow_payment_received', 'public_flow_submitted']},
  {off: ['payments'], types: ['flow_viewed', 'flow_completed', 'public_flow_submitted']},
  {off: ['payments', 'files'], types: ['public_flow_submitted']},
])('with $off switched off, a last payment and an inquiry send $types', async ({off, types}) => {
  for (const push_notification_group of off) {
    await owner.put(`users/${owner.id}/push_notification_settings`, {push_notification_group, activate: false});
  }
  const messages = await openPage('laptop');
  await payEverything();
  await inquire();
  // The inquiry comes last, so once its message is here, the earlier ones have arrived as well.
  await vi.waitFor(() => expect(messages.at(-1)?.notification_type).toBe('new_inquiry'));
  expect(typesOf(messages)).toEqual(types);

  const [newest] = (await owner.get('m/notifications')).body.mobile_notifications;
  expect(messages.at(-1)).toEqual({
    ...newest.mobile_data,
    _id: newest._id,
    type: 'public_flow_submitted',
    notification_type: 'new_inquiry',
    company_id: ids.studio,
  });
});

test('the push message about a booked meeting has the ids of the meeting and of the notification', async () => {
  const messages = await openPage('laptop');
  const path = `/schedule/${idOf('session Intro call')}`;
  const html = (await server.get(path)).body;
  // Takes the first time offered on the booking page, so the test doesn't depend on today's date.
  const time = html.match(/\d{4}-\d\d-\d\dT[\d:.]+Z/)[0];
  const booked = await server.post(`${path}/inquiries`, {full_name: 'Ada Moss', email: 'ada@mail.example', time});
  expect(booked.status).toBe(200);
  await vi.waitFor(() => expect(messages).toHaveLength(1));

  const [{_id, mobile_data}] = (await owner.get('m/notifications')).body.mobile_notifications;
  expect(messages[0]).toMatchObject({notification_type: 'session_scheduled', _id, session_id: mobile_data.id});
  expect(messages[0]).not.toHaveProperty('id');
});

test('each page of a device gets the messages, until the member logs out or switches the device off', async () => {
  await register('phone');
  await register('office', await server.signIn('member'));
  const [first, second, phone, office] = await Promise.all(['laptop', 'laptop', 'phone', 'office'].map(openPage));
  // The phone stays registered and switched on throughout, so its count shows when an inquiry has
  // been announced. Nothing could be awaited on the laptop while it should stay silent.
  const inquireAndWait = async (count: number) => {
    await inquire();
    await vi.waitFor(() => expect(phone).toHaveLength(count));
  };
  await inquireAndWait(1);
  await vi.waitFor(() => expect([first, second]).toEqual([phone, phone]));

  await owner.put('m/device/notifications/toggle', {device_token: 'laptop', disable_notifications: true});
  await inquireAndWait(2);
  await owner.delete(`users/${owner.id}/devices/laptop`);
  await inquireAndWait(3);
  await register('laptop');
  await inquireAndWait(4);
  // The laptop was switched off for the second inquiry and removed for the third. Its pages stayed
  // open, so they get the fourth without reconnecting: indexes 0 and 3 of the phone's messages.
  await vi.waitFor(() =>
    expect([first, second]).toEqual([
      [phone[0], phone[3]],
      [phone[0], phone[3]],
    ]),
  );
  // This device belongs to another member, and the inquiries notify the owner.
  expect(office).toEqual([]);
});

test('a server closes although a page still listens', async () => {
  // A separate server, because closing the shared one would break the other tests.
  const {url, close} = await startServer({dataFolder: 'memory'});
  const {body} = await streamOf(url, 'laptop');
  // Set up before closing, so that the rejection already has a handler when the stream breaks.
  const isCutOff = expect(new Response(body).text()).rejects.toThrow();
  await close();
  await isCutOff;
});

test('notifications from a failed transaction are never announced', async () => {
  const records = new Records(':memory:');
  const announced: string[][] = [];
  onNotify(records, notifications => announced.push(notifications.map(({type}: Notification) => type)));
  const tell = (type: string) => notify(records, {user_id: 'u', company_id: 'c', type, mobile_data: {}});
  const fail = () => {
    tell('lost');
    throw new Error('refused');
  };
  expect(() => records.together(fail)).toThrow('refused');
  tell('kept');
  // `kept` is sent after `lost`, so an exact match shows that the first was dropped and not just
  // late.
  await vi.waitFor(() => expect(announced).toEqual([['kept']]));
});
