import {afterAll, beforeAll, expect, test, vi} from 'vitest';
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
  UiPersistenceUtils.createOrUpdateUIPersistence('calendarView', {showPayments: false}, id);
  await vi.waitFor(async () => expect(await sent()).toHaveLength(1));
  UiPersistenceUtils.createOrUpdateUIPersistence('calendarView', {showLeadEvents: false}, id);
  await vi.waitFor(async () => expect(await sent()).toHaveLength(2));

  const value = {showPayments: false, showLeadEvents: false};
  expect((await sent())[1].body).toMatchObject({key: 'calendarView', value});
  expect(UiPersistenceUtils.getUIPersistenceValue('calendarView')?.value).toEqual(value);
});
