/*
 * Takes a signed-in member from a checked session to the tabs. `prepareTabs` starts the services,
 * restores unsaved work and builds the tab stacks, which the caller then hands to `showTabs`. That
 * function makes them the root, sets up the session on a first load, and leaves the less urgent
 * work to `startTheRest`. Steps that may fail or hang run through `tryAndLog` or without being
 * awaited, so that they don't hold up the tabs.
 */
import {setScreenMeasurements} from '@/constants/AppConstants/SCREEN';
import {Intercoms} from '@/constants/Intercoms';
import {ConnectionController} from '@/core/ConnectionController';
import {createSessionCheck} from '@/core/createSessionCheck';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {GraphQLClient} from '@/core/GraphQLClient';
import {IntercomController} from '@/core/IntercomController';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {StatsigController} from '@/core/StatsigController';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {features} from '@/model/controllers/features';
import {UserController} from '@/model/controllers/UserController';
import {IS_IPHONE} from '@/platform/device';
import {playHaptic} from '@/platform/haptics';
import {Navigation} from '@/platform/navigation';
import {rootStore} from '@/stores/rootStore';
import {fetchCompanyLists} from '../Company/fetchCompanyLists';
import {restoreDrafts} from '../Emails/stashedDrafts';
import {withNotifications} from '../Notifications/withNotifications';
import {PushNotificationsController} from '../PushNotifications/PushNotificationsController';
import {RateAppController} from '../RateApp/RateAppController';
import {withSetupGuide} from '../SetupGuide/withSetupGuide';
import {restoreHours} from '../TimeTracker/stashedHours';
import {endExpiredSession} from './endExpiredSession';
import {preload} from './preload';
import {startServices} from './startServices';
import {tabStacks} from './tabStacks';

export type SignedInRoot = {
  firstLoad?: boolean;
  /** Fetches the experiments again, because the stored ones may belong to another member. */
  afterLogin?: boolean;
  onRegister?: boolean;
  isAnimate?: boolean;
};

type Tabs = Awaited<ReturnType<typeof tabStacks>>;

const SERVICES_TIMEOUT_MS = 2000;
const MS_UNTIL_THE_REST = 500;

/**
 * Read anew at each use, so that code running after a wait sees the current user and not an
 * earlier one.
 */
const connectedUser = () => UserController.getConnectedUser();

/** Experiments depend on the member's full record. Until it has loaded, the app uses those of the last run. */
async function updateExperiments() {
  const user = UserController.getConnectedUserEnt();
  // Without a full record nothing is updated. `startTheRest` calls this function again later, when
  // the record may have arrived.
  if (user) await StatsigController.updateUserData(user);
}

/** If the server ended the last session, restores the member's email drafts, unsaved forms and tracked time. */
function takeUnfinishedBack() {
  restoreDrafts(connectedUser().id ?? '');
  restoreHours();
}

export async function prepareTabs({afterLogin, isAnimate = false}: SignedInRoot, idOf: (position: number) => string) {
  // During a login or a session check, that code handles an ended session itself.
  NetworkController.onUnauthorized = endExpiredSession;
  // `preload` calls `startServices` as well. Both calls share one promise, so the next line waits
  // for the same start and launches nothing twice.
  void tryAndLog('Preloading', preload);
  const {outsideServices} = await startServices();
  // Has to follow `startServices`, which fills the stores from the storage first. Restored
  // earlier, the work could be overwritten by that.
  await tryAndLog('Unsaved work', takeUnfinishedBack);
  const waitForServices = async () => {
    await outsideServices;
    // The experiments are initialized among the outside services, so the update for the new member
    // has to wait for those.
    if (afterLogin) await updateExperiments();
  };
  // The limit is 2000 ms, so a slow service delays the tabs by about two seconds at most.
  await tryAndLog('The outside services', waitForServices, SERVICES_TIMEOUT_MS);
  return tabStacks(isAnimate, idOf);
}

export async function showTabs(children: Tabs, {firstLoad, onRegister}: SignedInRoot) {
  QNAnalyticsController.startScreen('Tabs Screen');
  // With `onSwitchToTab`, a tab's screen is attached when the member first switches to it, which
  // keeps the first display short.
  const options = {bottomTabs: {drawBehind: false, tabsAttachMode: 'onSwitchToTab' as const}};
  await Navigation.setRoot({root: {bottomTabs: {children, options}}});
  rootStore.loginStore.setIsLoginInProgress(false); // until now a loading overlay covered the login form

  if (!onRegister) features.setupGuide.init(true);
  // Awaited, so the finance client and the screen measurements are ready before the company lists
  // are requested.
  if (firstLoad) await prepareSession();
  QNAnalyticsController.identifyUser(connectedUser().id);
  fetchCompanyLists();
  playHaptic(IS_IPHONE ? 'notificationSuccess' : 'clockTick');
  void wait(MS_UNTIL_THE_REST).then(startTheRest);
}

async function prepareSession() {
  setScreenMeasurements(await Navigation.constants());
  NetworkController.setIsCheckForTOS(true);
  GraphQLClient.init(NetworkController.getFinanceApiUrl());
  const user = connectedUser();
  Log.log('INTERCOM: Now registering identified user: ', user.email);
  // The support chat registers the user by identity, so this is skipped while no id is known.
  if (user.id) IntercomController.instance.setUser(user, Intercoms.REGISTERED._IDENTIFIED_USER_FROM_START_LOGGED_IN);
}

/** The first tab doesn't need these, so they start half a second after it is shown. */
function startTheRest() {
  void tryAndLog('The rating record', RateAppController.init);
  void PushNotificationsController.initDeviceToken();
  void tryAndLog('Feature flags', () => FeatureFlagController.instance.updateFeatureFlags());
  void updateExperiments();
  void withSetupGuide(guide => guide.init());
  void countNotifications();
}

async function countNotifications() {
  // Created before the request, so that it stands for the member who started the count. A callback
  // that runs after this member has left then does nothing.
  const isMemberHere = createSessionCheck();
  const isCounted = await withNotifications(notifications => notifications.init());
  // After a failed count, the whole function runs again once the connection is back, and a further
  // failure registers the next attempt.
  if (!isCounted) ConnectionController.addConnectionRestoredCallbacks(() => isMemberHere() && countNotifications());
}
