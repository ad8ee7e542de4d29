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

let service: Awaited<ReturnType<typeof startForTests>>;
const onActive = vi.fn();
const showNews = vi.spyOn(InAppNotificationController2, 'onAppStateActive');
const handleLogout = vi.spyOn(LogoutController, 'handleLogout').mockResolvedValue();

const handshakes = async () => (await service.requests()).filter(({path}) => path.endsWith('/hey_mobile_app')).length;

beforeAll(async () => {
  service = await startForTests();
  const {id} = await service.signInApp();
  rootStore.userStore.setUserId(id);
  AppStateController.addListeners();
  AppEventBus.instance.addListener(EVENT.APPSTATE._ACTIVE, onActive);
});

beforeEach(() => {
  ConnectionController._lastKnownConnectionInfoType = 'wifi';
  NetworkController.allowNetworkCalls();
  onActive.mockClear();
  handleLogout.mockClear();
  showNews.mockClear();
});

afterAll(() => service.close());

test('a member who returns is checked by the server, then the app hears of it', async () => {
  setAppState('background');
  expect(AppStateController.isActive()).toBe(false);
  setAppState('active');
  await vi.waitFor(() => expect(onActive).toHaveBeenCalledOnce());
  expect(AppStateController.hasBeenInBackground).toBe(true);
});

test.each([
  {name: 'a server out of order', status: 503, type: 'QNServerError', isEnded: false},
  {name: 'an ended session', status: 401, type: 'QNUnauthorizedError', isEnded: true},
])('$name ends the session: $isEnded; else what came meanwhile shows', async ({status, type, isEnded}) => {
  const before = await handshakes();
  await service.failNext(`m/users/${rootStore.userStore.id}/hey_mobile_app`, status, {body: {error_type: type}});
  await AppStateController._handleRootAppStateChange('active');
  expect(await handshakes()).toBe(before + 1);
  expect(handleLogout).toHaveBeenCalledTimes(isEnded ? 1 : 0);
  expect(showNews).toHaveBeenCalledTimes(isEnded ? 0 : 1);
  expect(onActive).not.toHaveBeenCalled();
});

test('offline, what came meanwhile shows at once; the check waits for the connection and is made once', async () => {
  const before = await handshakes();
  ConnectionController._handleConnectionInfoChange('none');
  await AppStateController._handleRootAppStateChange('active');
  expect(showNews).toHaveBeenCalledOnce();
  await AppStateController._handleRootAppStateChange('active');
  expect(await handshakes()).toBe(before);

  ConnectionController._handleConnectionInfoChange('wifi');
  await vi.waitFor(() => expect(onActive).toHaveBeenCalledOnce());
  expect(await handshakes()).toBe(before + 1);
});

test('a picker of the system sends nobody away, but what came while it was open shows', async () => {
  const before = await handshakes();
  AppStateController.setIsForceIgnore(true, 'test');
  await AppStateController._handleRootAppStateChange('background');
  expect([AppStateController.isActive(), showNews.mock.calls.length]).toEqual([true, 0]);
  await AppStateController._handleRootAppStateChange('active');
  expect([await handshakes(), showNews.mock.calls.length]).toEqual([before, 1]);
  AppStateController.setIsForceIgnore(false, 'test');
});

test('what a start without reception could not fetch comes when the member returns, and waiting links open', async () => {
  const {id, user} = await service.signInApp();
  rootStore.userStore.setUserId(id);
  rootStore.userStore.setCompanyId(user.company._id);
  const links = rootStore.deepLinkingStore;
  links.setIsUserFetched(false);
  links.setIsCompanyFetched(false);
  NonRealmModelRegistry.instance.clearAll();

  await AppStateController._handleRootAppStateChange('active');
  expect([links.isUserFetched, links.isCompanyFetched]).toEqual([true, true]);
});
