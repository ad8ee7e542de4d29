/*
 * Runs the message classes and the upload controller against a fake clock and judges them by what
 * reaches the platform. Snackbars are followed through `Navigation`: an overlay with the id
 * `SNACKBAR` means that a message is on the screen, and the record in its props tells which one.
 * Uploads are followed through `notifications` and the ids kept in storage. The messages share one
 * screen, so each test has to leave it empty for the next one.
 */
import {afterEach, beforeEach, describe, expect, test, vi} from 'vitest';
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {AsyncUtils} from '@/core/AsyncUtils';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {InAppNotification} from '@/navigation/InAppNotification';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import {SNACKBAR, type SnackbarRecord} from '@/navigation/snackbar';
import {appState} from '@/platform/appState';
import {Navigation} from '@/platform/navigation';
import {notifications} from '@/platform/notifications';

const controller = InAppNotificationController2;
const showOverlay = vi.spyOn(Navigation, 'showOverlay');
const isShown = () => Navigation.presentationOf(SNACKBAR) !== undefined;
/**
 * Takes the record from the latest `showOverlay` call. A snackbar that gets new props instead of a
 * new overlay doesn't appear here, so such tests look at `updateProps`. If nothing was shown, the
 * fallback gives undefined.
 */
const record = () => {
  const [{component}] = showOverlay.mock.lastCall ?? [{component: {passProps: {}}}];
  return (component.passProps as {record: SnackbarRecord}).record;
};
const storedIds = () => AsyncUtils.getComplexObject<string[]>('local.notification.ids', []);

beforeEach(() => vi.useFakeTimers());
// The message is hidden first and the timers run after that, because a minimal duration can delay
// the hiding. Real timers return last, otherwise the pending fake ones would never fire.
afterEach(async () => {
  hideInAppNotification();
  await vi.runAllTimersAsync();
  vi.useRealTimers();
});

describe('a message on the screen', () => {
  const run = () => {};

  // The durations are given in seconds and arrive in milliseconds. An error without a duration
  // gets 3.5 s. A constant error stays, but with `onRetry` it is limited to 6 s and shows RETRY,
  // while `onCancel` alone adds no button.
  test.each([
    {message: () => new InAppNotification().text('Saving').constant(), ms: undefined, label: undefined},
    {message: () => new InAppNotification().text('Saved').success().duration(3.5), ms: 3500, label: undefined},
    {message: () => new InAppNotification().text('Oops').error(), ms: 3500, label: undefined},
    {message: () => new InAppNotification().constantError().onRetry(run).onCancel(run), ms: 6000, label: 'RETRY'},
    {message: () => new InAppNotification().constantError().onCancel(run), ms: undefined, label: undefined},
    {message: () => new InAppNotification().duration(8).onView(run), ms: 8000, label: 'VIEW'},
  ])('stays $ms ms with the action $label', async ({message, ms, label}) => {
    message().show();
    expect(record()).toMatchObject({durationInMs: ms});
    expect(record().action?.label).toBe(label);
    // Stops one millisecond before the end: 3499 of 3500. A message without a duration is watched
    // for 59,999 ms instead.
    await vi.advanceTimersByTimeAsync((ms ?? 60_000) - 1);
    expect(isShown()).toBe(true);
    // The last millisecond must remove the message, which pins the duration exactly. Messages
    // without a limit skip this step and must still be there.
    if (ms) await vi.advanceTimersByTimeAsync(1);
    expect(isShown()).toBe(!ms);
  });

  test('stays for its minimal duration, even if it is hidden earlier', async () => {
    const message = new InAppNotification().text('Creating project...').minimalDuration(2).show();
    await vi.advanceTimersByTimeAsync(500);
    message.hide();
    // 500 ms have passed before `hide()`, so 1499 more make 1999, just short of the 2 seconds. The
    // minimum counts from showing and not from the call to hide.
    await vi.advanceTimersByTimeAsync(1499);
    expect(isShown()).toBe(true);
    await vi.advanceTimersByTimeAsync(1);
    expect(isShown()).toBe(false);
  });

  test("doesn't hide the message that has replaced it", () => {
    const first = new InAppNotification().text('Deleting Ada & Lin…').error().show();
    new InAppNotification().text('Failed sending message').constantError().onRetry(run).show();
    // `first` hides by its own record. The screen now belongs to the second message, so the late
    // call must have no effect.
    first.hide();
    expect(isShown()).toBe(true);
  });

  test('is shown again after another one has replaced it, until it is hidden', async () => {
    const update = vi.spyOn(Navigation, 'updateProps');
    const offline = new InAppNotification().text('No internet connection').lasting().show();
    new InAppNotification().text('Oops').error().show();
    // The error ends after its 3.5 s, and the lasting message must then return without another
    // `show()`.
    await vi.advanceTimersByTimeAsync(3500);
    expect(update.mock.lastCall).toMatchObject([SNACKBAR, {record: {text: 'No internet connection'}}]);
    hideInAppNotification(); // called by a logout, for example
    expect(isShown()).toBe(true);

    new InAppNotification().text('Oops').error().show();
    // Hidden while the error covers it. The error has to stay for its full time, and afterwards
    // nothing may come back.
    offline.hide();
    expect(isShown()).toBe(true);
    await vi.advanceTimersByTimeAsync(3500);
    expect(isShown()).toBe(false);
  });

  test('waits while the app is in the background, and then only the newest one is shown', async () => {
    // Only the reading of the state is replaced. The return to the app is played by hand below:
    // first the new state, then the controller's callback.
    const state = vi.spyOn(appState, 'current').mockReturnValue('background');
    new InAppNotification().text('First').constant().show();
    new InAppNotification().text('Second').constant().show();
    expect(isShown()).toBe(false);

    state.mockReturnValue('active');
    controller.onAppStateActive();
    // Both messages are constant, so the second one wins because it is newer and not because the
    // first has expired.
    await vi.advanceTimersByTimeAsync(1500);
    expect(record().text).toBe('Second');
  });

  test('is still shown if the previous one times out while the app is in the background', async () => {
    new InAppNotification().text('Saved').success().duration(3.5).show();
    // The state changes between the two messages: "Saved" is already on the screen, while the next
    // one has to wait.
    const state = vi.spyOn(appState, 'current').mockReturnValue('background');
    new InAppNotification().text('Failed sending message').constantError().onRetry(run).show();
    // Uses up the whole duration of "Saved" in the background. Its end must not take the waiting
    // message with it.
    await vi.advanceTimersByTimeAsync(3500);

    state.mockReturnValue('active');
    const update = vi.spyOn(Navigation, 'updateProps');
    controller.onAppStateActive();
    await vi.advanceTimersByTimeAsync(1500);
    expect(update.mock.lastCall).toMatchObject([SNACKBAR, {record: {text: 'Failed sending message'}}]);
  });
});

describe('an upload', () => {
  test('shows one notification, updates its progress, and ends as complete', async () => {
    const display = vi.spyOn(notifications, 'display');
    await controller.init();
    const upload = InAppNotificationController2.uploadNotification('Uploading image', 45);
    expect(upload.props).toMatchObject({title: 'Uploading image', body: '45%', text: 'Uploading image | 45%'});
    // The second `show()` finds the id that the first one has set and returns early, so `display`
    // is called once.
    upload.show().show();
    await vi.runAllTimersAsync();
    const id = upload.getUUID();
    expect(display).toHaveBeenCalledTimes(1);
    expect(await storedIds()).toEqual([id]);

    // 99.6 is rounded down for the text, giving 99%, while the progress bar gets the exact value.
    // The text can't claim 100% before the upload is complete.
    await InAppNotificationController2.updateUploadNotificationProgress(upload, 'Uploading image', 99.6);
    expect(display.mock.lastCall?.[0]).toMatchObject({id, body: '99%', progress: {max: 100, current: 99.6}});
    // Exactly 100 takes the other path: the same id is displayed again as a finished notification
    // that is no longer ongoing.
    await InAppNotificationController2.updateUploadNotificationProgress(upload, 'Uploading image', 100);
    expect(display.mock.lastCall?.[0]).toMatchObject({id, title: 'Success! Upload is complete', isOngoing: false});
  });

  test('of a stopped app loses its notification at the next start, and a new upload keeps its own', async () => {
    await AsyncUtils.setComplexObject('local.notification.ids', ['old']);
    const cancel = vi.spyOn(notifications, 'cancel').mockClear();
    // Not awaited on purpose: the upload starts while the old ids are still being removed. The
    // cleanup may cancel "old" but neither cancel nor forget the new id.
    const starting = controller.init();
    const upload = InAppNotificationController2.uploadNotification('Uploading image', 1).show();
    await starting;
    await vi.runAllTimersAsync();
    expect(cancel.mock.calls).toEqual([['old']]);
    expect(await storedIds()).toContain(upload.getUUID());
  });

  // `hideInAppNotification` concerns the message on the screen. An ongoing system notification
  // ends through its own `hide()`.
  test('keeps its notification when the message on the screen is hidden', () => {
    const cancel = vi.spyOn(notifications, 'cancel').mockClear();
    InAppNotificationController2.uploadNotification('Uploading image', 1).show();
    hideInAppNotification();
    expect(cancel).not.toHaveBeenCalled();
  });
});

test("a message in the top bar covers the screen's top bar, and has its own status bar", () => {
  const message = new InAppNotification()
    .text('Upload is already in progress')
    .navigationBarDark()
    .duration(1.5)
    .show();
  // The dark bar needs light status bar content, and the 1.5 seconds reach the bar as
  // `isMomentary`. The uuid in the props is the one the message returns.
  expect(message.props.layout).toBe(NOTIFICATION.LAYOUT._NAV_BAR_DARK);
  expect(showOverlay.mock.lastCall?.[0].component).toMatchObject({
    passProps: {uuid: message.getUUID(), isMomentary: 1.5},
    options: {overlay: {interceptTouchOutside: false}, statusBar: {style: 'light'}},
  });
});
