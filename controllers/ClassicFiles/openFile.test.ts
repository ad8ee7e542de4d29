/*
 * Tests how files open, what their menus offer and how an older version is left, against a seeded
 * test server. The navigation methods are replaced by spies, so no screen opens: a test takes the
 * layout from the last call of a spy and plays the part of the screen or the member by calling the
 * callbacks in its props, such as `getEntity`. The server's list of requests shows whether
 * something was loaded again.
 */
import {beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import {serverWithMember} from '@/model/testing';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {notices} from '@/navigation/notices';
import {Navigation} from '@/platform/navigation';
import {classicFileId} from '@/server/seed/classicFiles';
import {projectId} from '@/server/seed/projects';
import {getWorkspaceFileVersion, leaveOldVersion} from './fileDetails';
import {fileMenu} from './fileMenu';
import {getTopRightButtons} from './fileTopBar';
import {type FileScreenData, openNewFile} from './openFile';
import {showFile} from './showFile';
import {getFileById, refreshWorkspaceFile} from './storedFiles';

const server = serverWithMember();
const pushed = vi.spyOn(Navigation, 'push').mockImplementation(async () => 'pushed');
const popped = vi.spyOn(Navigation, 'pop').mockResolvedValue();
const shown = vi.spyOn(Navigation, 'showModal').mockImplementation(async () => 'shown');
const overlay = vi.spyOn(Navigation, 'showOverlay').mockImplementation(async () => 'overlay');
vi.spyOn(ActionSheetPresenter, 'showActionSheetWithOptions').mockResolvedValue();
// Clearing forgets the calls but keeps the mocked results. Without it, counts such as
// `toHaveBeenCalledTimes(1)` would include the calls of earlier tests.
beforeEach(() => {
  for (const spy of [pushed, popped, shown, overlay]) spy.mockClear();
});

// biome-ignore lint/suspicious/noExplicitAny: the layouts have different types
const screenIn = (call?: any[]) => call?.at(-1);

// `toEqual` compares the whole list, so a missing, additional or moved entry fails the test.
// "Dinner proposal" has an older version and a draft, as the next test shows, and its menu has two
// more entries than that of "Engagement proposal".
test.each([
  ['Engagement proposal', ['Payment & expiration settings', 'Edit cover', 'Save as new template']],
  [
    'Dinner proposal',
    ['Payment & expiration settings', 'Switch Version', 'Edit cover', 'Save as new template', 'Discard draft'],
  ],
  ['Our contract', ['Edit contract expiration', 'Edit cover', 'Save as new template']],
])('the menu of "%s" offers %j', async (title, entries) => {
  const file = await refreshWorkspaceFile(classicFileId(title));
  expect(fileMenu(file, 'screen').map(entry => entry.title)).toEqual(entries);
  // Taken from the end, because the "edit" button may or may not come before the menu.
  expect(getTopRightButtons(file, 'white').at(-1)).toMatchObject({accessibilityLabel: 'File menu'});
});

test('the newest version is shown again after the member has closed an older one', async () => {
  const file = await refreshWorkspaceFile(classicFileId('Dinner proposal'));
  // The result is ignored on purpose: the `file` from above must itself change to version 1, as
  // screens hold on to the same object.
  await getWorkspaceFileVersion(file.id, 1);
  expect([file.fileVersion, file.getFileStatus()]).toEqual([1, 'Signed']);
  await leaveOldVersion(file.id);
  expect([file.fileVersion, file.getFileStatus()]).toEqual([2, 'Draft']);

  const reads = async () => (await server.requests()).filter(({path}) => path.includes('workspace_files/')).length;
  const before = await reads();
  await leaveOldVersion(file.id);
  // Leaves version 1 of a file whose newest version is expected to be no older, so loading version
  // 1 is the one request here. The calls before and after this line must add none: the first file
  // already shows its newest version, and the last call names no file.
  await leaveOldVersion((await getWorkspaceFileVersion(classicFileId('Wedding invoice'), 1)).id);
  await leaveOldVersion();
  expect(await reads()).toBe(before + 1); // only the request for the older version
});

test('a file that is not loaded yet opens by its id, and a deleted one shows an error', async () => {
  await showFile(classicFileId('Wedding invoice'));
  // Without a component id the file opens as a modal, so its screen is the first child of a stack.
  const {component} = screenIn(shown.mock.lastCall).stack.children[0];
  const data: FileScreenData = component.passProps.data;
  expect(component.name).toBe('private/invoice/interact/view');
  expect(data).toMatchObject({isModal: true, type: 'draft', isOpeningStandaloneFile: true});
  expect(await data.getEntity()).toMatchObject({fileId: classicFileId('Wedding invoice')});

  // No file has this id. The modal count stays at the 1 from the invoice above, and the error
  // arrives as an overlay.
  await showFile('gone');
  expect(shown).toHaveBeenCalledTimes(1);
  expect(screenIn(overlay.mock.lastCall).component.passProps.data.title).toBe('Sorry Mara');
});

test('an error that appears while a file loads stays visible after the file has opened', async () => {
  // Makes every component look like an overlay, which has to be undone afterwards so that later
  // tests get the real answer.
  const presented = vi.spyOn(Navigation, 'presentationOf').mockReturnValue('overlay');
  onTestFinished(() => presented.mockRestore());
  const hidden = vi.spyOn(Navigation, 'dismissOverlay').mockResolvedValue();
  // Not awaited yet: the failure notice must appear while the file is still loading. Awaiting here
  // would show it after the opening and test nothing.
  const opening = showFile(classicFileId('Wedding invoice'));
  notices.failure('Failed sending message', () => {});
  await opening;
  expect(hidden).not.toHaveBeenCalled();
});

test('the screen of a new file opens at once and creates the file, and without a project the member chooses one first', async () => {
  const workspaceId = projectId('Hollis & June');
  await openNewFile({componentId: 'list', fileType: 'agreement', workspaceId});
  const data: FileScreenData = screenIn(pushed.mock.lastCall).component.passProps.data;
  expect(data).toMatchObject({type: 'blank', workspaceId, isModal: false});
  // The file is created by this call and not by opening the screen, so its id is known only now.
  const {fileId} = await data.getEntity();
  expect(getFileById(fileId)).toMatchObject({type: 'agreement', workspaceId});

  await openNewFile({componentId: 'list', fileType: 'invoice'});
  const chooser = screenIn(pushed.mock.lastCall).component;
  expect(chooser.options.topBar.title.text).toBe('What project is this for?');
  // Continues without a project. The `null` id becomes `undefined` and the missing name falls back
  // to "Draft", which gives the title "Draft invoice".
  chooser.passProps.data.onWorkspaceChosenCallback(undefined, null, 'chooser');
  // The callback isn't awaited, so the test waits for the third push: the first was the agreement,
  // the second the chooser. The chooser is popped later still, once the invoice is open, hence the
  // second wait below.
  await vi.waitFor(() => expect(pushed).toHaveBeenCalledTimes(3));
  const title = screenIn(pushed.mock.lastCall).component.options.topBar.title.component;
  expect(title.passProps.data).toMatchObject({fileName: 'Draft invoice', fileStatus: 'Draft'});
  await vi.waitFor(() => expect(popped).toHaveBeenCalledExactlyOnceWith('chooser'));
});
