/*
 * Plays through adding a person to a project: the picker is opened, a search hit is chosen, and
 * then the notices, requests and members are checked. Navigation is replaced by spies, while the
 * controllers work against the test server. The notices are shared by all tests and are cleared
 * before each one.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import type {ContactFormData} from '@/controllers/Contacts/contactForm';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {serverWithMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {personId} from '@/server/seed/contacts';
import {projectId} from '@/server/seed/projects';
import {contactOf, entriesOf} from '@/src/routes/private/Contacts/InteractWithUser/contactEntries';
import {type AttachUserData, type ContactHit, showAttachUserTo} from './attachUser';

const server = serverWithMember();
const notices = watchNotices();
beforeEach(() => void notices.clear());

/**
 * No screen is rendered, so the spy catches the `data` that the picker would receive, and
 * `selectItem` is called as a tap would do it. The spies must be set before the picker opens.
 * Returns the `onAdded` mock, so that a test can see whom it was called with.
 */
async function choose(workspaceId: string, hit: ContactHit, type?: AttachUserData['type']) {
  let search: AttachUserData | undefined;
  vi.spyOn(NavigationAdapter, 'showModal').mockImplementation(async layout => {
    const [{component}] = layout.stack?.children ?? [];
    search = (component.passProps as {data: AttachUserData}).data;
  });
  vi.spyOn(NavigationAdapter, 'dismissModal').mockResolvedValue(undefined);
  const onAdded = vi.fn();
  await showAttachUserTo({workspaceId, text: 'Add participant', type, onAdded});
  await search?.selectItem(hit, 'picker');
  return onAdded;
}
const addClient = (workspaceId: string, email: string) => choose(workspaceId, {email}, 'Client');

test("a person who is already in the project can be chosen, but isn't added again", async () => {
  // The capitals in the address check that the comparison ignores case.
  const onAdded = await addClient(projectId('Hollis & June'), 'Hollis.Grant@mail.example');
  expect(notices.texts()).toEqual(['Hollis Grant is already in this project']);
  expect(onAdded).toHaveBeenCalledWith(personId('Hollis Grant'));
  // The notice alone wouldn't prove that nothing was sent, so the requests are searched too.
  expect((await server.requests()).filter(({path}) => path.endsWith('/members'))).toEqual([]);
});

test('a collaborator becomes a client of the same project', async () => {
  const workspaceId = projectId('Okafor Anniversary Dinner');
  await addClient(workspaceId, 'wren.alder@mail.example');
  // Only the last notice counts, since one about the ongoing request may come before it.
  expect(notices.texts().at(-1)).toBe('Client added');
  const project = WorkspaceController.getWorkspaceById(workspaceId);
  expect(project?.getClients().map(({fullName}) => fullName)).toEqual(['Chidi Okafor', 'Wren Alder']);
});

test('a contact with an account but no company is added from a prefilled form, as the same person', async () => {
  const planner = await server.signIn('birthday');
  const {email} = planner.user;
  const made = await UserController.createOrUpdateUser({fullName: 'Bea Winter', email, phoneNumber: '212 555 0100'});
  const [orig] = await UserController.getUsersByKey(email);
  const open = vi.spyOn(NavigationAdapter, 'push').mockResolvedValue(true);
  const workspaceId = projectId('Rosewood Gala');
  // No type is given, so the contact's own kind decides. The address is known, and the form opens
  // only because the company details are missing.
  const onAdded = await choose(workspaceId, {email, orig});

  // The second argument of `push` is the layout, which carries the form's data.
  const {data} = open.mock.calls[0][1].component.passProps as {data: ContactFormData};
  const shown = data.getUserFields();
  expect(shown).toMatchObject({fullName: 'Bea Winter', email, phoneNumber: '212 555 0100'});
  // Submits the unchanged form by hand. The same `contactId` shows that the existing contact was
  // used and no second one made.
  await expect(data.onSubmit(contactOf(entriesOf(shown), shown, data.type))).resolves.toMatchObject({
    contactId: made?.contactId,
  });
  expect(onAdded).toHaveBeenCalledWith(planner.id);
  expect(
    WorkspaceController.getWorkspaceById(workspaceId)
      ?.getClients()
      .map(({id}) => id),
  ).toContain(planner.id);
});
