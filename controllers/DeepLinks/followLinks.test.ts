/*
 * Drives links through the whole path against a test server: they enter by `incomingURLs`,
 * `launch.url` or the deep linking store, then pass `followLinks`, the handler and the action
 * table. Navigation is replaced by spies that write to `opened`, and `outcomes()` reads the
 * analytics events for success and failure. The tests share one server, one member and one
 * subscription, which `show` and `signOut` replace, so the tests depend on running one after
 * another.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {AppController} from '@/controllers/App/AppController';
import {AppStateController} from '@/controllers/App/AppStateController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {signInMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {incomingURLs, launch, openedURLs} from '@/platform/links/index.node';
import {Navigation} from '@/platform/navigation';
import {classicFileId} from '@/server/seed/classicFiles';
import {projectId} from '@/server/seed/ids';
import {linkId, linkToken} from '@/server/seed/notifications';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {startBranding} from './creatingLinks';
import {followLinks} from './followLinks';

// The link to rate the app opens a page only after a second, when another test may be running.
vi.mock('@/controllers/Settings/rateTheApp', () => ({rateTheApp: () => {}}));

/**
 * Assigned in `beforeAll`, so it can't be read while the test tables are built. That's why the
 * tables hold bare paths and the tests call `wrapped`.
 */
let server: Awaited<ReturnType<typeof startForTests>>;
const notices = watchNotices();

const opened: string[] = [];
// Records the name of the first screen in the stack instead of showing it.
vi.spyOn(NavigationAdapter, 'showModal').mockImplementation(async ({stack}) => {
  opened.push(stack.children[0].component.name);
});
// `push` returns the new length, which is above zero, so one expression records the name and
// resolves to true.
vi.spyOn(NavigationAdapter, 'showOverlay').mockImplementation(async ({component}) => opened.push(component.name) > 0);
// Other option changes also go through `mergeOptions`. Only those that carry `bottomTabs` count as
// a tab change.
vi.spyOn(Navigation, 'mergeOptions').mockImplementation(async (_, {bottomTabs}) => {
  if (bottomTabs) opened.push(`tab ${bottomTabs.currentTabIndex}`);
});
/**
 * The position in this list is the number in the expected "tab" entries: `ToolsTab` is at index 2,
 * so opening it records "tab 2". Reordering the list breaks those expectations.
 */
const TABS: string[] = [
  PrivateRoutes.ProjectsTabScreen,
  PrivateRoutes.Calendar,
  PrivateRoutes.ToolsTab,
  PrivateRoutes.Notifications,
];
vi.spyOn(AppController, 'getTabIndex').mockImplementation(route => TABS.indexOf(route));

/**
 * A spy without a replacement, so the real tracking method still runs.
 */
const track = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties');
/**
 * The pattern is anchored at its end because short links also send `deep_linking_open_resolver`,
 * which would otherwise count as a second outcome.
 */
const outcomes = () =>
  track.mock.calls.map(([, action]) => String(action)).filter(name => /^deep_linking_(open|failed)$/.test(name));

/**
 * Builds a link like those in a letter: the actual target is only in the `to` parameter, as Base64
 * of `{"linkUrl": …}`. A test with such a link therefore also covers the unwrapping.
 */
const wrapped = (path: string) => {
  const json = JSON.stringify({linkUrl: server.url + path});
  return `${server.url}/letter?to=${btoa(json).replace(/\//g, '_')}`;
};

/**
 * Does nothing at first, so the first `show` can call it like a real one.
 */
let stop = () => {};
/**
 * A variable, because `restart` swaps in the function of a newly loaded module.
 */
let follow = followLinks;
let restarts = 0;
/** Loads the module again, because it reads the link that has started the app only once. */
async function restart() {
  // A new query makes the import a new module, with `isLaunchUrlRead` false and `waiting` empty
  // again. Stores and spies belong to other modules and are kept.
  restarts += 1;
  ({followLinks: follow} = await import(/* @vite-ignore */ `./followLinks.ts?${restarts}`));
}
/**
 * The old subscription has to end first. With two of them, each incoming link would be handled
 * twice.
 */
const show = (isLoggedIn: boolean) => {
  stop();
  stop = follow(isLoggedIn);
};
/**
 * Returns the function that signs the same member in again. The id is changed before `show` in
 * both directions, so the new subscription starts with the matching user state.
 */
const signOut = () => {
  const {id} = rootStore.userStore;
  rootStore.userStore.setUserId(null);
  show(false);
  return () => {
    rootStore.userStore.setUserId(id);
    show(true);
  };
};

// The sign-in needs the running server, and the company request needs the sign-in. The last import
// loads the handler in advance, so that its loading time doesn't count against the time limit of
// the first `waitFor`.
beforeAll(async () => {
  server = await startForTests();
  await signInMember(server);
  await CompanyController.updateCurrentCompany();
  await import('./DeepLinkingHandlerController');
});
afterAll(() => {
  stop();
  return server.close();
});
// The array is emptied in place because the spies hold a reference to it.
beforeEach(() => {
  notices.clear();
  opened.length = 0;
  track.mockClear();
});

test('the link that has started the app opens once, after the login', async () => {
  await restart();
  // Must be set before `signOut`, whose `show(false)` makes the fresh module read it.
  launch.url = wrapped(`/app/workspace/${projectId('Hollis & June')}?tab=files`);
  const signIn = signOut();
  await vi.waitFor(() => expect(notices.texts()).toEqual(['Please log in to view this link.']));
  expect(opened).toEqual([]);

  signIn();
  await vi.waitFor(() => expect(opened).toEqual([PrivateRoutes.Project]));
  // Signs out and straight in again. Both subscriptions start anew, but neither may read the
  // launch link a second time.
  signOut()();
  await new Promise(setImmediate);
  expect([opened.length, notices.shown.length]).toEqual([1, 1]);
});

const project = projectId('Hollis & June');
const short = (name: Parameters<typeof linkId>[0]) =>
  `/app/link/resolve/${linkId(name)}/${linkToken(name)}?from=letter`;

/**
 * `failed` means that `process` returned false. A path can also open no screen and still succeed:
 * the rating link has an empty list but counts as opened. "/app/workspace" fails here because its
 * id comes from metadata, which these links don't have.
 */
const LINKS: [path: string, opens: string[], outcome?: 'failed'][] = [
  [short('project'), [PrivateRoutes.Project]],
  [short('smart file'), [PrivateRoutes.FlowView]],
  [short('payment'), [PrivateRoutes.Payment]],
  [`/app/event/${project}/workspace/${project}/activity`, [PrivateRoutes.Project]],
  [`/app/event/${project}/workspace/${project}`, [PrivateRoutes.Project]],
  ['/app/workspace', [], 'failed'],
  [`/app/workspace/${project}`, [PrivateRoutes.Project]],
  [`/app/workspace_file/${classicFileId('Wedding invoice')}`, [PrivateRoutes.InvoiceInteract]],
  ['/app/legacy/file', [], 'failed'],
  [`/app/flow/${project}/responses`, [PrivateRoutes.FlowView]],
  ['/app/reports/payments', [PrivateRoutes.DefaultWebView]],
  ['/app/signup/branding', [PrivateRoutes.SendTestFlow]],
  ['/app/year_in_review', [PrivateRoutes.DefaultWebView]],
  ['/app/setup_checklist', [PrivateRoutes.SetupGuide]],
  ['/app/desktop_prompt', [PrivateRoutes.SetupGuideDesktop]],
  ['/app/brand_elements', [PrivateRoutes.CompanyBrand]],
  ['/app/projects', ['tab 0']],
  ['/app/tools', ['tab 2']],
  ['/app/tools_tasks', [PrivateRoutes.Tasks]],
  ['/app/tools_scheduler', [PrivateRoutes.SessionPicker]],
  ['/app/create_menu', [PublicRoutes.ActionSheetListPicker]],
  ['/app/create_basic_invoice', [PrivateRoutes.FlowPreview]],
  ['/app/create_basic_contract', [PrivateRoutes.FlowPreview]],
  ['/app/create_basic_contract_with_invoice', [PrivateRoutes.FlowPreview]],
  ['/app/calendar', [], 'failed'],
  ['/app/calendar?dateTimeStart=2030-05-04T10:00:00%2B02:00&from=letter', [PrivateRoutes.Calendar]],
  ['/app/create_task', [PrivateRoutes.CreateTask]],
  ['/app/create_project', [PrivateRoutes.CreateProject]],
  ['/app/notifications', ['tab 3']],
  ['/app/bank_account', [PrivateRoutes.DefaultWebView]],
  ['/app/edit_profile', [PrivateRoutes.EditProfile]],
  ['/app/rate_the_app', []],
  ['/app/open_create_smatf', [PrivateRoutes.CreateFlow]],
  ['/app/create_new_smatf', [], 'failed'],
];

test.each(LINKS)(
  '%s opens %j, at once for a member and after the login for a visitor',
  async (path, routes, failed) => {
    const outcome = failed ? 'deep_linking_failed' : 'deep_linking_open';
    const signIn = signOut();
    incomingURLs.emit(wrapped(path));
    await vi.waitFor(() => expect(notices.texts()).toEqual(['Please log in to view this link.']));
    // While the link waits for the login, it must not be reported as opened or failed.
    expect([opened, outcomes()]).toEqual([[], []]);
    signIn();
    await vi.waitFor(() => expect([opened, outcomes()]).toEqual([routes, [outcome]]));

    // The same link again, now for a signed-in member. The recorders weren't cleared, so every
    // expected entry appears twice.
    incomingURLs.emit(wrapped(path));
    await vi.waitFor(() =>
      expect([opened, outcomes()]).toEqual([
        [...routes, ...routes],
        [outcome, outcome],
      ]),
    );
  },
);

test('a member with a brand gets a new test file in its color, without the logo of an earlier attempt', async () => {
  const store = rootStore.alternateOnboardingStore;
  store.dispose();
  const brandLogo = {path: 'old.png', mime: 'image/png', size: 9, width: 9, height: 9};
  // Leaves behind the state of an attempt that got to step 4, with a logo and a template that
  // `startBranding` has to clear.
  store.setAlternateOnboardingData({sendTestFlowStep: 4, brandLogo, onboardingTemplate: {_id: 'old'}});
  await startBranding();
  expect(store.alternateOnboardingData).toMatchObject({
    brandColor: (await server.signIn()).user.company.brand_color,
    sendTestFlowStep: 1,
    brandLogo: undefined,
    onboardingTemplate: undefined,
  });
});

test('a link to the login opens the form for a visitor, and shows a notice to a signed-in member', async () => {
  const signIn = signOut();
  incomingURLs.emit(wrapped('/app/login'));
  await vi.waitFor(() => expect(opened).toEqual([PublicRoutes.Login]));
  signIn();
  incomingURLs.emit(wrapped('/app/login'));
  // Waiting for the second outcome proves that the second link was handled. Only then does the
  // unchanged length of `opened` show that no form was opened.
  await vi.waitFor(() => expect(outcomes()).toHaveLength(2));
  expect(opened).toHaveLength(1);
});

/**
 * Puts a link into the store as the attribution service would. `useDirectHandling` selects
 * `directUrl`, so the address isn't wrapped.
 */
const marketing = (path: string, appsFlyerProps: Record<string, unknown>) =>
  rootStore.deepLinkingStore.setDeepLinkData({url: server.url + path, appsFlyerProps, useDirectHandling: true});

// The values with slashes and dots must be refused: as part of a request's path, "../users/42"
// would lead to another resource.
test.each([
  {path: '/app/workspace', props: {metaData: {workspaceId: project}}, opens: [PrivateRoutes.Project]},
  {path: '/app/workspace', props: {metaData: {workspaceId: '../users/42'}}, opens: []},
  {
    path: '/app/legacy/file',
    props: {metaData: {file_id: classicFileId('Wedding invoice')}},
    opens: [PrivateRoutes.InvoiceInteract],
  },
  {path: '/app/calendar', props: {deep_link_sub1: 'today'}, opens: [PrivateRoutes.Calendar]},
  {
    path: '/app/create_new_smatf',
    props: {deep_link_sub1: 'spring-24'},
    opens: [PrivateRoutes.FlowView],
  },
  {path: '/app/create_new_smatf', props: {deep_link_sub1: 'x/../../users/42/devices'}, opens: []},
])('a campaign link $path with $props opens $opens after the company has loaded', async ({path, props, opens}) => {
  rootStore.deepLinkingStore.setIsUserFetched(true);
  rootStore.deepLinkingStore.setIsCompanyFetched(false);
  show(true);
  marketing(path, props);
  // Still in the store, so the link hasn't been taken too early. `followLinks` clears it when it
  // takes it.
  expect(rootStore.deepLinkingStore.deepLinkData).toBeDefined();
  rootStore.deepLinkingStore.setIsCompanyFetched(true);
  await vi.waitFor(() => expect(outcomes()).toHaveLength(1));
  await vi.waitFor(() => expect(opened).toEqual(opens));
  // An empty `opened` alone wouldn't show that no request was sent with the refused value.
  expect((await server.requests()).some(({path: called}) => called.includes('users/42'))).toBe(false);
});

test('a link that arrives before the company has loaded opens after that, also if the tabs were opened again', async () => {
  const {deepLinkingStore} = rootStore;
  deepLinkingStore.setIsCompanyFetched(false);
  show(true);
  incomingURLs.emit(wrapped('/app/brand_elements'));
  // Replaces the subscription that received the link. The link survives because `waiting` belongs
  // to the module, not to a single `followLinks` call.
  show(true);
  await new Promise(setImmediate);
  expect(opened).toEqual([]);
  deepLinkingStore.setIsCompanyFetched(true);
  await vi.waitFor(() => expect(opened).toEqual([PrivateRoutes.CompanyBrand]));
});

test('parameters of a link cannot change the request to the server', async () => {
  show(true);
  incomingURLs.emit(wrapped(`${short('project')}&next=/users/42`));
  await vi.waitFor(() => expect(opened).toEqual([PrivateRoutes.Project]));
  const paths = (await server.requests()).map(({path}) => path);
  // Earlier tests resolve short links too, so the latest request is compared. Its path has only
  // the id and token, without `from` or `next`.
  expect(paths.filter(path => path.includes('/m/links/')).at(-1)).toBe(
    `/api/v2/m/links/${linkId('project')}/${linkToken('project')}`,
  );
});

// A trailing slash, another case, a name that objects inherit and an unknown path all miss the
// table. `openedURLs` shows that they aren't passed on to the browser either.
test.each(['/app/projects/', '/app/Projects', '/app/constructor', '/elsewhere'])('%s opens nothing', async path => {
  show(true);
  incomingURLs.emit(wrapped(path));
  await vi.waitFor(() => expect(outcomes()).toEqual(['deep_linking_failed']));
  expect([opened, openedURLs]).toEqual([[], []]);
});

test('a member who returns to the app by a link is asked before the tab changes', async () => {
  // Applies to a single read of the getter, so later tests see the real value again.
  vi.spyOn(AppStateController, 'hasBeenInBackground', 'get').mockReturnValueOnce(true);
  show(true);
  incomingURLs.emit(wrapped('/app/tools'));
  await vi.waitFor(() => expect(opened).toEqual([PrivateRoutes.ShouldNavigateDeepLinkingActionSheet]));
});
