/*
 * Runs the controller against a test server that holds back one contact, to check that the order
 * of the requests, not of the responses, decides what the store keeps.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {signInMember} from '@/model/testing';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {ClientWorkspaceController} from './ClientWorkspaceController';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

test('a contact that loads late does not replace the contact that was opened after it', async () => {
  const owner = await signInMember(server);
  const {body} = await owner.get(`user/${owner.id}/contacts`, {text: ''});
  const [first, second] = body.data.map((one: {user: {contact_id: string}}) => one.user.contact_id);
  await server.delayNext(`contacts/${first}`, 300);

  // Not awaited yet, so that the second request starts while this one is still delayed.
  const late = ClientWorkspaceController.fetchData(first);
  await ClientWorkspaceController.fetchData(second);
  // The late call still resolves with its own contact, although the store ignores it.
  expect(await late).toMatchObject({id: first});

  expect(rootStore.clientWorkspaceStore).toMatchObject({contactDetails: {id: second}, isError: false});
});
