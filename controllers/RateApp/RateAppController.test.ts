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

let service: Awaited<ReturnType<typeof startForTests>>;
let opened: string[] = [];

beforeAll(async () => {
  vi.useFakeTimers({toFake: ['Date'], now: NOW});
  service = await startForTests();
  const {id} = await service.signInApp();
  rootStore.userStore.setUserId(id);
  UiPersistenceUtils.updateUiPersistenceInMemory([], id);
  Navigation.events().subscribe('appeared', ({componentName}) => opened.push(componentName));
});
afterAll(async () => {
  vi.useRealTimers();
  await service.close();
});
beforeEach(() => {
  opened = [];
  settings.isReviewShown = true;
  Globals.IS_PROD_ENV = true;
  rootStore.rateAppStore.dispose();
});

const record = () => rootStore.rateAppStore.rateAppData;
const given = (changes: Partial<RateAppRecord>) =>
  rootStore.rateAppStore.setRateAppData({...record(), referralPopupShownTimestamp: NOW, ...changes});

test.each([
  {triggersInitiated: 0, days: 0, isAsked: true},
  {triggersInitiated: 1, days: 60.9, isAsked: false},
  {triggersInitiated: 1, days: 61, isAsked: true},
  {triggersInitiated: 2, days: 61, isAsked: false},
  {triggersInitiated: 3, days: 121, isAsked: true},
])(
  'asked $triggersInitiated times, last $days days ago: asks again $isAsked',
  async ({triggersInitiated, days, isAsked}) => {
    given({triggersInitiated, lastTriggerInitiatedTimestamp: NOW - days * DAY});
    await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
    expect(record().triggersInitiated).toBe(isAsked ? (triggersInitiated % 3) + 1 : triggersInitiated);
  },
);

test('the same occasion never asks twice in a row, unless the member asks for it', async () => {
  given({lastTwoTriggersInitiated: [ERateAppTriggers.SmartFileSent, ERateAppTriggers.SettingsTab]});
  await RateAppController.onTriggerInitiated(ERateAppTriggers.SettingsTab);
  expect(record().triggersInitiated).toBe(0);
  await RateAppController.onTriggerInitiated(ERateAppTriggers.SettingsTab, true);
  expect(record()).toMatchObject({triggersInitiated: 1, lastTwoTriggersInitiated: ['settings_tab', 'settings_tab']});
});

test('only the fourth inquiry may ask', async () => {
  given({});
  for (let inquiry = 1; inquiry <= 4; inquiry++) {
    expect(record().triggersInitiated).toBe(0);
    await RateAppController.onTriggerInitiated(ERateAppTriggers.NewInquiry);
  }
  expect(record()).toMatchObject({triggersInitiated: 1, newInquiryTriggers: 4});
});

test('the server knows that the member was asked, also when it hears of the inquiry before it late', async () => {
  const written = async () =>
    (await service.requests()).filter(({path, status}) => path.endsWith('/ui_persistence') && status);
  const {length: before} = await written();
  given({newInquiryTriggers: 3});
  await service.delayNext('users/*/ui_persistence', 300);
  await RateAppController.onTriggerInitiated(ERateAppTriggers.NewInquiry);
  await vi.waitFor(async () => expect(await written()).toHaveLength(before + 2));
  rootStore.rateAppStore.dispose();
  await RateAppController.init();
  expect(record()).toMatchObject({triggersInitiated: 1, newInquiryTriggers: 4});
});

test('a store that cannot ask is stood in for by the app’s own question, which comes as seldom', async () => {
  settings.isReviewShown = false;
  given({});
  await RateAppController.onTriggerInitiated(ERateAppTriggers.ProjectCreated);
  await RateAppController.onTriggerInitiated(ERateAppTriggers.SmartFileSent);
  expect(opened).toEqual([PublicRoutes.NewAlert]);
  expect(record().triggersInitiated).toBe(1);
});

test('between ratings the referral page opens once it is switched on, at most once in 60 days', async () => {
  given({triggersInitiated: 1, lastTriggerInitiatedTimestamp: NOW, referralPopupShownTimestamp: NOW - 61 * DAY});
  rootStore.apiKeyStore.setApiKeys({REFERRALS_ON: false});
  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  expect(opened).toEqual([]);

  rootStore.apiKeyStore.setApiKeys({REFERRALS_ON: true});
  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  await RateAppController.onTriggerInitiated(ERateAppTriggers.ContractSigned);
  expect(opened).toEqual([PrivateRoutes.Referral]);
});

test('a record that did not load at the start is asked for again, and without it nobody is asked', async () => {
  const {_MOBILE_APP_REVIEW} = UIPersistenceKeys;
  const times = {lastTriggerInitiatedTimestamp: NOW - DAY, referralPopupShownTimestamp: NOW};
  const asked = {...record(), triggersInitiated: 2, ...times};
  const id = rootStore.userStore.id ?? '';
  await UiPersistenceUtils.updateUiPersistence(_MOBILE_APP_REVIEW, asked, id);

  await service.failNext('users/*', 503, {times: 2});
  await RateAppController.init();
  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  expect(record().triggersInitiated).toBe(0);

  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  expect(record()).toMatchObject(asked);
});

test('who was asked is not asked again, though the server did not note it, or the record of the start comes late', async () => {
  const {_MOBILE_APP_REVIEW} = UIPersistenceKeys;
  const {rateAppData} = rootStore.rateAppStore;
  const id = rootStore.userStore.id ?? '';
  await UiPersistenceUtils.updateUiPersistence(
    _MOBILE_APP_REVIEW,
    {...rateAppData, referralPopupShownTimestamp: NOW},
    id,
  );

  await service.delayNext('users/*', 500);
  const start = RateAppController.init();
  await service.failNext('users/*/ui_persistence', 503);
  await RateAppController.onTriggerInitiated(ERateAppTriggers.PaymentReceived);
  const asked = {triggersInitiated: 1, lastTwoTriggersInitiated: [undefined, ERateAppTriggers.PaymentReceived]};
  expect(record()).toMatchObject(asked);
  await start;
  await RateAppController.onTriggerInitiated(ERateAppTriggers.ContractSigned);
  expect(record()).toMatchObject(asked);
});
