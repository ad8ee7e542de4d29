import {expect, test, vi} from 'vitest';
import {serviceWithMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {personId} from '@/service/seed/contacts';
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
  const onAdded = vi.fn();

  await showAttachUserTo({workspaceId, text: 'Add Client', type: 'Client', onAdded});
  await search?.selectItem({email: 'Hollis.Grant@mail.example'}, 'picker');

  expect(notices.texts()).toEqual(['Hollis Grant is in this project already']);
  expect(onAdded).toHaveBeenCalledWith(personId('Hollis Grant'));
  expect((await service.requests()).filter(({path}) => path.endsWith('/members'))).toEqual([]);
});
