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

/** Loads in the background while a visitor reads the walkthrough. */
const loadSignedIn = () => import('./signedIn');

/** The rest starts a second after the login form, so that it doesn't slow down the first touch. */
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

let tabRoutes: string[] = [];
/** False once the walkthrough opens. If a session ends while the member's tabs are loading, they must not open. */
let isForMember = false;
let rootResetCount = 0;
let isListening = false;

/** If a script or a record can't be loaded, the splash screen shows a retry button instead of an endless spinner. */
async function orOfferRetry(open: () => Promise<void>) {
  try {
    await open();
  } catch (error) {
    Log.error('The app did not start', error);
    AppEventBus.syncEmit(START_FAILED, {tryAgain: () => orOfferRetry(open)});
  }
}

/** The listeners are never removed, and a second start in the same process must not add them again. */
function addListeners() {
  if (isListening) return;
  isListening = true;
  AppEventBus.instance.addListener(LOG_OUT_ROOT, onLogout);
  AppEventBus.instance.addListener(LOG_IN_ROOT, onLogin);
}

/** Returns false without showing the walkthrough if a session is stored on the device. */
async function startAsVisitor() {
  addListeners();
  // This uses the API keys of the last run. `startServices` fetches newer ones.
  await QNAnalyticsController.sharedInstance.startAnalytics();
  const isLeaving = await StoredSession.isLeaving();
  // The member had asked to sign out, so they get the walkthrough even if the rest of the logout fails.
  if (isLeaving) await tryAndLog('The rest of a logout', LogoutController.resumeAtStart);
  if (!(await isSignedOutStart()) && !isLeaving) return false;

  await setReadyNotLoggedIn();
  void tryAndLog('Preloading', fetchAhead);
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
  // Set this before the tabs are shown, as a link may open one of them at once.
  tabRoutes = tabs.map(({stack}) => stack.children[0].component.name);
  await showTabs(tabs, root);
}

/** The walkthrough calls `runAfterMount` after it has mounted. */
async function startWalkthrough(passProps: WalkthroughProps = {}) {
  isForMember = false;
  const component = {name: PublicRoutes.WalkThrough, passProps, options: WALKTHROUGH_OPTIONS};
  // Read this first: a visitor who presses a button at once loads the stores, and their data must not be cleared.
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
  void Navigation.dismissSheets(); // open sheets show the member's data and could still change it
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

export const AppController = withInstance({
  /** Loads the first screen of a signed-in member while the splash screen checks the session. */
  preload: () => tryAndLog('Preloading', async () => (await loadSignedIn()).preload()),

  /** Called by the splash screen after the session check. Runs again when Android creates a new window for the app. */
  startApp: () => orOfferRetry(openFirstRoot),

  startAsVisitor,
  getTabId,

  getTabIndex: (route: string) => tabRoutes.indexOf(route),

  async showQuickLightBoxNotification(text: string, icon: string) {
    const {NavigationAdapter} = await import('@/navigation/NavigationAdapter');
    return NavigationAdapter.showLightBox({
      screen: PublicRoutes.QuickInfo,
      passProps: {data: {text, icon}, noBackground: true},
      style: {tapBackgroundToDismiss: true},
    });
  },
});
