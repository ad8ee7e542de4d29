import {expect, test, vi} from 'vitest';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {serviceWithMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {projectId} from '@/service/seed/projects';
import {type AttachUserData, showAttachUserTo} from './attachUser';

const service = serviceWithMember();
const notices = watchNotices();
const workspaceId = projectId('Hollis & June');

test('somebody who is in the project already is not added again, but can be chosen', async () => {
  let search: AttachUserData | undefined;
  vi.spyOn(NavigationAdapter, 'showModal').mockImplementation(async layout => {
    const [{component}] = layout.stack?.children ?? [];
    search = (component.passProps as {data: AttachUserData}).data;
  });
  vi.spyOn(NavigationAdapter, 'dismissModal').mockResolvedValue(undefined);
  await WorkspaceController.getWorkspace(workspaceId);
  const client = WorkspaceController.getWorkspaceById(workspaceId)?.members?.find(({fullName}) =>
    fullName?.startsWith('Hollis'),
  );
  const onAdded = vi.fn();

  await showAttachUserTo({workspaceId, text: 'Add Client', type: 'Client', onAdded});
  await search?.selectItem({email: client?.email?.toUpperCase()}, 'picker');

  expect(notices.texts()).toEqual(['Hollis Grant is in this project already']);
  expect(onAdded).toHaveBeenCalledWith(client?.id);
  expect((await service.requests()).filter(({path}) => path.endsWith('/members'))).toEqual([]);
});
