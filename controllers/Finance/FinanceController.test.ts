/*
 * Tests the bank login, the loading of customer and cards, and the 2FA flow against a test server,
 * with the real controllers and stores. The session lives in `cookieJar`, which the tests read and
 * change directly to imitate a logout or old cookies. Each test starts with an empty jar, so it
 * has to log in before the bank returns any data. Failures are set up on the server for the next
 * request to a path, just before the call that should meet them.
 */
import {beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {GraphQLClient} from '@/core/GraphQLClient';
import {serverWithMember, signInMember} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {rootStore} from '@/stores/rootStore';
import {FinanceAuthController} from './FinanceAuthController';
import {FinanceController} from './FinanceController';

const server = serverWithMember();
let cookieJar: Map<string, string>;

beforeAll(async () => {
  cookieJar = await server.keepCookies();
});
// The mocks are restored before `push` is replaced, because the opposite order would remove the
// new spy again. With the spy, no test opens a real screen.
beforeEach(() => {
  cookieJar.clear();
  GraphQLClient.init(server.url);
  vi.restoreAllMocks();
  vi.spyOn(NavigationAdapter, 'push').mockResolvedValue(true);
});

const CALLBACK = '/api/auth/callback/qn-token';
const callbacks = async () => (await server.requests()).filter(({path}) => path === CALLBACK);

test('a member sees the bank account after the login at the bank, and not after the logout', async () => {
  // The jar is still empty here, so the same call that succeeds after the login has to fail.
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

test('the session at the bank ends together with the member’s session', async () => {
  const {delete: end} = await signInMember(server);
  await FinanceAuthController.login();
  // Only the member's own token is deleted. The test doesn't call `FinanceAuthController.logout`,
  // so the server has to end the bank session itself.
  await end('users/tokens');
  await expect(FinanceController.fetchDebitCards()).rejects.toThrow('Failed fetching customer cards');
});

test('the bank refuses a login with a wrong CSRF token, and cookies from before a logout', async () => {
  const {headers} = await signInMember(server);
  const credentials = {token: headers['QN-Api-Auth-Token'], userId: headers['QN-Api-User-Id']};
  expect((await server.post(CALLBACK, {...credentials, csrfToken: 'guessed'})).status).toBe(403);

  await FinanceAuthController.login();
  // The entries are copied into an array, because the sign-out changes the jar.
  const held = [...cookieJar];
  await server.post('/api/auth/signout');
  // The values are compared and not the size, so a cookie that stays in the jar with an empty
  // value passes too.
  expect([...cookieJar.values()].join('')).toBe('');
  // With the old cookies back in the jar, the request can only fail because the server no longer
  // accepts them.
  for (const [name, value] of held) cookieJar.set(name, value);
  await expect(FinanceController.fetchDebitCards()).rejects.toThrow('Failed fetching customer cards');
});

test.each([
  {what: 'another host', callbackUrl: 'https://elsewhere.example/api/auth/callback'},
  {what: 'another port', callbackUrl: 'http://127.0.0.1:1/api/auth/callback'},
  {what: 'a host that looks similar', callbackUrl: 'http://127.0.0.1@elsewhere.example/'},
])('the member’s token is not sent to $what', async ({callbackUrl}) => {
  await server.failNext('/api/auth/providers', 200, {body: {qnTokenAuthentication: {callbackUrl}}});
  // The spy has no implementation of its own, so the requests still go out and their addresses are
  // recorded.
  const fetch = vi.spyOn(globalThis, 'fetch');
  await expect(FinanceAuthController.login()).rejects.toThrow('foreign address');
  expect(fetch.mock.calls.map(([address]) => String(address))).not.toContain(callbackUrl);
});

test('a failed login at the bank rejects with the response of the bank', async () => {
  await server.failNext(CALLBACK, 401);
  await expect(FinanceAuthController.login()).rejects.toMatchObject({details: {code: 401}});
  // A length of one shows that the refused login isn't repeated.
  expect(await callbacks()).toHaveLength(1);
});

test('a member without a bank account does not see a colleague’s account', async () => {
  await signInMember(server, 'member');
  await FinanceAuthController.login();
  await expect(FinanceController.fetchCustomer()).rejects.toThrow('Failed fetching finance customer');
  expect(FinanceController.getCustomer()).toBeNull();
});

test('a card of an unknown type keeps the old list of cards', async () => {
  await FinanceAuthController.login();
  await FinanceController.fetchDebitCards();
  const before = rootStore.financeStore.debitCards;
  // One card that can't be parsed rejects the whole response, even if others are valid.
  const cards = [{id: '1', type: 'businessDebitCard', attributes: {last4Digits: '1234', status: 'Melted'}}];
  await server.failNext('/api/graphql', 200, {body: {data: {cards}}});
  await expect(FinanceController.fetchDebitCards()).rejects.toThrow('Failed fetching customer cards');
  // `toBe` compares identity: the array in the store must not even be replaced by an equal one.
  expect(rootStore.financeStore.debitCards).toBe(before);
});

test('a member opens the bank account with the code from a text message', async () => {
  await FinanceController.begin2FA('codeScreen');
  const {channel, body} = (await server.outbox()).at(-1) ?? {};
  expect(channel).toBe('sms');
  const code = body?.match(/\d{6}/)?.[0] ?? '';

  // These codes break the rule of exactly six digits, so they are refused before a request is
  // sent, and the verification token stays usable.
  for (const malformed of ['', '12345', '1234567', '12345a']) {
    await expect(FinanceController.onSubmitCode('codeScreen', malformed)).rejects.toThrow('invalid code');
  }
  // This code has the right form, so the refusal comes from the server. The message differs from
  // the one for a lost connection below.
  await expect(FinanceController.onSubmitCode('codeScreen', '000000')).rejects.toEqual({
    error: 'Check the code you entered or get another one.',
    is2FAError: true,
  });
  await server.dropNext('/api/graphql');
  await expect(FinanceController.onSubmitCode('codeScreen', code)).rejects.toEqual({
    error: 'Error, please try again',
    is2FAError: true,
  });
  expect(FinanceController.hasValidCustomerToken()).toBe(false);

  await FinanceController.sendCode('call');
  expect((await server.outbox()).at(-1)?.channel).toBe('call');
  // `code` is still the one from the text message. After two failed attempts and a new
  // verification token from the call, it is accepted.
  await FinanceController.onSubmitCode('codeScreen', code);
  expect(FinanceController.hasValidCustomerToken()).toBe(true);
  expect(FinanceController.isLoginInProgress()).toBe(false);
  expect(NavigationAdapter.push).toHaveBeenCalledWith('codeScreen', expect.anything());

  // The successful login has cleared the verification token, so the same code can't be used twice.
  await expect(FinanceController.onSubmitCode('codeScreen', code)).rejects.toThrow('Missing verification token');
  await rootStore.logout();
  expect(FinanceController.hasValidCustomerToken()).toBe(false);
});

test('a response that arrives after another member has signed in is ignored', async () => {
  await FinanceAuthController.login();
  // The user changes while the request is open, so the response belongs to the member before.
  server.duringNext('/api/graphql', () => rootStore.userStore.setUserId('somebody else'));
  await expect(FinanceController.fetchCustomer()).rejects.toThrow();
  expect(FinanceController.getCustomer()).toBeNull();
});
