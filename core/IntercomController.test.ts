/*
 * Checks against a test server that a login event reaches the support chat under the new member's
 * id, even if a visitor was registered just before.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {deliverAll} from '@/platform/integrations/Outbox';
import {startForTests} from '@/server/testing';
import {IntercomController} from './IntercomController';

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
  await server.connectApp();
});
afterAll(() => server.close());

test('the event of a login belongs to the member who signs in, not to the visitor before', async () => {
  IntercomController.instance.registerUnidentifiedUser();
  IntercomController.instance.setUser({id: 'mara'}, 'signed in');
  // Chat entries wait in an outbox, so they must be delivered before the server can be asked for
  // them.
  await deliverAll();
  const entries = (await server.outside('support_chat')).flatMap(parcel => parcel.entries);
  expect(entries.find(({name}) => name === 'signed in')).toMatchObject({user: {user_id: 'mara'}});
});
