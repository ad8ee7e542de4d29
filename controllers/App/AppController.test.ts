import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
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
import {StatsigController} from '@/core/StatsigController';
import {signInMember} from '@/model/testing';
import {PrivateRoutes} from '@/navigation/PrivateRoutes';
import {credentials} from '@/platform/credentials';
import {Navigation} from '@/platform/navigation';
import {storage} from '@/platform/storage';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {PushNotificationsController} from '../PushNotifications/PushNotificationsController';
import {AppController} from './AppController';
import {DeepLinkingController} from './DeepLinkingController';
import {LogoutController} from './LogoutController';

// Screens cannot be loaded here.
vi.mock('./preload', () => ({preload: async () => {}}));
vi.mock('./loadLogin', () => ({loadLogin: async () => {}}));

let service: Awaited<ReturnType<typeof startForTests>>;
const setRoot = vi.spyOn(Navigation, 'setRoot');

// biome-ignore lint/suspicious/noExplicitAny: the layout is read as the navigation layer gets it
const lastRoot = (): any => setRoot.mock.lastCall?.[0].root;
const tabsOf = () => lastRoot().bottomTabs?.children.map((tab: {stack: {id: string}}) => tab.stack.id);
const walkthrough = () => lastRoot().stack?.children[0].component;
const untilTabs = (count: number) => vi.waitFor(() => expect(tabsOf()?.[0]).toBe(`ROOT_${count}_TAB0_ID`));

beforeAll(async () => {
  service = await startForTests();
  await service.connectApp();
  await import('./signedIn');
});

beforeEach(() => {
  setRoot.mockClear();
});

afterAll(() => service.close());

test('a login that is refused on a fresh phone leaves the keys of the services to be fetched', async () => {
  await LogoutController.removeAllData();
  expect(rootStore.apiKeyStore.isSet).toBe(false);
});

test('the first start shows the walkthrough, and a login the five tabs', async () => {
  void AppController.startApp();
  await vi.waitFor(() => expect(lastRoot()?.stack.id).toBe('ROOT_1'));
  expect(rootStore.sessionStore.isLogoutBlocked).toBe(true);

  await service.signInApp();
  rootStore.userStore.setUserId(await AuthController.getUserId());
  LogoutController.blockLogout(false);
  let indexAtFirst = -1;
  setRoot.mockImplementationOnce(async () => {
    indexAtFirst = AppController.getTabIndex(PrivateRoutes.Notifications);
    return '';
  });
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {firstLoad: true});
  await untilTabs(1);
  expect(tabsOf()).toEqual([0, 1, 2, 3, 4].map(position => `ROOT_1_TAB${position}_ID`));
  expect(indexAtFirst).toBe(3); // a link may open a tab before `setRoot` has finished
});

test('a logout tells the server, again when it has not understood, shows the walkthrough and then leaves nothing behind', async () => {
  await AsyncUtils.setByKey('@UserEmail:key', 'owner@demo.example');
  await AsyncUtils.setByKey('@DeviceToken:key', 'phone-1');
  rootStore.apiKeyStore.setApiKeys({RECAPTCHA_KEY: 'kept'});
  const {_keys} = rootStore.apiKeyStore;
  await service.failNext('users/*', 503, {method: 'DELETE'});

  await LogoutController.handleLogout({isForced: true});
  const deletions = (await service.requests()).filter(({method}) => method === 'DELETE');
  expect(deletions.map(({path, status}) => [path.split('/').at(-1), status])).toEqual([
    ['phone-1', 503],
    ['phone-1', 200],
    ['tokens', 200],
  ]);
  expect(walkthrough().passProps.extraData).toEqual({isSessionError: false});

  await walkthrough().passProps.runAfterMount();
  expect(await credentials.get('AUTH_TOKEN_KEY')).toBeNull();
  expect(await AsyncUtils.getByKey('@UserEmail:key', null)).toBeNull();
  const kept = await AsyncUtils.getComplexObject<{_keys?: object}>('ApiKeyStore', {});
  expect(kept._keys).toEqual(_keys); // only the keys that were set, not the defaults
  await vi.waitFor(() => expect(rootStore.userStore.id).toBeNull());
});

test('a start with a session opens the tabs again, under new ids', async () => {
  await service.signInApp();
  await AppController.startApp();
  await untilTabs(2);
});

test('a session that the server has ended leads to the walkthrough, once, and says so', async () => {
  LogoutController.blockLogout(false);
  await Promise.all([
    LogoutController.handleLogout({isSessionError: true}),
    LogoutController.handleLogout({isSessionError: true}),
  ]);
  expect(setRoot).toHaveBeenCalledOnce();
  expect(walkthrough().passProps.extraData).toEqual({isSessionError: true});
});

test('a session that ends while the tabs are still on their way opens none', async () => {
  await signInMember(service);
  let answer = () => {};
  vi.spyOn(StatsigController, 'updateUserData').mockReturnValueOnce(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  const opensHeldLink = vi.spyOn(DeepLinkingController, 'init').mockClear(); // the last step
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {afterLogin: true});
  LogoutController.blockLogout(false);
  await LogoutController.handleLogout({isSessionError: true});
  answer();
  await vi.waitFor(() => expect(opensHeldLink).toHaveBeenCalledOnce());
  expect(setRoot).toHaveBeenCalledOnce();
  expect(walkthrough()).toBeDefined();
});

test('a login waits only so long for a silent service, and closes no cover but its own', async () => {
  await signInMember(service);
  vi.spyOn(StatsigController, 'updateUserData').mockReturnValue(new Promise(() => {}));
  const onCoverClosed = vi.fn();
  AppEventBus.instance.addListener(EVENT.LOADING._DISMISS, onCoverClosed);
  vi.useFakeTimers({toFake: ['setTimeout']});

  rootStore.loginStore.setIsLoginInProgress(true);
  onLoginFinished({email: 'owner@demo.example'});
  await untilTabs(4);
  await vi.waitFor(() => expect(rootStore.loginStore.isLoginInProgress).toBe(false));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(onCoverClosed).not.toHaveBeenCalled();
  vi.useRealTimers();
});

test('tabs that cannot be loaded are offered again', async () => {
  await service.signInApp();
  const onFailed = new Promise<{tryAgain(): void}>(resolve => AppEventBus.instance.addListener(START_FAILED, resolve));
  setRoot.mockRejectedValueOnce(new Error('a script did not load'));
  void AppController.startApp();
  (await onFailed).tryAgain();
  await untilTabs(6);
});

test('hours and forms that the end of a session has interrupted go on after the login', async () => {
  await signInMember(service);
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

  LogoutController.blockLogout(false);
  await LogoutController.handleLogout({isSessionError: true});
  await walkthrough().passProps.runAfterMount();
  await vi.waitFor(() => expect(rootStore.userStore.id).toBeNull());
  expect(interrupted()).toEqual([false, undefined, undefined]);

  await signInMember(service);
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {});
  await untilTabs(7);
  expect(interrupted()).toEqual(before);
  TimeTrackerController.instance.discardRecording();
});

/** Confirms a logout and ends the app before the server has answered. */
async function leaveTooEarly() {
  vi.useFakeTimers({toFake: ['setTimeout']}); // the request must not time out
  const removal = vi.spyOn(PushNotificationsController, 'deleteDeviceToken');
  removal.mockReturnValueOnce(new Promise(() => {}));
  void LogoutController.handleLogout({isForced: true});
  await vi.waitFor(() => expect(removal).toHaveBeenCalledOnce());
  vi.useRealTimers();
  removal.mockRestore();
}

test.each([
  ['that answers', 200],
  ['in trouble', 503],
])(
  'who has confirmed a logout and closed the app is signed out by the next start, with a server %s',
  async (_, status) => {
    await signInMember(service);
    await leaveTooEarly();
    if (status !== 200) await service.failNext('users/*', status, {method: 'DELETE'});
    setRoot.mockClear();
    await AppController.startApp();
    expect(setRoot).toHaveBeenCalledOnce();
    expect(walkthrough()).toBeDefined();
    expect([await credentials.get('AUTH_TOKEN_KEY'), rootStore.userStore.id]).toEqual([null, null]);
    const last = (await service.requests()).filter(({method}) => method === 'DELETE').at(-1);
    expect(last).toMatchObject({path: '/api/v2/users/tokens', status});
  },
);

test('a logout that fails at the start, too, shuts nobody out', async () => {
  await signInMember(service);
  await leaveTooEarly();
  vi.spyOn(LogoutController, 'resumeAtStart').mockRejectedValueOnce(new Error('The disk is broken'));
  setRoot.mockClear();
  await AppController.startApp();
  expect(setRoot).toHaveBeenCalledOnce();
  expect(walkthrough()).toBeDefined();

  await signInMember(service);
  await AppController.startApp();
  await untilTabs(8);
});

test('a logout that a new window has finished ends nothing more when its own answer comes', async () => {
  await signInMember(service);
  let answer = () => {};
  const removal = vi.spyOn(PushNotificationsController, 'deleteDeviceToken').mockReturnValueOnce(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  const logout = LogoutController.handleLogout({isForced: true});
  await vi.waitFor(() => expect(removal).toHaveBeenCalledOnce());
  removal.mockRestore();
  setRoot.mockClear();
  await AppController.startApp();
  await signInMember(service);
  answer();
  await logout;
  expect(setRoot).toHaveBeenCalledOnce();
  expect(await credentials.get('AUTH_TOKEN_KEY')).toBeTruthy();
});

test('an interrupted logout ends no session but its own', async () => {
  await signInMember(service);
  await leaveTooEarly();
  await signInMember(service); // as from another tab
  expect(await AuthController.isLeaving()).toBe(false);

  // Another browser tab has signed in another member, and this tab doesn't know yet.
  const token = await Credentials.read('AUTH_TOKEN_KEY');
  await credentials.set('AUTH_TOKEN_KEY', 'theirs');
  await leaveTooEarly();
  await credentials.set('AUTH_TOKEN_KEY', token);
  await AppController.startApp();
  await untilTabs(9);
});

test('a removal of the push token that fails late is not tried again: the token may be the next member’s', async () => {
  await signInMember(service);
  vi.useFakeTimers({toFake: ['setTimeout']});
  let fail = () => {};
  const removal = vi.spyOn(PushNotificationsController, 'deleteDeviceToken').mockReturnValueOnce(
    new Promise((_, reject) => {
      fail = () => reject(new Error('The line is dead'));
    }),
  );
  const logout = LogoutController.handleLogout({isForced: true});
  await vi.waitFor(() => expect(removal).toHaveBeenCalledOnce());
  await vi.advanceTimersByTimeAsync(3000);
  await logout;
  vi.useRealTimers();
  fail();
  await new Promise(setImmediate);
  expect(removal).toHaveBeenCalledOnce();
});

/** Android deletes credentials that it can no longer decrypt. */
async function loseCredentials() {
  await Credentials.remove('AUTH_TOKEN_KEY');
  await Credentials.remove('USER_ID_KEY');
}

test('what was unfinished when a phone lost its credentials waits for its own member', async () => {
  const {id} = await signInMember(service);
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
  await SessionHandshake.handshakeAndGo(id, () => {});

  const colleague = await signInMember(service, 'member');
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {});
  await untilTabs(10);
  expect(unfinished()).toEqual([false, undefined, null]);
  await loseCredentials();
  await LogoutController.handleLogout({isForced: true});
  expect(storage.getItem(`device.wordsLeft.${colleague.id}`)).toBe('true');
  await walkthrough().passProps.runAfterMount();

  await signInMember(service);
  await AppEventBus.asyncEmit(LOG_IN_ROOT, {});
  await untilTabs(11);
  expect(unfinished()).toEqual(before);
  TimeTrackerController.instance.discardRecording();
});
