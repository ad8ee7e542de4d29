/*
 * Checks feature gates and A/B tests against a test server that also plays the experiment service
 * and records the requests to it. The first two tests share this server, and the last one calls
 * only local code.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {UserController} from '@/model/controllers/UserController';
import {cookieJar} from '@/platform/cookies/index.node';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {ABVariantPicker} from './ABVariantPicker';
import {CRC32} from './CRC32';
import {StatsigController} from './StatsigController';

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

test('feature gates stay closed until the experiment service knows the member', async () => {
  const {id} = await server.signInApp();
  rootStore.userStore.setUserId(id);
  // At this point only the id is set in the store. Initialization creates the cookie with the
  // stable id, but the gate still reads false.
  await StatsigController.init();
  expect(cookieJar.get('qn_statsig_stable_id')).toBeTruthy();
  expect(StatsigController.getFeatureGate('finance_mobile_2fa')).toBe(false);

  const user = await UserController.refreshUser(id, true, true);
  // The gate opens only after this call has passed on the loaded user, so its order after `init`
  // matters.
  await StatsigController.updateUserData(user);
  expect(StatsigController.getFeatureGate('finance_mobile_2fa')).toBe(true);
  // The last argument is the default, so true must come from the service.
  expect(StatsigController.getABTestResultValue('client_centric_members', 'showClientView', false)).toBe(true);
  expect(StatsigController.getABTestResult('unknown')).toEqual({isTestVariant: false});
  // Earlier calls may have sent requests too; the last one must carry the company type.
  expect((await server.outside('experiments')).at(-1)).toMatchObject({
    userID: id,
    custom: {company_type: 'photographer'},
  });
});

test('only members with a bank account can use banking', async () => {
  const offered = async (member: 'owner' | 'member') => {
    const {id} = await server.signIn(member);
    const {body} = await server.post('/outside/experiments', {userID: id});
    return body.gates.finance_mobile_dashboard;
  };
  expect([await offered('owner'), await offered('member')]).toEqual([true, false]);
});

test('an A/B test without a server keeps its variant until the app starts again', () => {
  // This is the standard CRC-32 check value, 0xCBF43926, as a signed 32-bit number.
  expect(CRC32.update('123456789')).toBe(-873187034);
  const variant = ABVariantPicker.getTestVariant('send.an.invoice', 2);
  expect([0, 1]).toContain(variant);
  // The same name must give the same variant again, or a member would switch between versions
  // while using the app.
  expect(ABVariantPicker.getTestVariant('send.an.invoice', 2)).toBe(variant);
});
