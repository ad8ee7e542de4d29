import {expect, test, vi} from 'vitest';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {serviceWithMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {personId} from '@/service/seed/contacts';
import {projectId} from '@/service/seed/projects';
import {type AttachUserData, showAttachUserTo} from './attachUser';

const service = serviceWithMember();
const notices = watchNotices();

/** Chooses somebody as client of a project, by their e-mail. */
async function addClient(workspaceId: string, email: string) {
  let search: AttachUserData | undefined;
  vi.spyOn(NavigationAdapter, 'showModal').mockImplementation(async layout => {
    const [{component}] = layout.stack?.children ?? [];
    search = (component.passProps as {data: AttachUserData}).data;
  });
  vi.spyOn(NavigationAdapter, 'dismissModal').mockResolvedValue(undefined);
  const onAdded = vi.fn();
  await showAttachUserTo({workspaceId, text: 'Add Client', type: 'Client', onAdded});
  await search?.selectItem({email}, 'picker');
  return onAdded;
}

test('somebody who is in the project already is not added again, but can be chosen', async () => {
  const onAdded = await addClient(projectId('Hollis & June'), 'Hollis.Grant@mail.example');
  expect(notices.texts()).toEqual(['Hollis Grant is in this project already']);
  expect(onAdded).toHaveBeenCalledWith(personId('Hollis Grant'));
  expect((await service.requests()).filter(({path}) => path.endsWith('/members'))).toEqual([]);
});

test('a collaborator becomes a client of the same project', async () => {
  const workspaceId = projectId('Okafor Anniversary Dinner');
  await addClient(workspaceId, 'wren.alder@mail.example');
  expect(notices.texts().at(-1)).toBe('Client added');
  const project = WorkspaceController.getWorkspaceById(workspaceId);
  expect(project?.getClients().map(({fullName}) => fullName)).toEqual(['Chidi Okafor', 'Wren Alder']);
});
