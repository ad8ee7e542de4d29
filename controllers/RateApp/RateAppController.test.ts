/*
 * Runs the rating controller against a local test server and the real stores, with the clock held
 * at one moment. A test usually puts a record into the store, fires events and then reads the
 * record back or looks at the screens that have appeared. The server can delay or fail the next
 * requests, which shows that the counts survive slow and broken saves. Store, settings and the
 * list of opened screens are shared by the tests, so they are reset before each one.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {Globals} from '@/core/Globals';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {settings} from '@/platform/settings';
import {startForTests} from '@/server/testing';
import type {RateAppRecord} from '@/stores/RateAppStore';
import {rootStore} from '@/stores/rootStore';
import {RateAppController} from './RateAppController';

const DAY = 86_400_000;
const NOW = Date.parse('2030-05-01T10:00:00Z');

let server: Awaited<ReturnType<typeof startForTests>>;
let opened: string[] = [];

beforeAll(async () => {
  // Only `Date` is faked, so that pauses can be computed exactly from NOW. Real timers keep
  // running, because the server's delays and `vi.waitFor` depend on them.
  vi.useFakeTimers({toFake: ['Date'], now: NOW});
  server = await startForTests();
  const {id} = await server.signInApp();
  rootStore.userStore.setUserId(id);
  UiPersistenceUtils.updateUiPersistenceInMemory([], id);
  // Collects the names of the screens that appear, which is how the tests notice the sheet and the
  // referral page.
  Navigation.events().subscribe('appeared', ({componentName}) => opened.push(componentName));
});
afterAll(async () => {
  vi.useRealTimers();
  await server.close();
});
beforeEach(() => {
  opened = [];
  settings.isReviewShown = true;
  // Outside production and debug, the controller doesn't call the store's dialog and acts as if it
  // had been shown. The test with the app's own sheet would then see no sheet.
  Globals.IS_PROD_ENV = true;
  rootStore.rateAppStore.dispose();
});

const record = () => rootStore.rateAppStore.rateAppData;
/**
 * A referral popup shown at NOW keeps the referral page from being due, so it can't get in the way
 * of the tests about ratings. Tests about referrals override it.
 */
const given = (changes: Partial<RateAppRecord>) =>
  rootStore.rateAppStore.setRateAppData({...record(), referralPopupShownTimestamp: NOW, ...changes});

// The rows fit a first pause of 60 days: 60.9 days are rounded down to 60, which isn't more than
// 60, while 61 is. After two requests 61 days are too few, and after three 121 are enough.
test.each([
  {triggersInitiated: 0, days: 0, isAsked: true},
  {triggersInitiated: 1, days: 60.9, isAsked: false},
  {triggersInitiated: 1, days: 61, isAsked: true},
  {triggersInitiated: 2, days: 61, isAsked: false},
  {triggersInitiated: 3, days: 121, isAsked: true},
])(
  'a member who was asked $triggersInitiated times, last $days days ago, is asked again: $isAsked',
  async ({triggersInitiated, days, isAsked}) => {
    given({triggersInitiated, lastTriggerInitiatedTimestamp: NOW - days * DAY});
    await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
    // The count goes 1, 2, 3 and then back to 1: for 3 the formula gives 3 % 3 + 1 = 1.
    expect(record().triggersInitiated).toBe(isAsked ? (triggersInitiated % 3) + 1 : triggersInitiated);
  },
);

test("the same event doesn't ask for a rating twice in a row, unless the member wants to rate the app", async () => {
  // The settings event is the latest of the two remembered ones, so it isn't new. A forced call
  // skips this check and pushes the older entry out.
  given({lastTwoTriggersInitiated: [ERateAppTriggers.SmartFileSent, ERateAppTriggers.SettingsTab]});
  await RateAppController.onTriggerInitiated(ERateAppTriggers.SettingsTab);
  expect(record().triggersInitiated).toBe(0);
  await RateAppController.onTriggerInitiated(ERateAppTriggers.SettingsTab, true);
  expect(record()).toMatchObject({triggersInitiated: 1, lastTwoTriggersInitiated: ['settings_tab', 'settings_tab']});
});

test('only the fourth inquiry asks for a rating', async () => {
  given({});
  for (let inquiry = 1; inquiry <= 4; inquiry++) {
    // Checked before each event, so the fourth pass proves that three inquiries have left the
    // count at 0.
    expect(record().triggersInitiated).toBe(0);
    await RateAppController.onTriggerInitiated(ERateAppTriggers.NewInquiry);
  }
  expect(record()).toMatchObject({triggersInitiated: 1, newInquiryTriggers: 4});
});

test('the server saves that the member was asked, even if the earlier request about the inquiry is slow', async () => {
  const written = async () =>
    (await server.requests()).filter(({path, status}) => path.endsWith('/ui_persistence') && status);
  const {length: before} = await written();
  // With three inquiries counted, the next one saves twice: first the raised counter, then the
  // rating. The delay holds up the first save, which must not overwrite the second one when it
  // finishes.
  given({newInquiryTriggers: 3});
  await server.delayNext('users/*/ui_persistence', 300);
  await RateAppController.onTriggerInitiated(ERateAppTriggers.NewInquiry);
  await vi.waitFor(async () => expect(await written()).toHaveLength(before + 2));
  // The store is emptied so that the values checked below come from the server.
  rootStore.rateAppStore.dispose();
  await RateAppController.init();
  expect(record()).toMatchObject({triggersInitiated: 1, newInquiryTriggers: 4});
});

test("if the store can't ask for a rating, the app's own sheet does, and just as rarely", async () => {
  settings.isReviewShown = false;
  given({});
  await RateAppController.onTriggerInitiated(ERateAppTriggers.ProjectCreated);
  // The first event has already saved a request at NOW. Zero days have passed since then, so the
  // second event opens nothing.
  await RateAppController.onTriggerInitiated(ERateAppTriggers.SmartFileSent);
  expect(opened).toEqual([PublicRoutes.NewAlert]);
  expect(record().triggersInitiated).toBe(1);
});

test('if no rating is due, the referral page opens, at most once in 60 days and only if it is turned on', async () => {
  // A rating request at NOW blocks the next rating, while 61 days since the last popup make the
  // referral page due.
  given({triggersInitiated: 1, lastTriggerInitiatedTimestamp: NOW, referralPopupShownTimestamp: NOW - 61 * DAY});
  rootStore.apiKeyStore.setApiKeys({REFERRALS_ON: false});
  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  expect(opened).toEqual([]);

  rootStore.apiKeyStore.setApiKeys({REFERRALS_ON: true});
  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  // The event before this one has set the popup's time to NOW, so the page doesn't open again.
  await RateAppController.onTriggerInitiated(ERateAppTriggers.ContractSigned);
  expect(opened).toEqual([PrivateRoutes.Referral]);
});

test("a rating record that didn't load at the start is loaded later, and without it the member isn't asked", async () => {
  const {_MOBILE_APP_REVIEW} = UIPersistenceKeys;
  const times = {lastTriggerInitiatedTimestamp: NOW - DAY, referralPopupShownTimestamp: NOW};
  const asked = {...record(), triggersInitiated: 2, ...times};
  const id = rootStore.userStore.id ?? '';
  await UiPersistenceUtils.updateUiPersistence(_MOBILE_APP_REVIEW, asked, id);

  // The two failures are used up by the load in `init` and by the one that the first event starts.
  // The second event then loads the record successfully.
  await server.failNext('users/*', 503, {times: 2});
  await RateAppController.init();
  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  expect(record().triggersInitiated).toBe(0);

  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  expect(record()).toMatchObject(asked);
});

test("a member who was asked isn't asked again, even if saving this fails or the record arrives late", async () => {
  const {_MOBILE_APP_REVIEW} = UIPersistenceKeys;
  const {rateAppData} = rootStore.rateAppStore;
  const id = rootStore.userStore.id ?? '';
  await UiPersistenceUtils.updateUiPersistence(
    _MOBILE_APP_REVIEW,
    {...rateAppData, referralPopupShownTimestamp: NOW},
    id,
  );

  await server.delayNext('users/*', 500);
  // Not awaited, so that the event below arrives while the load is still running and has to wait
  // for the same promise.
  const start = RateAppController.init();
  // Fails the save after the request for a rating. The count in the store must still be 1.
  await server.failNext('users/*/ui_persistence', 503);
  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  const asked = {triggersInitiated: 1, lastTwoTriggersInitiated: [undefined, ERateAppTriggers.PaymentReceived]};
  expect(record()).toMatchObject(asked);
  await start;
  await RateAppController.onTriggerInitiated(ERateAppTriggers.ContractSigned);
  expect(record()).toMatchObject(asked);
});
