import {afterAll, beforeAll, expect, test} from 'vitest';
import {deliverAll} from '@/platform/integrations/Outbox';
import {startForTests} from '@/server/testing';
import {IntercomController} from './IntercomController';

let service: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  service = await startForTests();
  await service.connectApp();
});
afterAll(() => service.close());

test('the event of a login belongs to the member who signs in, not to the visitor before', async () => {
  IntercomController.instance.registerUnidentifiedUser();
  IntercomController.instance.setUser({id: 'mara'}, 'signed in');
  await deliverAll();
  const entries = (await service.outside('support_chat')).flatMap(parcel => parcel.entries);
  expect(entries.find(({name}) => name === 'signed in')).toMatchObject({user: {user_id: 'mara'}});
});
