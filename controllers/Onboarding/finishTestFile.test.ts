/*
 * Checks the last steps of onboarding against a test server that can be told to fail chosen
 * requests. The navigation to the setup guide and the action sheet are spies, so the tests look at
 * whether and how often they were opened. Emails and created files are counted on the server.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {LOG_IN_ROOT} from '@/constants/AppConstants/LOG_IN_ROOT';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {AppEventBus} from '@/core/AppEventBus';
import {serverWithMember} from '@/model/testing';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {rootStore} from '@/stores/rootStore';
import {sendTestFile, skipTestFile} from './finishTestFile';
import {letNewMemberIn} from './letNewMemberIn';

const server = serverWithMember();
const openGuide = vi.spyOn(LoginNavigation, 'openSetupGuide').mockResolvedValue();
const openSheet = vi.spyOn(ActionSheetPresenter, 'showActionSheetOverlay').mockResolvedValue();

// Call counts start at zero for each test, while the spies keep their mocked results.
beforeEach(() => {
  vi.clearAllMocks();
});

test("a member who skips the test file gets to the setup guide, even if the file can't be created", async () => {
  await server.failNext('users/*', 503, {method: 'PUT', times: 9});
  await skipTestFile('screen');
  expect(openGuide).toHaveBeenCalledWith('screen');
});

test("a test email that wasn't sent shows an error, and two taps on the retry send only one email", async () => {
  await server.failNext('client_pending_task');
  await sendTestFile('screen');
  expect(openSheet).not.toHaveBeenCalled();
  expect(shownAlerts.at(-1)?.title).toBe('Oops...');

  // Both calls start before either has finished, as with a quick double tap.
  await Promise.all([sendTestFile('screen'), sendTestFile('screen')]);
  expect(openSheet).toHaveBeenCalledTimes(1);
  expect(await server.outbox()).toHaveLength(1);
  // One creation request for all three calls shows that a retry takes the file from the store
  // instead of making another.
  const made = (await server.requests()).filter(({path}) => path.endsWith('flow/instance'));
  expect(made).toHaveLength(1);
});

test('after the setup guide, a loading overlay stays until the tabs are open', async () => {
  let isCovered = false;
  // The listener plays the part of the tabs. It notes whether the overlay is still wanted and then
  // clears the flag that letNewMemberIn waits for; without that, the await below would not end.
  const tabs = AppEventBus.instance.addListener(LOG_IN_ROOT, () => {
    isCovered = LoadingViewController.isWanted;
    rootStore.loginStore.setIsLoginInProgress(false);
  });
  await letNewMemberIn();
  tabs.remove();
  expect([isCovered, LoadingViewController.isWanted]).toEqual([true, false]);
});
