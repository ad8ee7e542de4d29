/*
 * Runs the update check against a test server and compares the screens that appear with the
 * expected ones. Each case supplies its own rule as the remote config, covering the soft and the
 * forced screen, the whitelist, an equal version, the staging minimum and a rule without a
 * minimum. The case with 1.10.0 is compared with the installed 1.0.0 part by part.
 */
import {afterAll, afterEach, beforeAll, beforeEach, expect, test} from 'vitest';
import {Globals} from '@/core/Globals';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {startForTests} from '@/server/testing';
import {checkIfNeedToUpdateApp} from './checkIfNeedToUpdateApp';

let server: Awaited<ReturnType<typeof startForTests>>;
let opened: string[] = [];

beforeAll(async () => {
  server = await startForTests();
  await server.connectApp();
  // Collects every screen that appears, including 'home', which is why `opened` is replaced after
  // the root has been set.
  Navigation.events().subscribe('appeared', ({componentName}) => opened.push(componentName));
});
afterAll(() => server.close());
beforeEach(async () => {
  await Navigation.setRoot({root: {stack: {children: [{component: {name: 'home'}}]}}}); // closes the update screen
  opened = [];
});
afterEach(() => {
  // The flag is global, so a staging case would otherwise change the cases after it.
  Globals.IS_PROD_ENV = true;
});

/** The installed version is 1.0.0. */
test.each([
  {rule: {minVersion: '1.1.0'}, opens: [PrivateRoutes.SoftUpdate]},
  {rule: {minVersion: '1.10.0', force: true}, opens: [PrivateRoutes.ForceUpdate]},
  {rule: {minVersion: '1.1.0', force: true, whitelist: ['1.0.0']}, opens: []},
  {rule: {minVersion: '1.0.0', force: true}, opens: []},
  {rule: {minVersion: '2.0.0', minVersionStaging: '1.0.0'}, isStaging: true, opens: []},
  {rule: {force: true}, opens: []},
])('the rule $rule opens $opens', async ({rule, isStaging, opens}) => {
  Globals.IS_PROD_ENV = !isStaging;
  // The rule is JSON text inside the JSON body, because the check parses that text itself.
  await server.post('/test/next', {
    path: '/outside/remote_config',
    status: 200,
    body: {android: JSON.stringify(rule)},
  });
  await checkIfNeedToUpdateApp();
  expect(opened).toEqual(opens);
});
