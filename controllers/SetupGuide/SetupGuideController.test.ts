/*
 * Runs the older setup guide against a test server and checks its progress, the merging of steps
 * and the reporting of a desktop visit. The completed steps live in memory, in the device's
 * storage and in an entry on the server, and the tests compare these places. The controller
 * doesn't wait for its saves, so the server's entry is polled with `vi.waitFor`.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {AsyncUtils} from '@/core/AsyncUtils';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {connectFeatures} from '../App/connectFeatures';
import {SetupGuideController} from './SetupGuideController';

let server: Awaited<ReturnType<typeof startForTests>>;
let userId: string;

/**
 * Signs in again to read what the server holds, independently of the app's state. It gives
 * undefined if there is no such entry.
 */
const keptByServer = async () => {
  const {user_ui_persistences} = (await server.signIn()).user;
  return user_ui_persistences.find(({key}: {key: string}) => key === 'setupGuideCompletedSteps')?.value;
};

beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

beforeEach(async () => {
  await server.reset();
  userId = (await server.signInApp()).id;
  rootStore.userStore.setUserId(userId);
  await UserController.refreshUser(userId, true, true);
  // This comes last, so that a test starts with no completed steps in memory, whatever the sign-in
  // and the refresh have done.
  SetupGuideController.removeAll();
});

// An owner has five steps, so one of them gives 1 / 5 = 0.2. Without a completed step the result
// is the minimum of 0.08 instead of 0.
test.each([
  {done: [], share: 0.08},
  {done: ['brand_elements'], share: 0.2},
  {done: ['brand_elements', 'send_invoice'], share: 0.2}, // owners don't have the second step
  {done: ['personalize_account', 'visit_desktop', 'check_project', 'brand_elements', 'connect_bank'], share: 1},
])('an owner who has completed $done sees the progress $share', ({done, share}) => {
  for (const step of done) SetupGuideController.setItemChecked(step);
  expect(SetupGuideController.getPercentageCompleted()).toBe(share);
});

test('the completed steps of the device and of the server are merged', async () => {
  SetupGuideController.setItemChecked('check_project');
  // The server's false for `check_project` must not undo the step that the device has completed.
  SetupGuideController.onFetchedUiPersistence([
    {key: 'setupGuideCompletedSteps', value: {visit_desktop: true, check_project: false}},
  ]);

  const both = {visit_desktop: true, check_project: true};
  expect(SetupGuideController.completedSteps).toEqual(both);
  await vi.waitFor(async () => expect(await keptByServer()).toMatchObject(both));
  expect(await AsyncUtils.getComplexObject(ASYNC_STORAGE._SETUP_GUIDE_COMPLETED_STEPS, {})).toEqual(both);
});

test("a member's first visit on the desktop is reported once, and not again after each login", async () => {
  connectFeatures();
  const track = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties');
  const logIn = async () => {
    // Empties the memory only, so what the server keeps has to prevent a second report.
    SetupGuideController.removeAll();
    await UserController.refreshUser(userId, true);
  };
  await logIn();
  expect(track).not.toHaveBeenCalled();

  // Without an entry on the server, the next login counts as the first visit.
  await server.set('user', userId, {user_ui_persistences: []});
  await logIn();
  await vi.waitFor(async () => expect(await keptByServer()).toEqual({visit_desktop: true}));
  await logIn();
  // Comparing the whole list of calls also proves that the third login added none.
  expect(track.mock.calls).toEqual([
    ['action', 'complete_setup_guide_step', {page: 'setup_guide', step: 'visit_desktop'}],
  ]);
});
