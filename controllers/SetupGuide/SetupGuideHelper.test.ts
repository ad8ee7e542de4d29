/*
 * Tests the newer setup guide with a signed-in owner: its progress, its next step, when the widget
 * is shown and how steps are saved. Most tests write an entry straight to the server with `put` or
 * change the user there, call `SetupGuideHelper.init` to load it, and then read the app's state.
 * Tests of saving go the other way and read the server's copy with `kept`. The older guide writes
 * to the same entry, so `SetupGuideController` takes part as well.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {UI_PERSISTENCES} from '@/constants/AppConstants/UI_PERSISTENCES';
import {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {serverWithMember, signInMember} from '@/model/testing';
import {rootStore} from '@/stores/rootStore';
import {getIsNewSetupGuideVariant} from './getIsNewSetupGuideVariant';
import {isWidgetShown} from './isWidgetShown';
import {SetupGuideController} from './SetupGuideController';
import {SetupGuideHelper} from './SetupGuideHelper';
import {getNextStep, getProgressBarState} from './setupGuideProgress';

const {_COMPLETED_SETUP_GUIDE_STEPS: STEPS, _SETUP_GUIDE_DATA: DATA} = UI_PERSISTENCES;
const {ADD_BRAND_ELEMENTS, ADD_SERVICES, ADD_BANK_DETAILS, TEST_PROJECT} = SetupGuideStepsKeys;

const DAY = 24 * 60 * 60 * 1000;
/**
 * Accepts fractions: 0.1 is 2.4 hours.
 */
const ago = (days: number) => new Date(Date.now() - days * DAY).toISOString();

const server = serverWithMember();
let member: Awaited<ReturnType<typeof signInMember>>;

beforeEach(async () => {
  member = await signInMember(server, 'new');
  // The older guide keeps its steps in a module variable, which would otherwise carry over from
  // one test to the next.
  SetupGuideController.removeAll();
});

/**
 * Goes around the app, so the app knows nothing of the value until `init` runs.
 */
const put = (key: string, value: object) => member.put(`users/${member.id}/ui_persistence`, {key, value});

/**
 * Undefined means that the server has no entry with this key.
 */
async function kept(key: string) {
  const {body} = await member.get(`users/${member.id}`);
  return body.user_ui_persistences.find((entry: {key: string}) => entry.key === key)?.value;
}

// Steps have different weights: brand elements with services give 35, services with bank details
// 40, so bank details count 5 more than brand elements. The next step is the first one still open,
// which is why brand elements come up again in the fourth row. The last row has no `next`, as the
// guide is then finished.
test.each([
  {done: {}, progress: '0', next: 'add_brand_elements'},
  {done: {send_invoice: true}, progress: '0', next: 'add_brand_elements'}, // a step of the older guide
  {done: {brand_elements: true, add_services: true}, progress: '35', next: 'send_test_file'},
  {done: {add_services: true, connect_bank: true}, progress: '40', next: 'add_brand_elements'},
  {done: Object.fromEntries(Object.values(SetupGuideStepsKeys).map(key => [key, true])), progress: '100'},
])('after the steps $done the guide shows $progress %', async ({done, progress, next}) => {
  await put(STEPS, done);
  await SetupGuideHelper.init();
  expect(getProgressBarState()).toBe(progress);
  expect(getNextStep()).toMatchObject(next ? {analyticsType: next} : {isSetupGuideCompleted: true});
  expect(isWidgetShown()).toBe(!!next);
});

// The ages lie 2.4 hours on either side of 30 days, so the time that the test takes can't tip the
// result. A missing date and an unreadable one have opposite outcomes.
test.each([
  {account: 'that is almost 30 days old', trial: {start_date: ago(29.9)}, isShown: true},
  {account: 'that is 30 days old', trial: {start_date: ago(30.1)}, isShown: false},
  {account: 'without a start date', trial: {}, isShown: true},
  {account: 'with an invalid start date', trial: {start_date: 'soon'}, isShown: false},
])('the owner of an account $account sees the widget: $isShown', async ({trial, isShown}) => {
  // The rest of the account is copied, because `set` gets a whole `account` and only the trial
  // should differ.
  await server.set('user', member.id, {account: {...member.user.account, _id: 'a1', trial}});
  await SetupGuideHelper.init();
  expect(isWidgetShown()).toBe(isShown);
});

test('a widget that was closed appears again on the next day', async () => {
  const today = new Date();
  // Midnight is the earliest moment of today in local time, so this case holds at whatever hour
  // the test runs.
  today.setHours(0, 0, 0, 0);
  const yesterday = new Date(today);
  // `setDate` also works on the first of a month: day 0 becomes the last day of the month before.
  yesterday.setDate(yesterday.getDate() - 1);
  for (const [day, isShown] of [
    [today, false],
    [yesterday, true],
  ] as const) {
    await put(DATA, {closeMinimizedWidgetTimestamp: day.toISOString()});
    await SetupGuideHelper.init();
    expect(isWidgetShown()).toBe(isShown);
  }
});

test("members without the newer guide, and those who don't own the company, see no widget", async () => {
  await server.chooseGroup('mobile_new_setup_guide', {variant: 'default'});
  await SetupGuideHelper.init();
  expect(getIsNewSetupGuideVariant()).toBe(false);
  expect(isWidgetShown()).toBe(false);
  // The steps are in the store even though the widget is hidden, so a hidden widget doesn't mean
  // an empty list.
  expect(rootStore.setupGuideStore.incompleteSteps).toHaveLength(6);

  await signInMember(server, 'member');
  await SetupGuideHelper.init();
  expect(isWidgetShown()).toBe(false);
});

test('steps that are completed at the same time, in both guides, are all saved on the server', async () => {
  await SetupGuideHelper.init();
  // Holds up the first save, so that the later ones start while it is still under way.
  await server.delayNext(`users/${member.id}/ui_persistence`, 100);
  const steps = [
    SetupGuideHelper.setItemCompleted(ADD_BRAND_ELEMENTS),
    SetupGuideHelper.setItemCompleted(ADD_SERVICES),
  ];
  // Read before the saves are awaited: the steps count on the device at once, not when the server
  // answers.
  expect(getProgressBarState()).toBe('35');
  SetupGuideController.setItemChecked('personalize_account');
  await Promise.all(steps);
  // `setItemChecked` returns no promise, so its save has to be polled. A save that replaced the
  // entry with its own step alone would lose the others, and the exact comparison would show it.
  await vi.waitFor(async () =>
    expect(await kept(STEPS)).toEqual({brand_elements: true, add_services: true, personalize_account: true}),
  );
});

test("a completed step isn't sent again, and a step can be completed before the guide is loaded", async () => {
  // `init` hasn't run in this test yet, but the step must still reach the server.
  await SetupGuideHelper.setItemCompleted(ADD_BANK_DETAILS);
  expect(await kept(STEPS)).toEqual({connect_bank: true});
  await SetupGuideHelper.init();
  const before = (await server.requests()).length;
  await SetupGuideHelper.setItemCompleted(ADD_BANK_DETAILS);
  // An equal count shows that the repeated step caused no request of any kind.
  expect(await server.requests()).toHaveLength(before);
});

test("opening the test project completes its step, and opening another project doesn't", async () => {
  await SetupGuideHelper.init();
  const isDone = () => rootStore.setupGuideStore.setupGuideData.setupGuideItems[TEST_PROJECT].isCompleted;
  // The id of the test project is kept under the guide's data and not among its steps, and
  // `updateTestProjectStepSetupGuide` compares against it.
  await SetupGuideHelper.setSetupGuideUiPersistenceData(SetupGuideDataKeys.TEST_PROJECT_ID, 'p1');
  expect(UiPersistenceUtils.getUIPersistenceValue(DATA)?.value).toEqual({testProjectId: 'p1'});
  SetupGuideHelper.updateTestProjectStepSetupGuide('p2');
  expect(isDone()).toBe(false);
  SetupGuideHelper.updateTestProjectStepSetupGuide('p1');
  // The step is completed locally without waiting, while the server's copy follows later and is
  // polled below.
  expect(isDone()).toBe(true);
  await vi.waitFor(async () => expect(await kept(STEPS)).toEqual({test_project: true}));
});
