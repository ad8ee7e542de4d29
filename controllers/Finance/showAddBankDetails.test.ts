/*
 * Tests which screen is shown for a company's bank status, and what happens when the member closes
 * the web page. The web page and the modal are replaced by spies, while the company is really read
 * from the test server. Changing the server alone does not change the app's store: a test has to
 * load the company again, or close the page, which does so.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {serverWithMember} from '@/model/testing';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {ids} from '@/server/seed/ids';
import {showAddBankDetails} from './showAddBankDetails';

const server = serverWithMember();
/**
 * No page opens, but the spy keeps the options it was given, so a test can call `onClose` itself.
 */
const page = vi.spyOn(WebViewScreens, 'showDefaultWebView').mockResolvedValue();
const modal = vi.spyOn(Navigation, 'showModal').mockResolvedValue('modal');
/**
 * Still calls the real method; the spy is there to give access to the promise of the latest
 * loading.
 */
const reading = vi.spyOn(CompanyController, 'updateCurrentCompany');
const tracked = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties');

const bankIs = (bank_verification_status: string) => server.set('company', ids.studio, {bank_verification_status});
const successes = () => tracked.mock.calls.filter(([kind]) => kind === 'success');

/** Opens the web page, changes the bank account's status as if the member had done it there, and closes the page. */
async function leavePage(statusNow?: string) {
  await showAddBankDetails('settings');
  // Changed only after the page was opened, so the store still has the old status when the page
  // closes. That difference is what the tracking depends on.
  if (statusNow) await bankIs(statusNow);
  page.mock.lastCall?.[0].onClose?.();
  // `onClose` returns no promise, so this waits for the latest loading of the company instead. A
  // failed loading does not throw here, which lets a test check the state afterwards.
  await Promise.allSettled([reading.mock.results.at(-1)?.value]);
}

// `reading` needs no clearing, because only its last result is used.
beforeEach(() => {
  SetupGuideController.removeAll();
  for (const spy of [page, modal, tracked]) spy.mockClear();
});

test('a company without a bank account first sees the benefits of one', async () => {
  await bankIs('no_bank');
  await CompanyController.updateCurrentCompany();
  await showAddBankDetails('settings');
  expect(page).not.toHaveBeenCalled();
  const [{stack}] = modal.mock.lastCall as unknown as [{stack: {children: [{component: {name: string}}]}}];
  expect(stack.children[0].component.name).toBe(PrivateRoutes.BankAccountValuePropositionScreen);
});

test('a completed bank account completes the step of the setup guide, and is tracked once', async () => {
  await bankIs('exists_bank_issue');
  await CompanyController.updateCurrentCompany();

  await leavePage('completed');
  expect(successes()).toHaveLength(1);
  expect(SetupGuideController.isItemChecked('connect_bank')).toBe(true);

  // The status was already completed before this visit, so closing the page must not count as a
  // second success.
  await leavePage();
  expect(successes()).toHaveLength(1);
});

test('the status of the bank account stays if it cannot be loaded again', async () => {
  await CompanyController.updateCurrentCompany();
  // Makes sure of the starting point; without it, the same check at the end would say nothing
  // about the failed loading.
  expect(CompanyStoreController.isCompletedBankVerification()).toBe(true);
  await server.failNext(`companies/${ids.studio}`);
  await leavePage();
  expect(CompanyStoreController.isCompletedBankVerification()).toBe(true);
});
