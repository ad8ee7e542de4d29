/*
 * Tests the notification and short link endpoints through a running server, signed in as a member
 * who owns seeded data. One server serves all the tests, and its data is reset before each one, so
 * the expected counts, such as six unread, hold whatever an earlier test has changed.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {linkId, linkToken} from '../seed/notifications';
import {projectId} from '../seed/projects';
import {startForTests} from '../testing';

type Row = {_id: string; created_at: string};

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
// The sign-in comes after the reset, so each test works with a member signed in against fresh
// data.
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

const page = async (number: number, anchor?: Row) => {
  // The anchor's time is cut to whole seconds: "2024-05-01T09:30:15.250Z" is sent as
  // "2024-05-01T09:30:15Z". Without an anchor neither key is sent.
  const known = anchor && {lastKnownNotificationId: anchor._id, lastKnownDate: `${anchor.created_at.slice(0, 19)}Z`};
  return (await owner.get('m/notifications', {page: number, limit: 20, ...known})).body;
};

test('no notification comes twice, even when a new one arrives between two pages', async () => {
  const first = await page(0);
  expect(first.unread).toBe(6);
  const [newest, , oldest] = first.mobile_notifications;
  // Stands in for a new arrival: the third row now lies five seconds ahead, so it sorts before the
  // newest row and is later than the anchor.
  await server.set('notification', oldest._id, {created_at: new Date(Date.now() + 5000).toISOString()});

  const rest = [...(await page(1, newest)).mobile_notifications, ...(await page(2, newest)).mobile_notifications];
  const seen = [...first.mobile_notifications, ...rest].map(({_id}: Row) => _id);
  // A set drops duplicates, so a repeated id would make it smaller than the list.
  expect(new Set(seen).size).toBe(seen.length);
});

test('each business of a member has its own notifications', async () => {
  const {_id: ctxc} = (await owner.get(`m/users/${owner.id}`)).body.companies.at(-1);
  const {mobile_notifications, unread} = (await owner.get('m/notifications', {ctxc})).body;
  // Arrays have to match in length, so this business must have exactly one notification, and it is
  // unread.
  expect([mobile_notifications, unread]).toMatchObject([[{company_id: ctxc}], 1]);
});

test('marking notifications as seen updates the unread count, one by one or all at once', async () => {
  const [{_id}] = (await page(0)).mobile_notifications.filter(({seen}: {seen: boolean}) => !seen);
  const mark = async (new_status: string) =>
    (await owner.put(`m/notifications/${_id}/seen_status`, {new_status})).body.unread;
  // The calls run in order: six unread become five, then six again.
  expect([await mark('seen'), await mark('unseen')]).toEqual([5, 6]);
  expect((await owner.put('m/notifications/seen')).body).toMatchObject({unread: 0});
  // Asks again, to check that the change was stored and not just reported.
  expect((await page(0)).unread).toBe(0);
});

test('a short link only opens with its own token, and only for members of its company', async () => {
  const open = async (member: typeof owner, token: string) => member.get(`m/links/${linkId('project')}/${token}`);
  expect((await open(owner, linkToken('project'))).body).toEqual({workspace_id: projectId('Hollis & June')});
  // The token belongs to another link, so even a member of the company gets a 404.
  expect((await open(owner, linkToken('payment'))).status).toBe(404);
  expect((await open(await server.signIn('new'), linkToken('project'))).status).toBe(404);
});
