import {beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {GraphQLClient} from '@/core/GraphQLClient';
import {serverWithMember, signInMember} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {rootStore} from '@/stores/rootStore';
import {FinanceAuthController} from './FinanceAuthController';
import {FinanceController} from './FinanceController';

const service = serverWithMember();
let cookieJar: Map<string, string>;

beforeAll(async () => {
  cookieJar = await service.keepCookies();
});
beforeEach(() => {
  cookieJar.clear();
  GraphQLClient.init(service.url);
  vi.restoreAllMocks();
  vi.spyOn(NavigationAdapter, 'push').mockResolvedValue(true);
});

const CALLBACK = '/api/auth/callback/qn-token';
const callbacks = async () => (await service.requests()).filter(({path}) => path === CALLBACK);

test('after the sign-in the bank knows the member, after the logout nobody', async () => {
  await expect(FinanceController.fetchCustomer()).rejects.toThrow('Failed fetching finance customer');

  await FinanceAuthController.login();
  await FinanceController.fetchCustomer();
  await FinanceController.fetchDebitCards();
  expect(FinanceController.getCustomer()?.primaryAccount.availableBalance).toBeGreaterThan(0);
  expect(rootStore.financeStore.debitCards).toContainEqual(
    expect.objectContaining({type: 'businessVirtualDebitCard', status: 'Active', last4Digits: '4417'}),
  );

  await FinanceAuthController.logout();
  expect(cookieJar.size).toBe(0);
  await expect(FinanceController.fetchCustomer()).rejects.toThrow();
});

test('the session at the bank ends with that of the member', async () => {
  const {delete: end} = await signInMember(service);
  await FinanceAuthController.login();
  await end('users/tokens');
  await expect(FinanceController.fetchDebitCards()).rejects.toThrow('Failed fetching customer cards');
});

test('the bank lets nobody in whom another page has sent, and takes its cookies back', async () => {
  const {headers} = await signInMember(service);
  const credentials = {token: headers['QN-Api-Auth-Token'], userId: headers['QN-Api-User-Id']};
  expect((await service.post(CALLBACK, {...credentials, csrfToken: 'guessed'})).status).toBe(403);

  await FinanceAuthController.login();
  const held = [...cookieJar];
  await service.post('/api/auth/signout');
  expect([...cookieJar.values()].join('')).toBe('');
  for (const [name, value] of held) cookieJar.set(name, value);
  await expect(FinanceController.fetchDebitCards()).rejects.toThrow('Failed fetching customer cards');
});

test.each([
  {what: 'another host', callbackUrl: 'https://elsewhere.example/api/auth/callback'},
  {what: 'another port', callbackUrl: 'http://127.0.0.1:1/api/auth/callback'},
  {what: 'a look-alike', callbackUrl: 'http://127.0.0.1@elsewhere.example/'},
])('the token of the member is not sent to $what', async ({callbackUrl}) => {
  await service.failNext('/api/auth/providers', 200, {body: {qnTokenAuthentication: {callbackUrl}}});
  const fetch = vi.spyOn(globalThis, 'fetch');
  await expect(FinanceAuthController.login()).rejects.toThrow('foreign address');
  expect(fetch.mock.calls.map(([address]) => String(address))).not.toContain(callbackUrl);
});

test('a refused sign-in fails with the refusal', async () => {
  await service.failNext(CALLBACK, 401);
  await expect(FinanceAuthController.login()).rejects.toMatchObject({details: {code: 401}});
  expect(await callbacks()).toHaveLength(1);
});

test('a member without an account at the bank learns nothing of that of a colleague', async () => {
  await signInMember(service, 'member');
  await FinanceAuthController.login();
  await expect(FinanceController.fetchCustomer()).rejects.toThrow('Failed fetching finance customer');
  expect(FinanceController.getCustomer()).toBeNull();
});

test('one card of an unknown kind leaves the cards as they were', async () => {
  await FinanceAuthController.login();
  await FinanceController.fetchDebitCards();
  const before = rootStore.financeStore.debitCards;
  const cards = [{id: '1', type: 'businessDebitCard', attributes: {last4Digits: '1234', status: 'Melted'}}];
  await service.failNext('/api/graphql', 200, {body: {data: {cards}}});
  await expect(FinanceController.fetchDebitCards()).rejects.toThrow('Failed fetching customer cards');
  expect(rootStore.financeStore.debitCards).toBe(before);
});

test('the code that came by phone opens the account', async () => {
  await FinanceController.begin2FA('codeScreen');
  const {channel, body} = (await service.outbox()).at(-1) ?? {};
  expect(channel).toBe('sms');
  const code = body?.match(/\d{6}/)?.[0] ?? '';

  for (const malformed of ['', '12345', '1234567', '12345a']) {
    await expect(FinanceController.onSubmitCode('codeScreen', malformed)).rejects.toThrow('invalid code');
  }
  await expect(FinanceController.onSubmitCode('codeScreen', '000000')).rejects.toEqual({
    error: 'Check the code you entered or get another one.',
    is2FAError: true,
  });
  await service.dropNext('/api/graphql');
  await expect(FinanceController.onSubmitCode('codeScreen', code)).rejects.toEqual({
    error: 'Error, please try again',
    is2FAError: true,
  });
  expect(FinanceController.hasValidCustomerToken()).toBe(false);

  await FinanceController.sendCode('call');
  expect((await service.outbox()).at(-1)?.channel).toBe('call');
  await FinanceController.onSubmitCode('codeScreen', code);
  expect(FinanceController.hasValidCustomerToken()).toBe(true);
  expect(FinanceController.isLoginInProgress()).toBe(false);
  expect(NavigationAdapter.push).toHaveBeenCalledWith('codeScreen', expect.anything());

  await expect(FinanceController.onSubmitCode('codeScreen', code)).rejects.toThrow('Missing verification token');
  await rootStore.logout();
  expect(FinanceController.hasValidCustomerToken()).toBe(false);
});

test('an answer that comes when another member is here is dropped', async () => {
  await FinanceAuthController.login();
  service.duringNext('/api/graphql', () => rootStore.userStore.setUserId('somebody else'));
  await expect(FinanceController.fetchCustomer()).rejects.toThrow();
  expect(FinanceController.getCustomer()).toBeNull();
});
