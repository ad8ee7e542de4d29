/*
 * Checks what happens when a member leaves the app and comes back: a session check with the
 * server, then either a logout, waiting notices or the `_ACTIVE` event. Most tests call the
 * handler directly, because its promise can be awaited, unlike a change through `setAppState`.
 * They share one server and one signed-in member.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {NetworkController} from '@/core/NetworkController';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import {setAppState} from '@/platform/appState/index.node';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {AppStateController} from './AppStateController';
import {LogoutController} from './LogoutController';

let server: Awaited<ReturnType<typeof startForTests>>;
const onActive = vi.fn();
const showNews = vi.spyOn(InAppNotificationController2, 'onAppStateActive');
/**
 * Replaced so that an ended session is only counted. A real logout would take the signed-in member
 * away from the following tests.
 */
const handleLogout = vi.spyOn(LogoutController, 'handleLogout').mockResolvedValue();

/**
 * Counts since the server started, so the tests compare it with an earlier count.
 */
const handshakes = async () => (await server.requests()).filter(({path}) => path.endsWith('/hey_mobile_app')).length;

beforeAll(async () => {
  server = await startForTests();
  const {id} = await server.signInApp();
  rootStore.userStore.setUserId(id);
  AppStateController.addListeners();
  AppEventBus.instance.addListener(EVENT.APPSTATE._ACTIVE, onActive);
});

beforeEach(() => {
  // Set directly, because reporting `wifi` through `_handleConnectionInfoChange` can itself start
  // a session check that was put off.
  ConnectionController._lastKnownConnectionInfoType = 'wifi';
  NetworkController.allowNetworkCalls();
  onActive.mockClear();
  handleLogout.mockClear();
  showNews.mockClear();
});

afterAll(() => server.close());

test('when a member returns to the app, the server checks the session before the listeners are called', async () => {
  setAppState('background');
  expect(AppStateController.isActive()).toBe(false);
  setAppState('active');
  await vi.waitFor(() => expect(onActive).toHaveBeenCalledOnce());
  expect(AppStateController.hasBeenInBackground).toBe(true);
});

test.each([
  {name: 'a server error', status: 503, type: 'QNServerError', isEnded: false},
  {name: 'an ended session', status: 401, type: 'QNUnauthorizedError', isEnded: true},
])(
  '$name signs out a member who returns to the app: $isEnded; if not, waiting notices are shown',
  async ({status, type, isEnded}) => {
    const before = await handshakes();
    await server.failNext(`m/users/${rootStore.userStore.id}/hey_mobile_app`, status, {body: {error_type: type}});
    await AppStateController._handleRootAppStateChange('active');
    // Exactly one more: the check is not repeated after a failure, not even after the 503.
    expect(await handshakes()).toBe(before + 1);
    expect(handleLogout).toHaveBeenCalledTimes(isEnded ? 1 : 0);
    expect(showNews).toHaveBeenCalledTimes(isEnded ? 0 : 1);
    // Neither failure confirms the session, so the listeners are not called even when the member
    // stays signed in.
    expect(onActive).not.toHaveBeenCalled();
  },
);

test('without a connection, waiting notices are shown at once, and the session is checked once the connection is back', async () => {
  const before = await handshakes();
  ConnectionController._handleConnectionInfoChange('none');
  await AppStateController._handleRootAppStateChange('active');
  expect(showNews).toHaveBeenCalledOnce();
  await AppStateController._handleRootAppStateChange('active');
  expect(await handshakes()).toBe(before);

  ConnectionController._handleConnectionInfoChange('wifi');
  await vi.waitFor(() => expect(onActive).toHaveBeenCalledOnce());
  // Both returns without a connection lead to one check in total, not to one each.
  expect(await handshakes()).toBe(before + 1);
});

test('an open file picker does not count as leaving the app, and waiting notices are shown when it closes', async () => {
  const before = await handshakes();
  AppStateController.setIsForceIgnore(true, 'test');
  await AppStateController._handleRootAppStateChange('background');
  // While changes are ignored, the app still counts as active in the background, and notices wait
  // until the picker closes.
  expect([AppStateController.isActive(), showNews.mock.calls.length]).toEqual([true, 0]);
  await AppStateController._handleRootAppStateChange('active');
  expect([await handshakes(), showNews.mock.calls.length]).toEqual([before, 1]);
  // The controller is shared, and the next test needs the session check that this setting turns
  // off.
  AppStateController.setIsForceIgnore(false, 'test');
});

test('records that could not be loaded at the start are loaded when the member returns to the app', async () => {
  const {id, user} = await server.signInApp();
  rootStore.userStore.setUserId(id);
  rootStore.userStore.setCompanyId(user.company._id);
  const links = rootStore.deepLinkingStore;
  // Puts both flags back to false, as after a start that could not load the records, so the return
  // has something to load.
  links.setIsUserFetched(false);
  links.setIsCompanyFetched(false);
  NonRealmModelRegistry.instance.clearAll();

  await AppStateController._handleRootAppStateChange('active');
  expect([links.isUserFetched, links.isCompanyFetched]).toEqual([true, true]);
});
