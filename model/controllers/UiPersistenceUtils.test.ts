/*
 * Checks that UI settings end up the same in memory and on a test server, whatever the order in
 * which responses arrive. The tests change an entry through createOrUpdateUIPersistence and then
 * hand server records to updateUiPersistenceInMemory themselves, so they decide when a response
 * "arrives". The store and the server are reset before each test, while the counter behind
 * nextMoment keeps running.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {UiPersistenceUtils} from './UiPersistenceUtils';

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
});

beforeEach(async () => {
  rootStore.persistenceStore.dispose();
  await server.reset();
});

afterAll(() => server.close());

test('each change builds on the one before, in memory and on the server', async () => {
  const {id} = await server.signInApp();
  const sent = async () => (await server.requests()).filter(({path}) => path.endsWith('/ui_persistence'));
  expect(UiPersistenceUtils.getUIPersistenceValue('calendarView')).toBeUndefined();

  UiPersistenceUtils.updateUiPersistenceInMemory([{key: 'calendarView', value: {showPayments: true}}]);
  await UiPersistenceUtils.createOrUpdateUIPersistence('calendarView', {showPayments: false}, id);
  await UiPersistenceUtils.createOrUpdateUIPersistence('calendarView', {showLeadEvents: false}, id);

  const value = {showPayments: false, showLeadEvents: false};
  // The second request was given only showLeadEvents, yet carries showPayments too, because the
  // fields are merged into the entry in memory first.
  expect((await sent())[1].body).toMatchObject({key: 'calendarView', value});
  expect(UiPersistenceUtils.getUIPersistenceValue('calendarView')?.value).toEqual(value);
});

test('a change before the record is loaded keeps the stored fields', async () => {
  const {id, get} = await server.signInApp();
  const kept = {showPayments: false, toggledTeamMembers: {ann: true}};
  // Writes to the server only, so the app doesn't know these fields yet.
  await UiPersistenceUtils.updateUiPersistence('calendarView', kept, id);

  // Awaiting this here would hang: the request waits for the record, which arrives only with the
  // call below.
  const change = UiPersistenceUtils.createOrUpdateUIPersistence('calendarView', {showLeadEvents: false}, id);
  expect(UiPersistenceUtils.getUIPersistenceValue('calendarView')?.value).toEqual({showLeadEvents: false});
  const askedAt = UiPersistenceUtils.nextMoment();
  const asked = await get(`users/${id}`);
  UiPersistenceUtils.updateUiPersistenceInMemory(asked.body.user_ui_persistences, id, askedAt);
  await change;
  const all = {...kept, showLeadEvents: false};
  const {body} = await get(`users/${id}`);
  expect(body.user_ui_persistences).toContainEqual({key: 'calendarView', value: all});

  // The same response again, as if it arrived after the change was saved, or even after a newer response.
  const deliverOldResponse = () => {
    UiPersistenceUtils.updateUiPersistenceInMemory(asked.body.user_ui_persistences, id, askedAt);
    return UiPersistenceUtils.getUIPersistenceValue('calendarView')?.value;
  };
  // If askedAt is 5, the change was saved at 6. Since 6 is not below 5, the change is still kept
  // and is merged into the old response again.
  expect(deliverOldResponse()).toEqual(all);
  UiPersistenceUtils.updateUiPersistenceInMemory(body.user_ui_persistences, id);
  // The newer record was taken at 7, so the response of 5 is now ignored.
  expect(deliverOldResponse()).toEqual(all);
});

test('sends changes of an entry in their order, and keeps them when an older record arrives', async () => {
  const {id, get} = await server.signInApp();
  UiPersistenceUtils.updateUiPersistenceInMemory([], id);
  // Without the queue for each key, the second request would overtake this one.
  await server.delayNext(`users/${id}/ui_persistence`, 100);
  const first = UiPersistenceUtils.createOrUpdateUIPersistence('tour', {isSeen: false, page: 1}, id);
  const second = UiPersistenceUtils.createOrUpdateUIPersistence('tour', {isSeen: true}, id);
  UiPersistenceUtils.updateUiPersistenceInMemory([{key: 'tour', value: {isSeen: false, language: 'en'}}], id);
  expect(UiPersistenceUtils.getUIPersistenceValue('tour')?.value).toEqual({isSeen: true, page: 1, language: 'en'});

  UiPersistenceUtils.updateUiPersistenceInMemory([], 'another member');
  expect(UiPersistenceUtils.getUIPersistenceValue('tour')).toBeUndefined();
  await Promise.all([first, second]);
  const {body} = await get(`users/${id}`);
  // The language is missing because the second request took its entry before that record arrived.
  expect(body.user_ui_persistences).toContainEqual({key: 'tour', value: {isSeen: true, page: 1}});
});
