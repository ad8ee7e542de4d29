/*
 * Tests what a push message does from its arrival to the screen, banner or data it leads to.
 * Messages enter through the fake `tray`, either as a tap (`tray.opened`) or as an arrival in the
 * open app (`tray.messages`), and pass through the real controller to a test server and the real
 * stores. Navigation is replaced by a list of screen names, and notices and dialogs are recorded.
 * The tests share one server, one signed-in member and one set of listeners, so each test starts
 * from a reset state and some undo their own changes. Handling is asynchronous, so most checks
 * wait and retry.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {openDeepLink} from '@/controllers/App/openDeepLink';
import {refreshWorkspaceFile} from '@/controllers/ClassicFiles/storedFiles';
import {MultiBrandController} from '@/controllers/Company/MultiBrandController';
import {NotificationsController} from '@/controllers/Notifications/NotificationsController';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {AppEventBus} from '@/core/AppEventBus';
import {TestFairyController} from '@/core/TestFairyController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {signInMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import * as dialogs from '@/platform/dialogs';
import {tray} from '@/platform/notifications/index.node';
import {classicFileId} from '@/server/seed/classicFiles';
import {ids, projectId} from '@/server/seed/ids';
import {idOf} from '@/server/storage/ids';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {PushNotificationsController} from './PushNotificationsController';

// Keeps the module's real functions but wraps them, so the calls of `showAlert` can be inspected.
vi.mock('@/platform/dialogs', {spy: true});

let server: Awaited<ReturnType<typeof startForTests>>;
const notices = watchNotices();
const store = rootStore.notificationsStore;
const project = projectId('Hollis & June');

/**
 * Names of the opened screens, in order. Modals and overlays share this list.
 */
const opened: string[] = [];
// A modal arrives as a stack, and its first child is the screen that counts.
vi.spyOn(NavigationAdapter, 'showModal').mockImplementation(async ({stack}) => {
  opened.push(stack.children[0].component.name);
});
// `push` returns the new length, so the mock always resolves to true.
vi.spyOn(NavigationAdapter, 'showOverlay').mockImplementation(async ({component}) => opened.push(component.name) > 0);
const switchCompany = vi.spyOn(MultiBrandController, 'switchCompanyBrand');
const alert = vi.mocked(dialogs.showAlert);
// Some messages lead to a request for a rating a few seconds later, which would disturb the next tests.
vi.spyOn(RateAppController, 'onTriggerInitiated').mockResolvedValue(undefined);

/**
 * Gives every message its own ids. The controller ignores a tap whose id equals that of the last
 * opened one, so repeated ids would make later taps disappear.
 */
let count = 0;
/** A message as phones receive it: all its values are texts. */
function message(notification_type: string, data: Record<string, string> = {}) {
  count += 1;
  const common = {notification_type, _id: `push ${count}`, workspace_id: project, company_id: ids.studio};
  // `data` comes last and so can replace any common value, such as the company or the text. The
  // outer `id` identifies the message on the phone, while `_id` identifies the notification in the
  // list.
  return {id: `message ${count}`, data: {...common, _alert: 'Something has happened', ...data}};
}
/**
 * A function, because the latest notice is known only when a test asks for it.
 */
const view = () => notices.shown.at(-1) as {onView?: () => void};

beforeAll(async () => {
  server = await startForTests();
  await signInMember(server);
  // Connects the fake tray to the controller. Messages emitted before this would reach nobody.
  PushNotificationsController.addListeners();
  // The controller imports this module when the first message arrives. Loading it here keeps that
  // time out of the first test's wait.
  await import('./dispatchPush');
  // `file` is declared further down, which works because hooks run after the whole module has been
  // evaluated.
  await refreshWorkspaceFile(file.file_id);
});
afterAll(() => {
  PushNotificationsController.removeListeners();
  // The promise is returned so that the test runner waits until the server has closed.
  return server.close();
});
beforeEach(async () => {
  alert.mockReset();
  // Replaces the real switch by its one effect that matters here, the new company id in the store.
  switchCompany.mockReset().mockImplementation(async companyId => rootStore.userStore.setCompanyId(companyId));
  // Messages belong to this company by default. A test that has switched would otherwise leave the
  // next one in the wrong company.
  rootStore.userStore.setCompanyId(ids.studio);
  PushNotificationsController.resetLocalCache();
  await NotificationsController.init(); // otherwise, a request of the previous test could still replace the list
  // Comes after the other steps, so a notice that they cause doesn't count for the test.
  notices.clear();
  // Empties the same array, because the navigation mocks keep writing to it.
  opened.length = 0;
});

const said = 'Something has happened';
/**
 * The cast turns the route names into plain strings, which can be compared with `opened`.
 */
const {
  FlowView,
  InvoiceInteract,
  Meeting,
  Project,
  Payment,
  Tasks,
  MeProfile,
  NetworkProfile,
  OpportunitiesFeed,
  Referral,
} = PrivateRoutes as Record<string, string>;
const file = {file_id: classicFileId('Wedding invoice')};
/**
 * The amounts are texts, as in real messages. A tip of 'none' adds nothing, so the banner says
 * $120.00, while a tip of '5.5' gives 120 + 5.5 = $125.50.
 */
const paid = {flow_id: 'f', amount: '120', tip: 'none', client_name: 'Hollis'};

/** For each message: the screens that a tap opens, and the text of the banner while the app is in the foreground. */
const PUSHES: [type: string, data: Record<string, string>, opens: string[], banner: string | null][] = [
  ...[
    'flow_completed',
    'flow_submitted',
    'flow_viewed',
    'flow_signature_collected',
    'flow_countersign_ready',
    'flow_contract_complete',
    'flow_service_selected',
    'flow_awaiting_countersign',
    'flow_service_selection_changes',
  ].map(type => [type, {flow_id: 'f'}, [FlowView], said] as [string, Record<string, string>, string[], string]),
  ['session_scheduled', {session_id: 's'}, [Meeting], said],
  ['session_rescheduled', {session_id: 's'}, [Meeting], said],
  ['session_canceled', {}, [Project], said],
  ['payment_paid', paid, [Payment], '$120.00 received from Hollis'],
  ['flow_payment_received', paid, [Payment], '$120.00 received from Hollis'],
  ['flow_payment_received', {...paid, is_pending: 'true'}, [Payment], '$120.00 on its way from Hollis'],
  ['payment_received', {...paid, tip: '5.5'}, [Payment], '$125.50 received from Hollis'],
  ['new_inquiry', {}, [Project], said],
  ['new_hot_inquiry', {hot_lead: '{"cvr": true}'}, [Project], said],
  ['workspace_message_received', {full_name: '[June]'}, [Project], 'New message from [June]'],
  ['new_feed_message', {_alert: '{"title": "An email"}'}, [Project], 'An email'],
  ['proposal_viewed', {_alert: '{}'}, [Project], '{}'],
  ['agreement_signed', {}, [Project], said],
  ['brochure_package_selected', file, [InvoiceInteract], said],
  ['questionnaire_submitted', file, [InvoiceInteract], said],
  ['network_connection_approval', {user_id: 'other'}, [NetworkProfile], said],
  ['network_connection_request', {}, [MeProfile], said],
  ['hyper_relevant_opportunity', {opportunity_ids: '["a", "b"]'}, [OpportunitiesFeed], null],
  ['reader_comment_on_opportunity', {opportunity_id: 'a'}, [OpportunitiesFeed], null],
  ['author_comment_on_opportunity', {opportunity_id: 'a'}, [OpportunitiesFeed], null],
  ['connection_posted_opportunity', {}, [], null],
  ['in_app_referral', {}, [Referral], null],
  ['referral_joined', {}, [Referral], null],
  ['general_task', {}, [Tasks], said],
  ['project_task', {}, [Tasks], said],
  ['of_next_year', {}, [], null],
];

// Each row is tested three ways: a tap, an arrival in the open app, and a tap on the banner that
// this arrival shows.
test.each(PUSHES)(
  'a tap on %s with %j opens %j, and the banner in the open app says "%s"',
  async (type, data, opens, banner) => {
    tray.opened.emit(message(type, data));
    await vi.waitFor(() => expect(opened).toEqual(opens));
    // A tap goes straight to the screen, without a banner or a question.
    expect([notices.shown, alert.mock.calls]).toEqual([[], []]);

    // A second message with new ids, so it isn't taken for a repeat of the tap.
    tray.messages.emit(message(type, data));
    // The absence of a banner can't be waited for. A second message that does show one marks the
    // point at which the first has had its turn.
    if (banner === null) tray.messages.emit(message('general_task', {_alert: 'The next one'}));
    // The comparison is exact, so an unexpected banner of the first message would fail it.
    await vi.waitFor(() => expect(notices.texts()).toEqual([banner ?? 'The next one']));
    // Still only the screens of the tap: an arriving message opens nothing by itself.
    expect(opened).toEqual(opens);
    if (banner === null) return;
    view().onView?.();
    // The banner's action opens the same screens as the tap did, so the list now holds them twice.
    await vi.waitFor(() => expect(opened).toEqual([...opens, ...opens]));
  },
);

// Covers the whole path: the question, the member's consent, the switch and then the screen.
test('a message of another company asks the member to switch there, and opens after that', async () => {
  const elsewhere = message('session_scheduled', {session_id: 's', company_id: ids.paper});
  tray.opened.emit(elsewhere);
  await vi.waitFor(() => expect(alert).toHaveBeenCalledOnce());
  const [title, text, buttons] = alert.mock.calls[0];
  expect(title).toBe('🖖 Notification from Another Dimension');
  expect(text).toContain('belongs to Harbor Paper.');
  // Nothing may open before the member has answered.
  expect(opened).toEqual([]);

  // The second button is the one that agrees to the switch.
  buttons?.[1].onPress?.();
  await vi.waitFor(() => expect(opened).toEqual([Meeting]));
  expect(switchCompany).toHaveBeenCalledWith(ids.paper);
  // After the switch, the list of notifications must contain the message.
  expect(store.getNotificationById(elsewhere.data._id)).toBeDefined();
});

test('a message without a text shows the text of the notifications list, and updates the unread number', async () => {
  const inquiry = {full_name: 'Ada Moss', email: 'ada@mail.example', answers: {}};
  await server.post(`/flow/${idOf('lead form Wedding inquiries')}/inquiries`, inquiry);
  // Read right before the message is emitted, because the last check expects exactly one more.
  const before = store.notificationsCount;
  const viewed = {flow_id: 'f', client_name: 'Hollis', flow_title: 'Wedding collection', _alert: ''};
  tray.messages.emit(message('flow_viewed', viewed));
  // The sentence is put together from `client_name` and `flow_title`.
  await vi.waitFor(() => expect(notices.texts()).toEqual(['Hollis viewed Wedding collection']));
  // Needs its own wait, because the banner and the number don't have to change at the same moment.
  await vi.waitFor(() => expect(store.notificationsCount).toBe(before + 1));
});

test('messages about smart files of another company show no banner', async () => {
  tray.messages.emit(message('flow_viewed', {flow_id: 'f', company_id: ids.paper}));
  // Marks the end of the wait: if the first message had a banner, the list would hold two texts.
  tray.messages.emit(message('general_task', {_alert: 'The next one'}));
  await vi.waitFor(() => expect(notices.texts()).toEqual(['The next one']));
});

test('the message whose tap has started the app opens once, even if the phone reports it twice', async () => {
  tray.openedAtStart = message('general_task');
  // Opens the message and remembers its id, which is what lets the controller recognise the repeat
  // below.
  await PushNotificationsController.openInitialNotification();
  tray.opened.emit(tray.openedAtStart);
  // A different message must still open. It also shows that the repeat has been passed over: the
  // result is Tasks and Meeting, not Tasks twice.
  tray.opened.emit(message('session_scheduled', {session_id: 's'}));
  await vi.waitFor(() => expect(opened).toEqual([Tasks, Meeting]));
});

test.each([
  {campaign: 'with a link', response: {_short_url: 'https://go.example/r/1'}, opens: [Referral]},
  {campaign: 'without a link', response: {}, opens: []},
])("before the member's record is loaded, a referral campaign $campaign opens $opens", async ({response, opens}) => {
  const users = NonRealmUserManager.instance;
  // Kept so that the record can be put back at the end.
  const member = UserController.getConnectedUser(true);
  // Removes only the record. The member stays logged in, as at a start where the user data hasn't
  // arrived yet.
  users.deleteEntityById(member?.id);
  // Status 200 makes this a prepared answer and not a failure: the next request for the campaign
  // gets `response` as its body.
  await server.failNext('referrals/campaign_details', 200, {body: response});
  await openDeepLink({goReferral: true});
  // No wait is needed, because `openDeepLink` has been awaited.
  expect(opened).toEqual(opens);
  // The later tests use the same member and need the record again.
  if (member) users._getEntities().set(member.id, member);
});

test("the message about the member's own change is ignored, and the next one isn't", async () => {
  // The record has to be in the model first, or there would be nothing that the message could
  // archive.
  const workspace = await WorkspaceController.getWorkspace(project);
  // Stands for a change that the member has just made in this app, about which the server then
  // sends a message.
  PushNotificationsController.ignorePushesForWorkspace(project);
  tray.messages.emit(message('archived'));
  tray.messages.emit(message('general_task'));
  await vi.waitFor(() => expect(notices.shown).toHaveLength(1));
  // By now the second message has shown its banner, and the project must still be unarchived.
  expect(WorkspaceController.getWorkspaceById(workspace.id)?.isArchived).toBeFalsy();

  // The same kind of message counts this time, so the earlier one was ignored because of the
  // member's change and not because of its type.
  tray.messages.emit(message('archived'));
  await vi.waitFor(() => expect(WorkspaceController.getWorkspaceById(project)?.isArchived).toBe(true));
  // Also leaves the project unarchived for the later test that waits for it to become archived.
  tray.messages.emit(message('unarchived'));
  await vi.waitFor(() => expect(WorkspaceController.getWorkspaceById(project)?.isArchived).toBe(false));
});

// Checks that a burst of messages is bundled: no notification gets lost, but the screen isn't
// refreshed for each one.
test('thirty messages at once about the open project load it again only a few times', async () => {
  const refreshed = vi.fn();
  const screen = AppEventBus.instance.addListener(EVENT.MODAL._REFRESH_WORKSPACE, refreshed);
  // Makes the project count as open. The messages carry its id by default.
  WorkspaceController.workspaceAddedToFocus(project);
  const messages = Array.from({length: 30}, () => message('flow_viewed', {flow_id: 'f'}));
  for (const one of messages) tray.messages.emit(one);
  await vi.waitFor(() => {
    // All thirty notifications must be in the list before the refreshes are counted, otherwise the
    // count could be taken too early.
    for (const {data} of messages) expect(store.getNotificationById(data._id)).toBeDefined();
    expect(refreshed).toHaveBeenCalled();
  });
  // One refresh per message would give 30. The limit leaves room for differences in timing.
  expect(refreshed.mock.calls.length).toBeLessThan(10);
  // The focus and the listener are shared state and would affect the tests that follow.
  WorkspaceController.workspaceRemovedFromFocus();
  screen.remove();
});

test('a message that arrives 21 seconds after the member’s own change takes effect', async () => {
  await WorkspaceController.getWorkspace(project);
  // Has to run before the clock moves, so that the change is 21 seconds old when the message
  // arrives.
  PushNotificationsController.ignorePushesForWorkspace(project);
  // Only `Date` is replaced. Timers stay real, so requests and waits go on as usual.
  vi.useFakeTimers({toFake: ['Date'], now: Date.now() + 21_000});
  try {
    tray.messages.emit(message('archived'));
    await vi.waitFor(() => expect(WorkspaceController.getWorkspaceById(project)?.isArchived).toBe(true));
  } finally {
    // Runs even if the wait fails, so that no later test gets the shifted clock.
    vi.useRealTimers();
  }
});

test('a tap on any message of another company asks the member first', async () => {
  // Leaves out the rows without a banner, so this test says nothing about them.
  const shown = PUSHES.filter(([, , , banner]) => banner !== null);
  for (const [type, data] of shown) tray.opened.emit(message(type, {...data, company_id: ids.paper}));
  // One question per tap: none may be skipped or merged with another.
  await vi.waitFor(() => expect(alert).toHaveBeenCalledTimes(shown.length));
  expect(opened).toEqual([]);
});

test('messages for a member who has logged out neither open a screen nor show a banner', async () => {
  const {id} = rootStore.userStore;
  // Logs the member out in the store only. The listeners stay connected and still receive every
  // message.
  rootStore.userStore.setUserId(null);
  for (const [type, data] of PUSHES) {
    tray.opened.emit(message(type, data));
    tray.messages.emit(message(type, data));
  }
  // A campaign message is handled without a member too. When its link shows up in the store, the
  // messages before it have had their turn.
  tray.messages.emit({id: 'last', data: {notification_type: 'iterable', link: 'app/last'}});
  await vi.waitFor(() => expect(rootStore.deepLinkingStore.deepLinkData?.url).toBe(`${server.url}/app/last`));
  // Restores the member, whom the following tests need as well.
  rootStore.userStore.setUserId(id);
  tray.opened.emit(message('session_scheduled', {session_id: 's'}));
  // Just the new message opens a screen, so the earlier taps weren't kept for the next login.
  await vi.waitFor(() => expect(opened).toEqual([Meeting]));
  expect(notices.shown).toEqual([]);
});

// Campaign messages have no `workspace_id` or `company_id`, so the data is written out instead of
// using `message`.
test("a campaign's link is passed to the deep links, and its message is reported to the server", async () => {
  tray.messages.emit({
    id: 'campaign',
    data: {
      notification_type: 'iterable',
      link: 'app/tools',
      subValue: 'x',
      campaign: 'spring',
      itbl: '{"campaignId": 7, "messageId": "m"}',
    },
  });
  // The relative link is completed with the server's address.
  await vi.waitFor(() => expect(rootStore.deepLinkingStore.deepLinkData?.url).toBe(`${server.url}/app/tools`));
  const path = `/api/v2/users/${UserController.getConnectedUserID()}/track_iterable_push_opened`;
  // The report is a separate request that may come later than the link. Until it does, `call` is
  // undefined, the check fails and the wait tries again.
  await vi.waitFor(async () => {
    const call = (await server.requests()).find(request => request.path === path);
    // The ids come from the JSON text in `itbl`: `campaignId` 7 is sent as `campaign_id` 7. Other
    // fields in the body are allowed.
    expect(call?.body).toMatchObject({campaign_id: 7, message_id: 'm'});
  });
});

test('a request for feedback opens the form, and an update of a notification changes it in the list', async () => {
  // Keeps the real form from opening, while the call is still counted.
  const report = vi.spyOn(TestFairyController, 'reportAnIssue').mockResolvedValue(undefined);
  tray.messages.emit(message('activate_feedback_form'));
  await vi.waitFor(() => expect(report).toHaveBeenCalledOnce());

  const first = message('flow_viewed', {flow_id: 'f'});
  tray.messages.emit(first);
  // The notification must be in the list before the update is sent, because the update refers to
  // it by `_id`.
  await vi.waitFor(() => expect(store.getNotificationById(first.data._id)?.message).toBe(said));
  // A nested object travels as JSON text, since a push message can carry only texts.
  const notification = JSON.stringify({_id: first.data._id, seen_at: '2030-01-01T10:00:00Z'});
  tray.messages.emit(message('notification_updated', {notification}));
  // A `seen_at` time is enough to turn the entry into a seen one.
  await vi.waitFor(() => expect(store.getNotificationById(first.data._id)?.isSeen).toBe(true));
});
