import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {LOG_IN_ROOT} from '@/constants/AppConstants/LOG_IN_ROOT';
import {LOG_OUT_ROOT} from '@/constants/AppConstants/LOG_OUT_ROOT';
import {setScreenMeasurements} from '@/constants/AppConstants/SCREEN';
import {START_FAILED} from '@/constants/START_FAILED';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {StoreAccess} from '@/core/StoreAccess';
import {StoredSession} from '@/core/StoredSession';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {withInstance} from '@/core/withInstance';
import {isSignedOutStart} from '@/model/controllers/isSignedOutStart';
import {PublicRoutes} from '@/navigation/PublicRoutes';
import {IS_IPHONE} from '@/platform/device';
import {showAlert} from '@/platform/dialogs';
import {playHaptic} from '@/platform/haptics';
import {Navigation} from '@/platform/navigation';
import type {Options} from '@/platform/navigation/types';
import {LogoutController} from './LogoutController';
import {loadLogin} from './loadLogin';
import type {SignedInRoot} from './signedInRoot';

/** All that only a signed-in member needs. It arrives while a visitor reads the walkthrough. */
const loadSignedIn = () => import('./signedIn');

/** The login form at once: a visitor may press its button at any moment. The rest leaves the first touch alone. */
async function fetchAhead() {
  await loadLogin();
  await import('@/controllers/Login/loginAttempts');
  await wait(MS_FOR_THE_FIRST_TOUCH);
  const {startServices} = await loadSignedIn();
  await startServices();
}

type WalkthroughProps = {runAfterMount?: () => unknown; extraData?: {isSessionError: boolean}};

const MS_FOR_THE_FIRST_TOUCH = 1000;

const WALKTHROUGH_OPTIONS: Options = {
  topBar: {background: {color: 'transparent'}, noBorder: true, elevation: 0, drawBehind: true},
};

/** Of the tabs, from the first on. */
let tabRoutes: string[] = [];
/** Whom the newest screens are for. The session may end while those of a member are still on their way. */
let isForMember = false;
let rootResetCount = 0;
let isListening = false;

/** Scripts and records come over the network: what is missing must not leave the member before a loader for ever. */
async function orOfferRetry(open: () => Promise<void>) {
  try {
    await open();
  } catch (error) {
    Log.error('The app did not start', error);
    AppEventBus.syncEmit(START_FAILED, {tryAgain: () => orOfferRetry(open)});
  }
}

/** They last as long as the process. */
function addListeners() {
  if (isListening) return;
  isListening = true;
  AppEventBus.instance.addListener(LOG_OUT_ROOT, onLogout);
  AppEventBus.instance.addListener(LOG_IN_ROOT, onLogin);
}

/** Shows the walkthrough, unless a session lies on the device after all. */
async function startAsVisitor() {
  addListeners();
  // With the keys of the last run; `startServices` brings newer ones.
  await QNAnalyticsController.sharedInstance.startAnalytics();
  const isLeaving = await StoredSession.isLeaving();
  // Whatever becomes of it, who wanted to leave comes to the walkthrough, and can sign in there.
  if (isLeaving) await tryAndLog('The rest of a logout', LogoutController.goOnAtStart);
  if (!(await isSignedOutStart()) && !isLeaving) return false;

  await setReadyNotLoggedIn();
  void tryAndLog('Fetching ahead', fetchAhead);
  return true;
}

async function openFirstRoot() {
  if (await startAsVisitor()) return;
  const {startServices, UserController} = await loadSignedIn();
  await startServices();
  await UserController.onAppLoaded(() => orOfferRetry(setReadyAndLoggedIn), setReadyNotLoggedIn);
}

async function setReadyAndLoggedIn() {
  await startLoggedIn({firstLoad: true});
  ConnectionController.addListeners();
  await openHeldLink();
  const {PushNotificationsController} = await loadSignedIn();
  await tryAndLog('The message that started the app', PushNotificationsController.openInitialNotification);
}

async function setReadyNotLoggedIn(previousUserId?: string) {
  if (previousUserId) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ERROR, 'user has been kicked out');
  }
  Log.log('setState setReadyNotLoggedIn');
  LogoutController.blockLogout(true);
  await startWalkthrough();
  ConnectionController.addListeners();
}

const getTabId = (position: number) => `ROOT_${rootResetCount}_TAB${position}_ID`;

async function startLoggedIn(root: SignedInRoot) {
  isForMember = true;
  const {prepareTabs, showTabs} = await loadSignedIn();
  rootResetCount += 1;
  const tabs = await prepareTabs(root, getTabId);
  if (!isForMember) return;
  tabRoutes = tabs.map(({stack}) => stack.children[0].component.name); // a link may name one as soon as they show
  await showTabs(tabs, root);
}

/** The screen calls `runAfterMount` once it stands. */
async function startWalkthrough(passProps: WalkthroughProps = {}) {
  isForMember = false;
  const component = {name: PublicRoutes.WalkThrough, passProps, options: WALKTHROUGH_OPTIONS};
  // Without stores nobody has been here yet. Who is quick to press a button makes some.
  const wasUsed = Boolean(StoreAccess.get());
  try {
    await Navigation.setRoot({root: {stack: {id: 'ROOT_1', children: [{component}]}}});
  } finally {
    if (wasUsed) await (await loadSignedIn()).clearMemberState();
  }
  setScreenMeasurements(await Navigation.constants());
  await StoredSession.generateUniqueIdentifier();
}

async function onLogin(root: SignedInRoot) {
  Log.log('setState LOG_IN_ROOT');
  try {
    await startLoggedIn(root);
  } catch (error) {
    Log.error('The tabs did not open', error);
    showAlert('Oops...', 'An error occurred please try again', [{text: 'OK', onPress: () => onLogin(root)}]);
    return;
  }
  await openHeldLink();
}

async function onLogout(isSessionError: boolean) {
  void Navigation.dismissSheets(); // they show and change what is the member's
  await startWalkthrough({
    extraData: {isSessionError},
    runAfterMount: async () => {
      playHaptic(IS_IPHONE ? 'notificationError' : 'clockTick');
      await LogoutController.onLogoutFinished();
    },
  });
}

async function openHeldLink() {
  const {DeepLinkingController} = await loadSignedIn();
  await tryAndLog('The link that was held', () => DeepLinkingController.init(true));
}

/** Decides what fills the screen: the walkthrough, or the tabs of a signed-in member. */
export const AppController = withInstance({
  /** Goes on while the splash waits before it asks for the session. */
  preload: () => tryAndLog('Loading ahead', async () => (await loadSignedIn()).preload()),

  /** The splash calls it once the session is checked; again when the platform has made the window anew. */
  startApp: () => orOfferRetry(openFirstRoot),

  startAsVisitor,
  getTabId,

  /** Where the tab of a route stands in the bar. */
  getTabIndex: (route: string) => tabRoutes.indexOf(route),

  /** A short confirmation over everything. */
  async showQuickLightBoxNotification(text: string, icon: string) {
    const {NavigationAdapter} = await import('@/navigation/NavigationAdapter');
    return NavigationAdapter.showLightBox({
      screen: PublicRoutes.QuickInfo,
      passProps: {data: {text, icon}, noBackground: true},
      style: {tapBackgroundToDismiss: true},
    });
  },
});
