/*
 * Checks which screen a deep link opens, what happens to a link that arrives before the login, and
 * which addresses are handed to the phone. Screens are observed through a spy on `showModal`,
 * external addresses through the `openedURLs` list. Both are shared by the tests, so they are
 * emptied before each one, and the member 'me' is signed in again. Since `actionOnDeepLink`
 * returns before the screen has opened, the tests wait for the result.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {AsyncUtils} from '@/core/AsyncUtils';
import {calendarUrl, mapUrl} from '@/core/externalUrls';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {openedURLs} from '@/platform/links/index.node';
import {rootStore} from '@/stores/rootStore';
import {DeepLinkingController} from './DeepLinkingController';

const showModal = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue();
/**
 * Route names of the modals shown so far, in order, each read from the first child of the modal's
 * stack.
 */
const shown = () => showModal.mock.calls.map(([{stack}]) => stack.children[0].component.name);

beforeEach(() => {
  showModal.mockClear();
  // Setting the length empties the imported array in place, so the code that adds to it and this
  // test keep sharing the same array.
  openedURLs.length = 0;
  rootStore.userStore.setUserId('me');
});

test('only the newest link from before the login opens after it, and only once', async () => {
  rootStore.userStore.setUserId(null);
  expect(DeepLinkingController.actionOnDeepLink({networkProfileId: 'a'})).toBe(true);
  // This overwrites the link to 'a', so only the profile of 'me' may open later.
  expect(DeepLinkingController.actionOnDeepLink({networkProfileId: 'me'})).toBe(true);
  // Nobody is signed in yet, so `init` reads the link, stores it again and shows nothing.
  await DeepLinkingController.init(true);
  expect(shown()).toEqual([]);

  rootStore.userStore.setUserId('me');
  await DeepLinkingController.init(true);
  // The first call has removed the stored link, so this one finds nothing and the list below keeps
  // a single entry.
  await DeepLinkingController.init(true);
  await vi.waitFor(() => expect(shown()).toEqual([PrivateRoutes.MeProfile]));
  expect(await AsyncUtils.getByKey('@deepLinkingStomach', null)).toBeNull();
});

// The first link has two keys, and the meeting wins over the workspace. In the second, the empty
// `workspaceFile` is passed over and the profile opens.
test.each([
  {link: {meeting: {_id: '1'}, workspace: 'w'}, route: PrivateRoutes.Meeting},
  {link: {workspaceFile: '', networkProfileId: 'me'}, route: PrivateRoutes.MeProfile},
  {link: {networkProfileId: 'other'}, route: PrivateRoutes.NetworkProfile},
  {link: {opportunityId: 'o'}, route: PrivateRoutes.OpportunitiesFeed},
])('$link opens $route', async ({link, route}) => {
  DeepLinkingController.actionOnDeepLink(link);
  await vi.waitFor(() => expect(shown()).toEqual([route]));
});

test('a link to a project that cannot be loaded shows an error', async () => {
  const show = vi.spyOn(InAppNotification.prototype, 'show');
  // The project can't be fetched, so the link has no screen to open and the failure must reach the
  // member as a notification.
  vi.spyOn(WorkspaceController, 'getWorkspace').mockRejectedValue({error: 1001});
  DeepLinkingController.actionOnDeepLink({workspace: 'w'});
  await vi.waitFor(() => expect(show).toHaveBeenCalledOnce());
});

test('nothing opens for a link without a known key', async () => {
  vi.spyOn(UserController, 'getShareLink').mockResolvedValue(undefined);
  DeepLinkingController.actionOnDeepLink({goReferral: true});
  DeepLinkingController.actionOnDeepLink({});
  // Gives the test something to wait for. Once this profile is the only screen in the list, the
  // two links before it have opened nothing.
  DeepLinkingController.actionOnDeepLink({networkProfileId: 'me'});
  await vi.waitFor(() => expect(shown()).toEqual([PrivateRoutes.MeProfile]));
});

// A web address opens directly, and an app address falls back to the web page if there is one. A
// script address opens in neither position, even with a leading space and capitals.
test.each([
  {app: 'fb://page/1', fallback: 'https://page.example', opened: ['https://page.example']},
  {app: 'https://page.example', fallback: undefined, opened: ['https://page.example']},
  {app: 'fb://page/1', fallback: undefined, opened: []},
  {app: 'javascript:alert(1)', fallback: ' JavaScript:alert(1)', opened: []},
])('$app with the fallback $fallback opens $opened', async ({app, fallback, opened}) => {
  await DeepLinkingController.openExternalDeepLink(app, fallback);
  expect(openedURLs).toEqual(opened);
});

test('an address and a date become links to the map and calendar apps of the phone', () => {
  expect(mapUrl('1 Main St & 2nd')).toContain('query=1%20Main%20St%20%26%202nd');
  expect(calendarUrl('2001-01-02T00:00:00Z')).toBe('content://com.android.calendar/time/978393600000');
  vi.stubEnv('TZ', 'America/Los_Angeles');
  // A date without a time means midnight on the phone. Los Angeles is 8 hours behind UTC in
  // January, so the result is 28800000 ms later than the one above.
  expect(calendarUrl('2001-01-02')).toBe('content://com.android.calendar/time/978422400000');
  vi.unstubAllEnvs();
});
