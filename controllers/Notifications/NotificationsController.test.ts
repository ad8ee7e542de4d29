/*
 * Tests the loading, catching up, push messages, read marks and taps of the notifications list
 * against a demo server and the app's real store. Before each test the first page is loaded, and
 * the tests count on what that gives: 20 rows, 6 of the member's notifications unread, and 44 on
 * the server in all. A second sign-in stands for another device, and changes made through it reach
 * the store only once the controller asks the server again. Races are staged by wrapping a single
 * request, so that something else happens between its response and the use of it.
 */
import {beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {NOTIFICATIONS_TAB_COMPONENT} from '@/constants/NotificationTypes';
import {AppEventBus} from '@/core/AppEventBus';
import {UserService} from '@/core/UserService';
import {serverWithMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {tree} from '@/platform/navigation/tree/tree';
import {ids} from '@/server/seed/ids';
import {idOf} from '@/server/storage/ids';
import {rootStore} from '@/stores/rootStore';
import {textsOf} from './NotificationItemTexts';
import {NotificationsController} from './NotificationsController';
import {pressNotification} from './pressNotification';

const {
  getNewNotifications,
  loadMoreNotifications,
  addNotificationFromPush,
  resetNotifications,
  setNotificationSeenStatus,
  catchUp,
} = NotificationsController;
const store = rootStore.notificationsStore;
/**
 * A function, because the tests need the data as it is at that moment and not as it was when the
 * file was loaded.
 */
const tab = () => store.notificationsTabData;
const shownIds = () => tab().listViewData.map(({id}) => id);

const server = serverWithMember();
const notices = watchNotices();

beforeEach(async () => {
  // The watcher is shared by all tests, so notices of an earlier one would otherwise show up in
  // the exact comparisons below.
  notices.clear();
  await getNewNotifications();
});

// Page numbers start at 0, so page 1 holds the rows 21 to 40.
test('pages are added one after the other, and a failed page leaves the list as it was', async () => {
  const first = shownIds();
  expect(first).toHaveLength(20);
  expect(store.notificationsCount).toBe(6);

  await server.failNext('m/notifications');
  await expect(getNewNotifications(false, 1)).rejects.toBeDefined();
  // A failed further page is reported in `moreStatus` only; `status` stays "ready", since the rows
  // already loaded are still good.
  expect([shownIds(), tab().status, tab().moreStatus]).toEqual([first, 'ready', 'failed']);

  await getNewNotifications(false, 1);
  // Asking for the same page twice must not add its rows twice: 20 + 20 = 40, not 60.
  await getNewNotifications(false, 1);
  expect(shownIds().slice(0, 20)).toEqual(first);
  expect(shownIds()).toHaveLength(40);

  await server.failNext('m/notifications');
  // This time the list itself is asked for again, so the failure shows in `status`, while the 40
  // rows stay.
  await expect(getNewNotifications(true)).rejects.toBeDefined();
  expect([shownIds().length, tab().status]).toEqual([40, 'failed']);
});

test('after a switch to another company, the tab shows the number of unread notifications unless it is open', async () => {
  // Hides the outer `tab` within this test. It describes a bottom tab with one screen, whose id
  // equals its name.
  const tab = (id: string) => ({stack: {children: [{component: {id, name: id}}]}});
  await Navigation.setRoot({root: {bottomTabs: {children: [tab('projects'), tab(NOTIFICATIONS_TAB_COMPONENT)]}}});
  // Looks up the second tab, the one for notifications, anew on each call.
  const badge = () => tree.open.root.stacks[1].tab.get().badge;
  await resetNotifications();
  expect(badge()).toBe('6');
  // With the tab open, `showUnread` does nothing, so the badge keeps the empty text that
  // `showBadge(0)` gave it during the reset.
  tree.selectTab(tree.open.root, 1);
  await resetNotifications();
  expect(badge()).toBe('');
  await NotificationsController.init();
  expect(badge()).toBe('');
});

test('a request that fails after the member has switched companies shows no error there', async () => {
  await server.failNext('m/notifications');
  // Not awaited on purpose: the company has to change while this request is still under way.
  const late = getNewNotifications();
  rootStore.userStore.setCompanyId(ids.paper);
  store.setNotificationsTabData({listViewData: [], status: 'loading'});
  await expect(late).rejects.toBeDefined();
  // The list now belongs to the other company and is waiting for its own response. The late
  // failure must not turn that "loading" into an error, though the caller still gets the
  // rejection.
  expect(tab().status).toBe('loading');
});

test.each([0, 10, 19])('after a push message and %i missed ones, the list still loads to its end', async count => {
  const first = shownIds();
  // Page 1 holds rows that the app hasn't loaded yet. Giving some of them a newer date below makes
  // them missed notifications above the loaded ones.
  const {body} = await (await server.signIn()).get('m/notifications', {page: 1, limit: 20});
  // Lies a few seconds ahead, so that the changed notifications sort above all others.
  const created_at = new Date(Date.now() + 5000).toISOString();
  for (const {_id} of body.mobile_notifications.slice(0, count)) await server.set('notification', _id, {created_at});
  await addNotificationFromPush({data: {_id: 'pushed', notification_type: 'flow_viewed', created_at}});

  for (const _page of [1, 2]) await loadMoreNotifications();
  expect(shownIds().slice(0, 21)).toEqual(['pushed', ...first]);
  // The pushed row and the 44 of the server make 45. With a count of 10, ten of them have moved
  // above the loaded rows and aren't fetched by going down the list: 1 + 20 + 10 + 4 = 35.
  expect([shownIds().length, tab().hasMore]).toEqual([45 - count, false]);
});

/**
 * Creates a notification on the server without telling the app, which learns of it only by asking.
 */
async function sendInquiry() {
  const inquiry = {full_name: 'Ada Moss', email: 'ada@mail.example', answers: {}};
  await server.post(`/flow/${idOf('lead form Wedding inquiries')}/inquiries`, inquiry);
}

/** Counts the events that make the app load the projects again. */
function watchProjects() {
  const onUpdated = vi.fn();
  const {remove} = AppEventBus.instance.addListener(EVENT.PIPELINE._UPDATED, onUpdated);
  // Without this, the listener would outlive the test. It ties the helper to a running test, so it
  // can't be called outside of one.
  onTestFinished(remove);
  return onUpdated;
}

test('missed notifications are added at the top, those read elsewhere become read, and the next pages still load', async () => {
  const first = shownIds();
  const onUpdated = watchProjects();
  const elsewhere = await server.signIn();
  // Another session reads the newest notification, so the unread number on the server falls from 6
  // to 5.
  await elsewhere.put(`m/notifications/${first[0]}/seen_status`, {new_status: 'seen'});
  await catchUp();
  expect([shownIds(), tab().listViewData[0].isSeen, store.notificationsCount]).toEqual([first, true, 5]);
  // Only a read mark has changed and nothing was added, so the projects needn't be loaded again.
  expect(onUpdated).not.toHaveBeenCalled();

  await sendInquiry();
  // Two calls at once must act like one: a single new row, counted once, and a single event.
  await Promise.all([catchUp(), catchUp()]);
  expect([shownIds().slice(1), store.notificationsCount]).toEqual([first, 6]);
  expect(tab().listViewData[0].dataProps).toMatchObject({fullName: 'Ada Moss'});
  expect(onUpdated).toHaveBeenCalledTimes(1);

  for (const _page of [1, 2]) await loadMoreNotifications();
  // The new inquiry moves each older row down by one on the server, so the next page starts with a
  // row that is already shown. All 44 + 1 = 45 must be there in the end.
  expect([new Set(shownIds()).size, tab().hasMore]).toEqual([45, false]);
});

test('a notification that arrives while the missed ones are loading is counted, too', async () => {
  const before = store.notificationsCount;
  // Taken before the spy is set, so that the replacement can still call the real request.
  const {getMobileNotifications} = UserService;
  // Only the first request is replaced. Its response is fetched before the inquiry is sent and is
  // thus out of date when it is used, after the inner `catchUp` has already counted the new one.
  vi.spyOn(UserService, 'getMobileNotifications').mockImplementationOnce(async (...asked) => {
    const response = await getMobileNotifications(...asked);
    await sendInquiry();
    await catchUp();
    return response;
  });
  await catchUp();
  expect(store.notificationsCount).toBe(before + 1);
});

test('if more notifications were missed than fit on a page, the list is loaded again', async () => {
  const first = shownIds();
  const {body} = await (await server.signIn()).get('m/notifications', {page: 1, limit: 20});
  const created_at = new Date().toISOString();
  // All 20 rows of page 1 become the newest, so the server's first page no longer shares a row
  // with the list.
  for (const {_id} of body.mobile_notifications) await server.set('notification', _id, {created_at});
  await catchUp();
  // With no known row on the fetched page, there is no telling what lies in between. The old rows
  // are therefore dropped, and come back with the next page.
  expect(shownIds().filter(id => first.includes(id))).toEqual([]);
  await loadMoreNotifications();
  expect(shownIds().slice(20)).toEqual(first);
});

test('notifications that are read while the missed ones are loading stay read, and a failure leaves the list as it was', async () => {
  const {getMobileNotifications} = UserService;
  vi.spyOn(UserService, 'getMobileNotifications').mockImplementationOnce(async (...asked) => {
    const response = await getMobileNotifications(...asked);
    // Everything is marked as read after the response was made, so the response still calls the
    // rows unread. It must not undo the marks.
    await NotificationsController.markAllNotificationsAsSeen();
    return response;
  });
  await catchUp();
  expect([store.notificationsCount, tab().listViewData.every(({isSeen}) => isSeen)]).toEqual([0, true]);

  const before = tab().listViewData;
  await server.failNext('m/notifications');
  // `catchUp` resolves even though its request fails, and `status` stays "ready": the member
  // didn't ask for this load.
  await catchUp();
  expect([tab().listViewData, tab().status]).toEqual([before, 'ready']);
});

test('a response after the logout neither loads the list again nor changes the unread number', async () => {
  const {getMobileNotifications} = UserService;
  vi.spyOn(UserService, 'getMobileNotifications').mockImplementationOnce(async (...asked) => {
    const response = await getMobileNotifications(...asked);
    // The member is gone before the response is used. The emptied store has to stay as the logout
    // left it, or the next member would see foreign data.
    await rootStore.logout();
    return response;
  });
  await catchUp();
  expect([store.notificationsCount, tab().listViewData, tab().status]).toEqual([0, [], 'loading']);
});

test('an inquiry that arrives between the projects and the notifications makes the projects load again', async () => {
  const onUpdated = watchProjects();
  await NotificationsController.init();
  // The newest demo notification is older than the ten minutes within which `init` asks for the
  // projects again.
  expect(onUpdated).not.toHaveBeenCalled();
  await sendInquiry();
  await NotificationsController.init();
  // The event is sent asynchronously, so it may come only after `init` has resolved.
  await vi.waitFor(() => expect(onUpdated).toHaveBeenCalledTimes(1));
});

/**
 * Written with the server's field names; the record has `flowId` where this has `flow_id`.
 */
const push = {_id: 'pushed', notification_type: 'flow_viewed', title: 'Viewed', flow_id: 'f1'};

test.each([
  {name: 'is added at the top', data: {...push, company_id: ids.studio}, isAdded: true},
  {name: "of another company isn't added", data: {...push, company_id: ids.paper}, isAdded: false},
  {name: "without an id isn't added", data: {...push, _id: undefined}, isAdded: false},
  {
    name: "of a type for iPhones isn't added",
    data: {...push, notification_type: 'hyper_relevant_opportunity'},
    isAdded: false,
  },
])('a push message $name', async ({data, isAdded}) => {
  const before = shownIds();
  // The payload uses the `data` field, which is the one read on devices other than iPhones.
  const added = await addNotificationFromPush({data});
  expect(shownIds()).toEqual(isAdded ? ['pushed', ...before] : before);
  // No text is passed here, so the message comes from the payload's `title`.
  if (isAdded) expect(added).toMatchObject({type: 'flow_viewed', message: 'Viewed', dataProps: {flowId: 'f1'}});
  else expect(added).toBeNull();
});

test('a push message is added with its text and the current time, and keeps its place if it is already in the list', async () => {
  const booked = {...push, notification_type: 'session_scheduled', created_at: '2020-01-01T10:00:00Z'};
  const added = await addNotificationFromPush({data: booked}, 'Hollis has booked a tasting');
  expect(added && textsOf(added).message).toBe('Hollis has booked a tasting');
  // The date of 2020 in the payload is ignored for a new row, which gets the time of its arrival.
  expect(added?.createdAt?.getFullYear()).toBeGreaterThan(2020);

  // Index 1 is the row below the pushed one. It is read first, so that a second push with its id
  // can show that the read mark and the date survive.
  await setNotificationSeenStatus(tab().listViewData[1], true);
  const list = shownIds();
  const {id, createdAt} = tab().listViewData[1];
  await addNotificationFromPush({data: {...booked, _id: id}});
  expect(shownIds()).toEqual(list);
  expect(tab().listViewData[1]).toMatchObject({createdAt, isSeen: true});
});

test('a read notification lowers the unread number, and all can be marked as read at once', async () => {
  const [newest] = tab().listViewData;
  await setNotificationSeenStatus(newest, true);
  expect([tab().listViewData[0].isSeen, store.notificationsCount]).toEqual([true, 5]);

  const list = shownIds();
  await NotificationsController.markAllNotificationsAsSeen();
  expect(notices.texts()).toEqual(['All Juniper Lane Studio notifications marked as read']);
  expect([shownIds(), store.notificationsCount]).toEqual([list, 0]);
  expect(tab().listViewData.every(({isSeen}) => isSeen)).toBe(true);
});

test.each([
  ['flow_viewed', PrivateRoutes.FlowView],
  ['flow_payment_received', PrivateRoutes.Payment],
  ['payment_received', PrivateRoutes.Payment],
  ['new_hot_inquiry', PrivateRoutes.Project],
  ['new_feed_message', PrivateRoutes.Project],
  ['session_scheduled', PrivateRoutes.Meeting],
  ['session_canceled', PrivateRoutes.Project],
  ['network_connection_request', PrivateRoutes.NetworkProfile],
  ['project_task', PrivateRoutes.Project],
  ['general_task', PrivateRoutes.Tasks],
])('a tap on "%s" opens %s', async (type, route) => {
  // Collects modals and overlays in one list, as a route may be opened in either way. Both are
  // replaced, so no screen is really opened.
  const opened: string[] = [];
  vi.spyOn(NavigationAdapter, 'showModal').mockImplementation(async ({stack}) => {
    opened.push(stack.children[0].component.name);
  });
  // `push` returns the new length, which is at least 1, so the replaced method resolves with true.
  vi.spyOn(NavigationAdapter, 'showOverlay').mockImplementation(async ({component}) => !!opened.push(component.name));
  // The first page alone need not hold each type in the table, so the second one is loaded, too.
  await getNewNotifications(false, 1);
  const notification = tab().listViewData.find(record => record.type === type);
  if (!notification) throw new Error('The demo has none of this kind');

  await pressNotification(notification);
  // The screen may open only after the tap has been handled, hence the wait.
  await vi.waitFor(() => expect(opened[0]).toBe(route));
});

test('the row of a push message opens the booked session', async () => {
  const open = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue(undefined);
  const booked = {...push, notification_type: 'session_scheduled', session_id: 'tasting'};
  const row = await addNotificationFromPush({data: booked});
  if (row) await pressNotification(row);
  // If no modal was opened, `component` is undefined and the comparison fails, rather than this
  // line throwing.
  const {component} = open.mock.lastCall?.[0].stack.children[0] ?? {};
  expect(component).toMatchObject({name: PrivateRoutes.Meeting, passProps: {meetingId: 'tasting'}});
});

test('a tap on a notification of an unknown type marks it as read', async () => {
  const [newest] = tab().listViewData;
  // The id is that of a real row; only the type is changed. That is how the mark can be checked in
  // the list.
  await pressNotification({...newest, type: 'of_next_year'});
  expect(tab().listViewData[0].isSeen).toBe(true);
});

test('a tap on a task of a deleted project shows an error', async () => {
  const [newest] = tab().listViewData;
  // An id made up for the test, so that the project can't be found.
  await pressNotification({...newest, type: 'project_task', dataProps: {workspaceId: 'f'.repeat(24)}});
  await vi.waitFor(() => expect(notices.texts()).toEqual(['An error occurred please try again']));
});
