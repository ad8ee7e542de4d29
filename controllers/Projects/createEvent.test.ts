/*
 * Runs project creation against a test server that can fail a request or lose its response. The
 * server, the recorded notices and the spy on `hide` are shared by the tests, so notices and spy
 * calls are cleared before each one.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {serverWithMember, watchNotices} from '@/model/testing';
import {BaseInAppNotification} from '@/navigation/BaseInAppNotification';
import {createEvent} from './createEvent';

const server = serverWithMember();
const notices = watchNotices();
const hide = vi.spyOn(BaseInAppNotification.prototype, 'hide');

beforeEach(() => {
  notices.clear();
  hide.mockClear();
});

const PROJECT = {eventName: 'Ada & Lin'};
const creations = async () => (await server.requests()).filter(({path}) => path.endsWith('/events'));

test("a new project counts as created even if it can't be loaded afterwards", async () => {
  await server.failNext('m/workspaces/*');
  const id = await createEvent(PROJECT);
  expect(WorkspaceController.getWorkspaceById(id)?.eventName).toBe('Ada & Lin');
  expect(notices.texts()).toEqual([]);
});

// The response is dropped after the server has handled the request, so the project exists although
// the client sees a failure. A single creation request shows that it was found again and not
// posted twice.
test('a project whose name ends with a space is found after a lost response', async () => {
  await server.dropNext('events', {drop: 'afterwards'});
  const id = await createEvent({eventName: 'Ada & Lin '});
  expect(WorkspaceController.getWorkspaceById(id)?.eventName).toBe('Ada & Lin');
  expect(await creations()).toHaveLength(1);
});

test('a later attempt hides the error message with the RETRY button of the earlier one', async () => {
  await server.failNext('events');
  expect(await createEvent(PROJECT)).toBeUndefined();
  expect(notices.texts()).toEqual(['Failed creating project']);
  expect(hide).not.toHaveBeenCalled();

  const client = {fullName: 'Ada Moss', email: 'ada@demo.example'};
  expect(await WorkspaceController.createProject({...PROJECT, ...client})).toBeDefined();
  // Compares the notices on which `hide` ran with those shown, by their props, so hiding another
  // notice would fail.
  expect(hide.mock.contexts).toMatchObject(notices.shown.map(props => ({props})));
});
