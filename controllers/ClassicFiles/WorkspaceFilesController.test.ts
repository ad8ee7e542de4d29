/*
 * Runs the controller and the file helpers against a test server and checks what the member sees,
 * what is stored and which requests went out. Faults are set up just before the call that should
 * meet them: `failNext` answers with an error, and `dropNext` loses the request or, with
 * 'afterwards', its response. Most tests then repeat the action, to prove that nothing is
 * refunded, created or sent twice by mistake. The order of faults and calls inside a test
 * therefore matters.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {serverWithMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {classicFileId} from '@/server/seed/classicFiles';
import {projectId} from '@/server/seed/projects';
import {createFile} from './createFile';
import {type FileScreenData, openExistingFile} from './openFile';
import {getFileById, refreshWorkspaceFile} from './storedFiles';
import {WorkspaceFilesController as controller} from './WorkspaceFilesController';

const server = serverWithMember();
const notices = watchNotices();
/**
 * Counts the file update events for all tests here, so `beforeEach` has to reset it together with
 * the notices.
 */
const updated = vi.fn();
AppEventBus.instance.addListener(EVENT.WORKSPACE_FILE._UPDATED, updated);
beforeEach(() => {
  notices.clear();
  updated.mockClear();
});

/**
 * False both for a last notice without a retry and when no notice was shown.
 */
const retries = () => Boolean(notices.shown.at(-1)?.onRetry);
const refundsStarted = async () =>
  (await server.requests()).filter(({method, path}) => method === 'POST' && path.endsWith('client_pending_task'))
    .length;

// The four refunds build on each other: one that is refused, two whose request is lost, and one
// that succeeds.
test('a member can repeat a failed refund only if no money can have been refunded', async () => {
  const file = await refreshWorkspaceFile(classicFileId('Wedding proposal'));
  const [payment] = file.getPayments();

  await controller.refund(file, payment, 1_000_000);
  expect([notices.texts().at(-1), retries()]).toEqual(['Failed refunding payment', true]);

  // A lost request leaves it open whether the refund happened. No retry is offered then, and the
  // file is updated instead to show the true state.
  await server.dropNext('client_pending_task');
  await controller.refund(file, payment, 50);
  expect([notices.texts().at(-1), retries()]).toEqual(['Failed refunding payment', false]);
  // The update isn't finished when `refund` resolves, hence the waiting.
  await vi.waitFor(() => expect(updated).toHaveBeenCalledTimes(1));

  await server.dropNext('client_pending_task');
  await controller.refundMAPPayment(file.id, payment);
  // Two, because the count goes on from the refund before it within this test.
  await vi.waitFor(() => expect(updated).toHaveBeenCalledTimes(2));

  // Taken after the lost requests, so that the comparison covers just the refund of $100.
  const before = await refundsStarted();
  await controller.refund(file, payment, 100);
  expect(notices.texts().at(-1)).toBe('$100 refunded');
  // A lower bound, so that an amount refunded earlier doesn't break the check.
  expect(payment.refundData?.refundedAmount).toBeGreaterThanOrEqual(100);
  expect(await refundsStarted()).toBe(before + 1);
});

test('a failed payment reminder shows the reason', async () => {
  const file = await refreshWorkspaceFile(classicFileId('Retainer invoice'));
  const [{id}] = file.getPayments();
  const remind = () => controller.sendPaymentReminder(file.id, id);
  // Hits the first reminder alone. The second gets through, and the third is refused because the
  // second was sent the same day.
  await server.dropNext(`workspace_files/${file.id}/payments/${id}/reminders`);
  await remind();
  await remind();
  await remind();
  // The progress notice is filtered out, which leaves one outcome for each of the three calls.
  expect(notices.texts().filter(text => text !== 'Sending payment reminder')).toEqual([
    "Can't send payment reminder.",
    'Reminder sent',
    "Can't send payment reminder. You've already sent a reminder to this client today.",
  ]);

  const expired = await refreshWorkspaceFile(classicFileId('Elopement proposal'));
  await controller.sendPaymentReminder(expired.id, expired.getPayments()[0].id);
  expect(notices.texts().at(-1)).toContain('Your client can no longer pay this: it has expired or was cancelled.');
});

test('a failed change replaces the "Updating file..." notice by an error', async () => {
  const {id} = await refreshWorkspaceFile(classicFileId('Engagement proposal'));
  await server.failNext(`workspace_files/${id}`);
  // The failure is both shown and thrown, so a caller of `updateFileDetails` has to handle the
  // rejection but needn't show a notice.
  await expect(controller.updateFileDetails(id, {file_title: 'New'})).rejects.toMatchObject({error: 1001});
  expect(notices.texts()).toEqual(['Updating file...', 'An error occurred, please try again later.']);
  await controller.updateFileTitle(id, 'New');
  expect(getFileById(id)?.title).toBe('New');
});

test.each(['workspace_files/*', 'm/workspaces/*'])(
  'a new file is not created again if %s could not be loaded',
  async path => {
    // The name contains the path, so the two cases ask for different files.
    const file = {fileType: 'invoice', name: `Without ${path}`};
    // Limited to GET, so the creating POST still succeeds and only reading the result fails.
    // `createFile` rejects although the file exists, and the second call has to pick that file up.
    await server.failNext(path, 503, {method: 'GET'});
    await expect(createFile(file)).rejects.toBeDefined();
    await createFile(file);
    const created = (await server.requests()).filter(call => call.path.endsWith('events/file/invoice'));
    expect(created).toHaveLength(1);
  },
);

// The two ways to create a file use different endpoints, so the response is lost on each of them
// once.
test.each([
  {place: 'in its project', path: 'workspaces/*/workspace_files', workspaceId: projectId('Hollis & June')},
  {place: 'with a new project', path: 'events/file/invoice', workspaceId: undefined},
])('a file $place is created once if the response gets lost', async ({path, workspaceId}) => {
  // Matches both endpoints; the dot in `file.invoice` stands for the slash in the path.
  const creations = async () =>
    (await server.requests()).filter(
      call => call.method === 'POST' && /workspace_files$|file.invoice$/.test(call.path),
    );
  const file = {fileType: 'invoice', workspaceId, name: 'Lost and found'};
  // With 'afterwards' the server carries out the request and just the response is lost.
  // `createFile` must find the new file itself rather than post again.
  await server.dropNext(path, {method: 'POST', drop: 'afterwards'});
  const found = await createFile(file);
  expect(getFileById(found.fileId)).toMatchObject({type: 'invoice', workspaceId: found.workspaceId});
  expect(await creations()).toHaveLength(1);
  // Once a file has been delivered, the same request means a new file. Finding the old one again
  // would be wrong here.
  expect((await createFile(file)).fileId).not.toBe(found.fileId);
});

// A file left over from a failed creation may be picked up by the next identical request, but not
// after the member has opened it or it was deleted.
test.each([
  {what: 'could not be read', fate: 'opened'},
  {what: 'could not be read', fate: 'deleted'},
  {what: 'got lost with its response', fate: 'opened'},
])('after a new file that $what was $fate, the same request creates another file', async ({what, fate}) => {
  const workspaceId = projectId('Hollis & June');
  const filesOf = async () => (await WorkspaceController.getWorkspace(workspaceId)).workspaceFiles ?? [];
  const before = (await filesOf()).map(({id}) => id);
  const file = {fileType: 'invoice', workspaceId};
  if (what === 'could not be read') await server.failNext('workspace_files/*', 503, {method: 'GET'});
  else {
    await server.dropNext('workspaces/*/workspace_files', {method: 'POST', drop: 'afterwards'});
    // The project can't be loaded either, so the search for the lost file fails too and
    // `createFile` rejects.
    await server.failNext('m/workspaces/*');
  }
  await expect(createFile(file)).rejects.toBeDefined();
  // The leftover file is the one whose id wasn't in the project before.
  const [unread] = (await filesOf()).filter(({id}) => !before.includes(id));

  // The 404 makes the file look deleted when the next creation tries to read it.
  if (fate === 'deleted') await server.failNext(`workspace_files/${unread.id}`, 404);
  else {
    let open: Promise<unknown> | undefined;
    // No screen is rendered, so the mock calls `getEntity` as the opened screen would. The promise
    // is kept in `open` and awaited below, so that the file has been read before the next
    // creation.
    vi.spyOn(NavigationAdapter, 'showModal').mockImplementation(async ({stack}) => {
      open = (stack.children[0].component.passProps as {data: FileScreenData}).data.getEntity();
    });
    await openExistingFile(unread);
    await open;
  }
  expect((await createFile(file)).fileId).not.toBe(unread.id);
});

test('a member creates a file in an old or a new project, changes its expiration and saves it as a template', async () => {
  const inProject = await createFile({fileType: 'invoice', workspaceId: projectId('Hollis & June')});
  const {workspaceId: hollis} = inProject;
  expect(getFileById(inProject.fileId)).toMatchObject({title: 'Hollis & June invoice', workspaceId: hollis});
  const {fileId, workspaceId} = await createFile({fileType: 'agreement', name: 'Spring wedding'});
  expect(getFileById(fileId)).toMatchObject({title: 'Spring wedding contract', workspaceId});

  // Called without its controller from here on, so it must not depend on `this`.
  const setPeriod = controller.updateFileExpirationSettingAndUpdate;
  // Unlike `updateFileDetails`, a failed expiration resolves and just shows a notice. The stored
  // file must stay as it was.
  await server.failNext(`workspace_files/${fileId}/block`);
  await setPeriod(fileId, 'now');
  expect(notices.texts().at(-1)).toBe('Failed updating expiration');
  expect(getFileById(fileId)?.isFileCanceled()).toBe(false);
  await setPeriod(fileId, 'now');
  expect(getFileById(fileId)?.isFileCanceled()).toBe(true);
  await setPeriod(fileId, 'two_weeks');
  expect(getFileById(fileId)?.getAutoExpirationPeriodSelected()).toBe('two_weeks');
  await setPeriod(fileId, 'never');
  expect(getFileById(fileId)?.getAutoExpirationPeriodSelected()).toBe('never');

  // The first change is slowed down while the second starts right away. The file ends up not
  // cancelled only if the later choice wins, whatever the order of the responses.
  await server.delayNext(`workspace_files/${fileId}/block`, 300);
  await Promise.all([setPeriod(fileId, 'now'), setPeriod(fileId, 'never')]);
  expect((await refreshWorkspaceFile(fileId)).isFileCanceled()).toBe(false);

  expect(await controller.saveTemplate('agreement', fileId, 'Spring contract')).toBe(true);
  // The template is saved but the response is lost. The result must still be true, without a
  // second copy.
  await server.dropNext('companies/*/templates/agreement', {drop: 'afterwards'});
  expect(await controller.saveTemplate('agreement', fileId, 'Spring contract')).toBe(true);
  const titles = (await CompanyController.getTemplates('agreement')).map(({title}) => title);
  // Two saves with the same title give two templates: a repeated title is no reason to skip a
  // save, and the lost response adds no third.
  expect(titles.filter(title => title === 'Spring contract')).toHaveLength(2);
});
