import {afterAll, beforeAll, expect, test} from 'vitest';
import {startForTests} from '@/service/testing';
import {UiPersistenceUtils} from './UiPersistenceUtils';

let service: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  service = await startForTests();
});

afterAll(() => service.close());

test('each change starts from the one before, in memory and at the server', async () => {
  const {id} = await service.signInApp();
  const sent = async () => (await service.requests()).filter(({path}) => path.endsWith('/ui_persistence'));
  expect(UiPersistenceUtils.getUIPersistenceValue('calendarView')).toBeUndefined();

  UiPersistenceUtils.updateUiPersistenceInMemory([{key: 'calendarView', value: {showPayments: true}}]);
  await UiPersistenceUtils.createOrUpdateUIPersistence('calendarView', {showPayments: false}, id);
  await UiPersistenceUtils.createOrUpdateUIPersistence('calendarView', {showLeadEvents: false}, id);

  const value = {showPayments: false, showLeadEvents: false};
  expect((await sent())[1].body).toMatchObject({key: 'calendarView', value});
  expect(UiPersistenceUtils.getUIPersistenceValue('calendarView')?.value).toEqual(value);
});

test('changes of one entry arrive in their order, and outlive a record that does not know them', async () => {
  const {id, get} = await service.signInApp();
  UiPersistenceUtils.updateUiPersistenceInMemory([], id);
  await service.delayNext(`users/${id}/ui_persistence`, 100);
  const first = UiPersistenceUtils.createOrUpdateUIPersistence('tour', {isSeen: false, page: 1}, id);
  const second = UiPersistenceUtils.createOrUpdateUIPersistence('tour', {isSeen: true}, id);
  UiPersistenceUtils.updateUiPersistenceInMemory([{key: 'tour', value: {isSeen: false, language: 'en'}}], id);
  expect(UiPersistenceUtils.getUIPersistenceValue('tour')?.value).toEqual({isSeen: true, page: 1, language: 'en'});

  UiPersistenceUtils.updateUiPersistenceInMemory([], 'another member');
  expect(UiPersistenceUtils.getUIPersistenceValue('tour')).toBeUndefined();
  await Promise.all([first, second]);
  const {body} = await get(`users/${id}`);
  expect(body.user_ui_persistences).toContainEqual({key: 'tour', value: {isSeen: true, page: 1}});
});
