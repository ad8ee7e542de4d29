/*
 * Runs starts, logins and logouts against a test server and reads from a spy on
 * `Navigation.setRoot` which root was opened. Logins are triggered by emitting `LOG_IN_ROOT`, as
 * the controller listens for that event, and much of the work goes on after the emit returns, so
 * the tests wait for its result. The controllers and stores are shared by all tests, so a test
 * that changes them must leave them usable for the next one.
 */
import {runInAction} from 'mobx';
import {afterEach, beforeAll, beforeEach, expect, type MockInstance, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {LOG_IN_ROOT} from '@/constants/AppConstants/LOG_IN_ROOT';
import {START_FAILED} from '@/constants/START_FAILED';
import {onLoginFinished} from '@/controllers/Login/onLoginFinished';
import {SessionHandshake} from '@/controllers/Login/SessionHandshake';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {AppEventBus} from '@/core/AppEventBus';
import {AsyncUtils} from '@/core/AsyncUtils';
import {AuthController} from '@/core/AuthController';
import {Credentials} from '@/core/Credentials';
import {formDrafts} from '@/core/formDrafts';
import {LocalConfigController} from '@/core/LocalConfigController';
import {NetworkController} from '@/core/NetworkController';
import {StatsigController} from '@/core/StatsigController';
import {serverWithMember, signInMember} from '@/model/testing';
import {PrivateRoutes} from '@/navigation/PrivateRoutes';
import {credentials} from '@/platform/credentials';
import {Navigation} from '@/platform/navigation';
import {storage} from '@/platform/storage';
import {rootStore} from '@/stores/rootStore';
import {PushNotificationsController} from '../PushNotifications/PushNotificationsController';
import {AppController} from './AppController';
import {DeepLinkingController} from './DeepLinkingController';
import {LogoutController} from './LogoutController';
import {startServices} from './startServices';

// These modules import screens, which can't be loaded in unit tests.
vi.mock('./preload', () => ({preload: async () => {}}));
vi.mock('./loadLogin', () => ({loadLogin: async () => {}}));

const server = serverWithMember();
let setRoot: MockInstance<typeof Navigation.setRoot>;

// biome-ignore lint/suspicious/noExplicitAny: the layouts of the tabs and the walkthrough have different types
const lastRoot = (): any => setRoot.mock.lastCall?.[0].root;
const tabsOf = () => lastRoot().bottomTabs?.children.map((tab: {stack: {id: string}}) => tab.stack.id);
const walkthrough = () => lastRoot().stack?.children[0].component;
/**
 * Before the first `setRoot` call `lastRoot()` is undefined and `tabsOf` throws. `waitFor` treats
 * that like a failed expectation and tries again.
 */
const untilTabs = () => vi.waitFor(() => expect(tabsOf()).toHaveLength(5));

beforeAll(async () => {
  await server.connectApp();
  // The first start adds the login and logout listeners. Without them, the events emitted by the
  // tests would open nothing.
  await AppController.startApp();
  await (await startServices()).outsideServices;
});

beforeEach(() => {
  // A start that shows the walkthrough calls `blockLogout(true)`, and the block would carry over
  // into the next test.
  LogoutController.blockLogout(false);
  // Made anew because `afterEach` restores it. The real `setRoot` still runs unless a test
  // replaces it, and the call count starts at zero.
  setRoot = vi.spyOn(Navigation, 'setRoot');
});

afterEach(() => {
  NetworkController.onUnauthorized = () => {}; // a late request must not end the session of the next test
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a failed login on a new phone does not mark the API keys as loaded', async () => {
  // The start in `beforeAll` may have set this flag already, so it is put back to the state of a
  // phone without loaded keys.
  runInAction(() => Object.assign(rootStore.apiKeyStore, {_isSet: false}));
  await LogoutController.removeAllData();
  expect(rootStore.apiKeyStore.isSet).toBe(false);
});

test('the first start shows the walkthrough, and a login opens the five tabs', async () => {
  storage.clear();
  await AppController.startApp();
  // This is the fixed id of the walkthrough's stack. In the ids of tabs, such as `ROOT_3_TAB0_ID`,
  // the number is a counter that grows with each login.
  expect(lastRoot().stack.id).toBe('ROOT_1');
  expect(rootStore.sessionStore.isLogoutBlocked).toBe(true);

  await signInMember(server);
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {firstLoad: true});
  await untilTabs();
  expect(tabsOf()).toEqual([0, 1, 2, 3, 4].map(AppController.getTabId));
});

test('a link can open a tab before `setRoot` has finished', async () => {
  vi.spyOn(LocalConfigController, 'isShowTab').mockResolvedValueOnce(false); // without the first tab, the others move
  let index = -1;
  setRoot.mockImplementationOnce(async () => {
    // Read while `setRoot` is still running. If the routes were stored only afterwards, this would
    // search the list of an earlier login.
    index = AppController.getTabIndex(PrivateRoutes.Notifications);
    return '';
  });
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {});
  await vi.waitFor(() => expect(setRoot).toHaveBeenCalledOnce());
  // Positions count only the tabs that are shown: Notifications is at 3 among all five and moves
  // to 2 without the first.
  expect(index).toBe(2);
});

test('a logout repeats a failed request, shows the walkthrough and then deletes the credentials', async () => {
  await AsyncUtils.setByKey('@UserEmail:key', 'owner@demo.example');
  await AsyncUtils.setByKey('@DeviceToken:key', 'phone-1');
  rootStore.apiKeyStore.setApiKeys({RECAPTCHA_KEY: 'kept'});
  const {_keys} = rootStore.apiKeyStore;
  // Fails a single DELETE, so the list below has the failed request, its repetition and then the
  // request for `tokens`, in this order.
  await server.failNext('users/*', 503, {method: 'DELETE'});

  await LogoutController.handleLogout({isForced: true});
  const deletions = (await server.requests()).filter(({method}) => method === 'DELETE');
  expect(deletions.map(({path, status}) => [path.split('/').at(-1), status])).toEqual([
    ['phone-1', 503],
    ['phone-1', 200],
    ['tokens', 200],
  ]);
  expect(walkthrough().passProps.extraData).toEqual({isSessionError: false});

  // The test makes the call that the walkthrough makes once it has mounted. It leads to
  // `onLogoutFinished`, after which the credentials must be gone.
  await walkthrough().passProps.runAfterMount();
  expect(await credentials.get('AUTH_TOKEN_KEY')).toBeNull();
  expect(await AsyncUtils.getByKey('@UserEmail:key', null)).toBeNull();
  const kept = await AsyncUtils.getComplexObject<{_keys?: object}>('ApiKeyStore', {});
  expect(kept._keys).toEqual(_keys); // only the keys that were set, not the defaults
  await vi.waitFor(() => expect(rootStore.userStore.id).toBeNull());
});

test('each start with a stored session opens the tabs with new ids', async () => {
  await AppController.startApp();
  await untilTabs();
  const before = tabsOf();
  // Without this, `untilTabs` could accept the tabs of the first start, and the ids would be
  // equal.
  setRoot.mockClear();
  await AppController.startApp();
  await untilTabs();
  expect(tabsOf()).not.toEqual(before);
});

test('a session that the server has ended opens the walkthrough once, with a notice', async () => {
  // Several requests can learn of the ended session at the same moment, so two logouts run at once
  // and must open one root between them.
  await Promise.all([
    LogoutController.handleLogout({isSessionError: true}),
    LogoutController.handleLogout({isSessionError: true}),
  ]);
  expect(setRoot).toHaveBeenCalledOnce();
  expect(walkthrough().passProps.extraData).toEqual({isSessionError: true});
});

test('the tabs do not open if the session ends while they are loading', async () => {
  let respond = () => {};
  // Holds the login while it prepares the tabs. The logout then sets `isForMember` to false, and
  // `startLoggedIn` must return before `showTabs`.
  vi.spyOn(StatsigController, 'updateUserData').mockReturnValue(
    new Promise(resolve => {
      respond = resolve;
    }),
  );
  const opensHeldLink = vi.spyOn(DeepLinkingController, 'init'); // the last step of a login
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {afterLogin: true});
  await LogoutController.handleLogout({isSessionError: true});
  respond();
  // `onLogin` opens the held link even if `startLoggedIn` gave up, so this call shows that the
  // late login has run to its end. Counting the roots sooner would prove nothing.
  await vi.waitFor(() => expect(opensHeldLink).toHaveBeenCalledOnce());
  expect(setRoot).toHaveBeenCalledOnce();
  expect(walkthrough()).toBeDefined();
});

test('a login does not wait long for a service that never responds, and closes only its own loading overlay', async () => {
  vi.spyOn(StatsigController, 'updateUserData').mockReturnValue(new Promise(() => {}));
  const onCoverClosed = vi.fn();
  AppEventBus.instance.addListener(EVENT.LOADING._DISMISS, onCoverClosed);
  vi.useFakeTimers({toFake: ['setTimeout']});

  rootStore.loginStore.setIsLoginInProgress(true);
  onLoginFinished({email: 'owner@demo.example'});
  // With a fake `setTimeout`, each check of `waitFor` also moves the clock forward, so the time
  // limit for the silent service passes without real waiting.
  await untilTabs();
  await vi.waitFor(() => expect(rootStore.loginStore.isLoginInProgress).toBe(false));
  // Gives timers that the login left behind ten more seconds to fire, so that a late dismissal of
  // someone else's overlay would be noticed.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(onCoverClosed).not.toHaveBeenCalled();
});

test('a member can try again if the tabs could not be loaded', async () => {
  const onFailed = new Promise<{tryAgain(): void}>(resolve => AppEventBus.instance.addListener(START_FAILED, resolve));
  // The `orOfferRetry` around `setReadyAndLoggedIn` catches this, so `tryAgain` opens the tabs
  // again without repeating the session check.
  setRoot.mockRejectedValueOnce(new Error('a script did not load'));
  void AppController.startApp();
  (await onFailed).tryAgain();
  await untilTabs();
});

test('a member whose session has ended gets tracked time and unsaved forms back after the login', async () => {
  const project = {id: 'w1', event: {id: 'e1'}, eventName: 'Hollis & June'};
  TimeTrackerController.instance.setTrackedWorkspace(project);
  TimeTrackerController.instance.startTrackTime();
  formDrafts.keep('timeEntry', {description: 'Album'});
  const interrupted = () => [
    rootStore.timeTrackStore.isRecording,
    rootStore.timeTrackStore.trackedWorkspace?.eventName,
    formDrafts.read('timeEntry'),
  ];
  const before = interrupted();

  await LogoutController.handleLogout({isSessionError: true});
  await walkthrough().passProps.runAfterMount();
  // The stores are emptied in the background, so the check that nothing is left must wait for it.
  await vi.waitFor(() => expect(rootStore.userStore.id).toBeNull());
  expect(interrupted()).toEqual([false, undefined, undefined]);

  await signInMember(server);
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {});
  await untilTabs();
  expect(interrupted()).toEqual(before);
  // The store is shared, so the recording would otherwise go on in the following tests.
  TimeTrackerController.instance.discardRecording();
});

/** Confirms a logout and closes the app before the server has responded. */
async function leaveTooEarly() {
  vi.useFakeTimers({toFake: ['setTimeout']}); // the request must not time out
  const removal = vi.spyOn(PushNotificationsController, 'deleteDeviceToken');
  removal.mockReturnValueOnce(new Promise(() => {}));
  void LogoutController.handleLogout({isForced: true});
  await vi.waitFor(() => expect(removal).toHaveBeenCalledOnce());
  // Timers pending on the fake clock never fire after this, so the abandoned logout stays stuck at
  // its request, as in a closed app.
  vi.useRealTimers();
  removal.mockRestore();
}

test.each([
  ['that responds', 200],
  ['that fails', 503],
])(
  'a member who confirmed a logout and closed the app is signed out at the next start, with a server %s',
  async (_, status) => {
    await leaveTooEarly();
    if (status !== 200) await server.failNext('users/*', status, {method: 'DELETE'});
    await AppController.startApp();
    expect(setRoot).toHaveBeenCalledOnce();
    expect(walkthrough()).toBeDefined();
    expect([await credentials.get('AUTH_TOKEN_KEY'), rootStore.userStore.id]).toEqual([null, null]);
    // With a 503, the failed request must still be the last DELETE: the start has not repeated it,
    // yet the member is signed out on the device.
    const last = (await server.requests()).filter(({method}) => method === 'DELETE').at(-1);
    expect(last).toMatchObject({path: '/api/v2/users/tokens', status});
  },
);

test('a member can sign in again after an interrupted logout has failed again at the next start', async () => {
  await leaveTooEarly();
  // `tryAndLog` catches this error, and `isLeaving` was read before it, so the start still shows
  // the walkthrough.
  vi.spyOn(LogoutController, 'resumeAtStart').mockRejectedValueOnce(new Error('The disk is broken'));
  await AppController.startApp();
  expect(setRoot).toHaveBeenCalledOnce();
  expect(walkthrough()).toBeDefined();

  await signInMember(server);
  // The mark of the old logout must not apply to the new session, or this start would sign the
  // member out again.
  await AppController.startApp();
  await untilTabs();
});

test('a logout that a new window has finished does not end the next session when its response arrives', async () => {
  let respond = () => {};
  const removal = vi.spyOn(PushNotificationsController, 'deleteDeviceToken').mockReturnValueOnce(
    new Promise(resolve => {
      respond = resolve;
    }),
  );
  const logout = LogoutController.handleLogout({isForced: true});
  await vi.waitFor(() => expect(removal).toHaveBeenCalledOnce());
  removal.mockRestore();
  // Finishes the logout in place of the first call, which still waits for its response. This start
  // opens the only root counted below.
  await AppController.startApp();
  await signInMember(server);
  respond();
  await logout;
  expect(setRoot).toHaveBeenCalledOnce();
  expect(await credentials.get('AUTH_TOKEN_KEY')).toBeTruthy();
});

test('an interrupted logout does not end another session', async () => {
  await leaveTooEarly();
  await signInMember(server); // as if the member had signed in again in another browser tab
  expect(await AuthController.isLeaving()).toBe(false);

  // Another browser tab has signed in another member, and this tab doesn't know yet.
  const token = await Credentials.read('AUTH_TOKEN_KEY');
  await credentials.set('AUTH_TOKEN_KEY', 'theirs');
  await leaveTooEarly();
  await credentials.set('AUTH_TOKEN_KEY', token);
  await AppController.startApp();
  // The logout was begun while another token was stored, so it must not count against the session
  // whose token is back.
  await untilTabs();
});

test('removing the push token is not repeated after the timeout, as the token may belong to the next member', async () => {
  vi.useFakeTimers({toFake: ['setTimeout']});
  let fail = () => {};
  const removal = vi.spyOn(PushNotificationsController, 'deleteDeviceToken').mockReturnValueOnce(
    new Promise((_, reject) => {
      fail = () => reject(new Error('The line is dead'));
    }),
  );
  const logout = LogoutController.handleLogout({isForced: true});
  await vi.waitFor(() => expect(removal).toHaveBeenCalledOnce());
  // Passes the time limit for removing the push token, so the logout finishes without a response.
  // The request fails only after that.
  await vi.advanceTimersByTimeAsync(3000);
  await logout;
  vi.useRealTimers();
  fail();
  // A repetition would begin in a handler of the rejection. One turn of the event loop lets such
  // handlers run before the calls are counted.
  await new Promise(setImmediate);
  expect(removal).toHaveBeenCalledOnce();
});

/** Android deletes credentials that it can no longer decrypt. */
async function loseCredentials() {
  await Credentials.remove('AUTH_TOKEN_KEY');
  await Credentials.remove('USER_ID_KEY');
}

test('unsaved work on a phone that has lost its credentials comes back for the same member only', async () => {
  // Read first, as `loseCredentials` deletes the stored id, and the handshake needs it to know
  // whose work is left.
  const memberId = await AuthController.getUserId();
  TimeTrackerController.instance.startTrackTime();
  formDrafts.keep('timeEntry', {description: 'Album'});
  storage.setItem('draft_feed', 'Dear June');
  const unfinished = () => [
    rootStore.timeTrackStore.isRecording,
    formDrafts.read('timeEntry'),
    storage.getItem('draft_feed'),
  ];
  const before = unfinished();
  await loseCredentials();
  await SessionHandshake.handshakeAndGo(memberId, () => {});

  const colleague = await signInMember(server, 'member');
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {});
  await untilTabs();
  expect(unfinished()).toEqual([false, undefined, null]);
  await loseCredentials();
  await LogoutController.handleLogout({isForced: true});
  // The mark is kept under the colleague's own id, although the credentials were already gone when
  // the logout began.
  expect(storage.getItem(`device.wordsLeft.${colleague.id}`)).toBe('true');
  await walkthrough().passProps.runAfterMount();

  await signInMember(server);
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {});
  await untilTabs();
  // The colleague's login and logout in between must neither delete the first member's work nor
  // mix with it.
  expect(unfinished()).toEqual(before);
  TimeTrackerController.instance.discardRecording();
});
