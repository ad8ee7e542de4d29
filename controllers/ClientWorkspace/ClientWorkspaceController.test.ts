import {afterAll, beforeAll, expect, test} from 'vitest';
import {signInMember} from '@/model/testing';
import {startForTests} from '@/service/testing';
import {rootStore} from '@/stores/rootStore';
import {ClientWorkspaceController} from './ClientWorkspaceController';

let service: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  service = await startForTests();
});
afterAll(() => service.close());

test('a contact that comes late does not take the place of the one opened since', async () => {
  const owner = await signInMember(service);
  const {body} = await owner.get(`user/${owner.id}/contacts`, {text: ''});
  const [first, second] = body.data.map((one: {user: {contact_id: string}}) => one.user.contact_id);
  await service.delayNext(`contacts/${first}`, 300);

  const late = ClientWorkspaceController.fetchData(first);
  await ClientWorkspaceController.fetchData(second);
  await late;

  expect(rootStore.clientWorkspaceStore).toMatchObject({contactDetails: {id: second}, isError: false});
});
