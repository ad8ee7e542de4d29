/*
 * Checks which analytics events leave the app, with which properties and for which services.
 * Events wait in an outbox, so `sent` first delivers them all and then reads what arrived at the
 * test server. Analytics start once, in `beforeAll`, while each test begins as a production build
 * without a member.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {deliverAll} from '@/platform/integrations/Outbox';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {Globals} from './Globals';
import {Log} from './Log';
import {QNAnalyticsController} from './QNAnalyticsController';

type Sent = Record<string, unknown> & {integrations: Record<string, boolean>};

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
  await server.connectApp();
  rootStore.apiKeyStore.setApiKeys({SEGMENT_IO_WRITE_KEY: 'local'});
  await QNAnalyticsController.sharedInstance.startAnalytics();
});
afterAll(() => server.close());

beforeEach(async () => {
  // Events left over from the previous test must go out before the reset, or else they would be
  // counted in this one.
  await deliverAll();
  await server.reset();
  rootStore.userStore.dispose();
  Globals.IS_PROD_ENV = true;
});

async function sent(): Promise<Sent[]> {
  await deliverAll();
  return (await server.outside('analytics')).flatMap(({batch}) => batch);
}

test('events contain the account, and the properties of the caller do not change', async () => {
  const properties = {page: 'tools'};
  QNAnalyticsController.newTrackWithProperties('load');
  rootStore.userStore.setUserId('u1');
  Object.assign(rootStore.userStore, {account: {id: 'A1'}});
  QNAnalyticsController.newTrackWithProperties('action', 'deep_linking_open', properties);

  expect(properties).toEqual({page: 'tools'});
  expect(await sent()).toMatchObject([
    {event: 'load', properties: {}},
    {
      event: 'action:deep_linking_open',
      properties: {page: 'tools', account_id: 'A1', statsigCustomIDs: ['account_id', 'A1']},
    },
  ]);
});

test('the attribution service gets only a few events', async () => {
  QNAnalyticsController.newTrackWithProperties('success', 'mark_as_paid');
  QNAnalyticsController.newTrackWithProperties('success', 'login');
  QNAnalyticsController.startScreen('projects');
  // The results are in the order of the calls above: the payment, the login and the screen.
  expect((await sent()).map(({integrations}) => integrations.AppsFlyer)).toEqual([true, false, true]);
});

test('a development build only sends logins until analytics are turned on', async () => {
  Globals.IS_PROD_ENV = false;
  QNAnalyticsController.newTrackWithProperties('tap', 'quiet');
  // The log line is written before the check that holds the event back, so it appears although
  // `tap:quiet` isn't sent.
  expect(Log.LAST_MASSAGE).toContain('Mixpanel: tap:quiet empty');
  QNAnalyticsController.trackSpecialLogin('google');
  rootStore.featureFlagStore.setIsAnalyticsEnabled(true);
  QNAnalyticsController.newTrackWithProperties('tap', 'loud');
  expect((await sent()).map(({event}) => event)).toEqual(['login', 'tap:loud']);
});
