/*
 * Checks how a file's expiration status and date are worked out, then runs the expiration actions
 * against a test server. Most of these tests load or change the file `PLAN` and read back the
 * status that `FlowController` holds and the notices that were shown. Failures, delays and lost
 * responses are set up just before the action they are meant for, since they apply to the next
 * request to that path.
 */
import {beforeEach, describe, expect, test, vi} from 'vitest';
import {FlowController} from '@/model/controllers/FlowController';
import {serverWithMember, watchNotices} from '@/model/testing';
import {smartFileId} from '@/server/seed/smartFiles';
import {type AutoExpiration, ExpirationStatusOptions, expirationStatusOf, expiryFrom, expiryOf} from './expiration';
import {SmartFileExpirationActions} from './SmartFileExpirationActions';

// The actions pause for 800 ms before they send a request. Here the pause ends at once.
vi.mock('@/core/wait', () => ({wait: vi.fn(async () => {})}));

const PLAN = smartFileId('Plan of the day');
const notices = watchNotices();
const app = serverWithMember();
const leave = vi.fn();
// The notices and `leave` are shared by the tests, so a count such as the two calls of `leave`
// below would otherwise include earlier tests.
beforeEach(() => {
  notices.clear();
  leave.mockClear();
});

const {_EXPIRED, _EXPIRATION_ON_DATE, _EXPIRATION_TBD, _NO_EXPIRATION, _NO_INFO} = ExpirationStatusOptions;
/**
 * Has no `startedOn`, so the status is `_EXPIRATION_ON_DATE` although `expiryOf` can't give a date
 * yet.
 */
const afterSent: AutoExpiration = {
  state: 'active',
  startExpireCondition: 'after_sent',
  unitCount: 1,
  unitType: 'months',
};
const withRule = (autoExpiration: AutoExpiration, more = {}) => ({configuration: {autoExpiration}, ...more});

// The third file has an active rule and is expired: `expired` wins. The last keeps its start
// condition, but without the state 'active' the rule doesn't count.
test.each([
  {file: undefined, status: _NO_INFO},
  {file: {}, status: _NO_EXPIRATION},
  {file: withRule(afterSent, {expired: true}), status: _EXPIRED},
  {file: withRule(afterSent), status: _EXPIRATION_ON_DATE},
  {file: withRule({...afterSent, startExpireCondition: 'is_viewed'}), status: _EXPIRATION_TBD},
  {file: withRule({...afterSent, state: 'inactive'}), status: _NO_EXPIRATION},
])('$file has the status $status', ({file, status}) => {
  expect(expirationStatusOf(file)).toBe(status);
});

test('a file that was never sent has no expiration date, and in a short month a file expires on the last day', () => {
  expect(expiryOf(withRule(afterSent))).toBeUndefined();
  expect(expiryOf({expired: true})).toBeUndefined();
  // Months count from 0, so this is 31 January plus one month. The time of day is kept.
  expect(expiryFrom(new Date(2030, 0, 31, 9, 30), 1, 'months')).toEqual(new Date(2030, 1, 28, 9, 30));
  expect(expiryFrom(new Date(2030, 0, 31, 9, 30), 2, 'weeks')).toEqual(new Date(2030, 1, 14, 9, 30));
});

test('a file expires and is reactivated, and a failure shows an error and changes nothing', async () => {
  const status = () => expirationStatusOf(FlowController.getFlowWithId(PLAN, true));
  await FlowController.getFlow(PLAN);

  await SmartFileExpirationActions.expireSmartFile(PLAN, leave);
  expect(status()).toBe(_EXPIRED);
  expect(expiryOf(FlowController.getFlowWithId(PLAN, true) ?? {})).toBeInstanceOf(Date);

  // Set up after the file has expired, so that it hits the request to reactivate it.
  await app.failNext(`flow/${PLAN}/configuration`);
  await SmartFileExpirationActions.reactivateSmartFile(PLAN, leave);
  expect(status()).toBe(_EXPIRED);
  expect(notices.texts().at(-1)).toBe('Plan of the day could not be reactivated');

  notices.retry();
  // `retry` doesn't return the promise of the new attempt, so the test polls for the status.
  await vi.waitFor(() => expect(status()).toBe(_NO_EXPIRATION));
  // One call for each action. The retry runs `save` without `leave`, because the sheet has already
  // been closed.
  expect(leave).toHaveBeenCalledTimes(2);
});

const {saveAutoExpiration, switchOffAutoExpiration, expireSmartFile, reactivateSmartFile, saveMessage} =
  SmartFileExpirationActions;
/**
 * A value that is undefined isn't compared with the loaded file, so `showInFlow` can't make the
 * check fail.
 */
const hours: AutoExpiration = {...afterSent, unitCount: 1, unitType: 'hours', showInFlow: undefined};

describe('when only the response is lost', () => {
  test.each([
    {name: 'a rule', act: () => saveAutoExpiration(PLAN, afterSent), status: _EXPIRATION_ON_DATE},
    {name: 'a rule whose time is over', act: () => saveAutoExpiration(PLAN, hours), status: _EXPIRED},
    {name: 'no rule', act: () => switchOffAutoExpiration(PLAN), status: _NO_EXPIRATION},
    {name: 'the manual expiration', act: () => expireSmartFile(PLAN), status: _EXPIRED},
    {name: 'the reactivation', before: expireSmartFile, act: () => reactivateSmartFile(PLAN), status: _NO_EXPIRATION},
    {name: 'a message', before: expireSmartFile, act: () => saveMessage(PLAN, 'Write to me'), status: _EXPIRED},
  ])('$name of a file counts as saved and is shown', async ({act, before, status}) => {
    await FlowController.getFlow(PLAN);
    // Has to finish before the next line, or its own request would lose the response.
    await before?.(PLAN);
    await app.dropNext(`flow/${PLAN}/configuration`, {drop: 'afterwards'});
    await act();
    expect(notices.shown.at(-1)).toMatchObject({scheme: 'notif_success'});
    expect(expirationStatusOf(FlowController.getFlowWithId(PLAN))).toBe(status);
  });

  test("the change counts as failed if the file can't be loaded either, or has other values", async () => {
    await app.dropNext(`flow/${PLAN}/configuration`, {drop: 'afterwards'});
    // This request loads the file to check the result. Without it nothing confirms the change, so
    // the action reports a failure.
    await app.failNext(`m/flow/${PLAN}`);
    await expireSmartFile(PLAN);
    await app.failNext(`flow/${PLAN}/configuration`);
    await saveMessage(PLAN, 'Write to me');
    // 'ailed' matches both 'failed' and 'Failed'.
    expect(notices.texts().filter(text => text?.includes('ailed'))).toEqual([
      'Expiration failed - File did not expire.',
      'Failed to save expiration message',
    ]);
  });

  test('the next change waits until the result is known', async () => {
    await app.dropNext(`flow/${PLAN}/configuration`, {drop: 'afterwards'});
    // Makes the check after the lost response slow. If the reactivation didn't wait for it, the
    // check could find a file that is no longer expired and report an error.
    await app.delayNext(`m/flow/${PLAN}`, 100);
    await Promise.all([expireSmartFile(PLAN), reactivateSmartFile(PLAN)]);
    expect(notices.shown.filter(({scheme}) => scheme === 'notif_error')).toEqual([]);
  });
});

test("a file that is reactivated while the request to expire it is running isn't expired in the end", async () => {
  await app.delayNext(`flow/${PLAN}/configuration`, 300);
  // Both start together, so the request to expire the file is still delayed when the reactivation
  // is ready to be sent. The later call has to win.
  await Promise.all([
    SmartFileExpirationActions.expireSmartFile(PLAN),
    SmartFileExpirationActions.reactivateSmartFile(PLAN),
  ]);
  const {expired} = await FlowController.getFlow(PLAN);
  expect(expired).toBe(false);
});

test("a file that a client has signed can't expire automatically, and the error message has no retry", async () => {
  await SmartFileExpirationActions.saveAutoExpiration(smartFileId('Contract'), afterSent);
  // For the status 409 `save` passes no retry to the notice.
  expect(notices.shown.at(-1)).toMatchObject({text: 'File expiration settings could not be saved'});
  expect(notices.shown.at(-1)?.onRetry).toBeUndefined();
});

test('a missing number shows an error, nothing is sent, and the screen stays open', async () => {
  // 0 is rejected like a missing number. `save` returns before it calls `leave` or shows the
  // notice for an ongoing request, so the error is the only text.
  await SmartFileExpirationActions.saveAutoExpiration(PLAN, {...afterSent, unitCount: 0}, leave);
  expect(notices.texts()).toEqual(['Enter a number of 1 or more.']);
  expect(leave).not.toHaveBeenCalled();
});
