/*
 * Tests the loading of banking data against a test server with a signed-in member, using the real
 * store and controllers. The cases cover a partial failure with a retry, a member who leaves
 * during loading, and the sign-in at the bank.
 */
import {beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {GraphQLClient} from '@/core/GraphQLClient';
import {serverWithMember} from '@/model/testing';
import {notices} from '@/navigation/notices';
import {cookieJar} from '@/platform/cookies/index.node';
import {rootStore} from '@/stores/rootStore';
import {FinanceController} from './FinanceController';
import {FinanceTransactionsService} from './FinanceTransactionsService';
import {loadBanking} from './loadBanking';
import {loadCustomer} from './loadCustomer';

const {financeStore} = rootStore;
/**
 * Only watched, not replaced: the real notice function still runs.
 */
const tell = vi.spyOn(notices, 'failure');

const server = serverWithMember();
beforeAll(() => server.keepCookies());
// The store and the client outlive a test, so both are set up again before each one.
beforeEach(() => {
  GraphQLClient.init(server.url);
  financeStore.dispose();
  tell.mockClear();
});

test('if one request fails, the other data is shown, and the next attempt loads the rest', async () => {
  // Fails one call only, so the second loadBanking below reaches the real method.
  vi.spyOn(FinanceTransactionsService, 'getAllAuthorizations').mockRejectedValueOnce({type: 'serverError'});
  await loadBanking();
  expect(financeStore.loadStatus).toBe('failed');
  expect(financeStore.authorizations).toHaveLength(0);
  expect(financeStore.transactions).not.toHaveLength(0);
  // The customer was loaded before the activity failed, which is why the message may say that the
  // balance is correct. The retry action is loadBanking itself.
  expect(tell).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('Your balance is correct.'), loadBanking);

  await loadBanking();
  expect(financeStore.loadStatus).toBe('ready');
  expect(financeStore.authorizations).not.toHaveLength(0);
});

test('a member who has left gets no error', async () => {
  server.duringNext('/api/graphql', () => financeStore.dispose());
  await server.failNext('/api/graphql');
  await loadBanking();
  // The store was emptied during the request, so this attempt no longer counts, and loadBanking
  // returns before it sets 'failed' or shows a notice.
  expect(financeStore.loadStatus).toBe('loading');
  expect(tell).not.toHaveBeenCalled();
});

test.each([true, false])(
  'a member without a session at the bank is signed in there (phone code required: %s)',
  async isAsked => {
    vi.spyOn(FinanceController, 'is2FAEnabled').mockReturnValue(isAsked);
    // Without cookies there is no session. If a code is required, loadCustomer signs in only after
    // the first fetch was refused as unauthorized; otherwise it signs in before fetching.
    cookieJar.clear();
    await loadCustomer();
    expect(FinanceController.getCustomer()?.id).toBeTruthy();
  },
);
