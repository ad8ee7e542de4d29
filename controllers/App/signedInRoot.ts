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
  /** The first layout of this login. */
  firstLoad?: boolean;
  /** The experiments of the last run may have been another member's. */
  afterLogin?: boolean;
  /** The member has just signed up. */
  onRegister?: boolean;
  isAnimate?: boolean;
};

type Tabs = Awaited<ReturnType<typeof tabStacks>>;

const SERVICES_TIMEOUT_MS = 2000;
const MS_UNTIL_THE_REST = 500;

const connectedUser = () => UserController.getConnectedUser();

/** Experiments are aimed at the full record. Until it has arrived, those of the last run hold. */
async function updateExperiments() {
  const user = UserController.getConnectedUserEnt();
  if (user) await StatsigController.updateUserData(user);
}

/** Goes on with what the server has interrupted by ending the last session. */
function takeUnfinishedBack() {
  restoreDrafts(connectedUser().id ?? '');
  restoreHours();
}

/** Waits until the member's tabs can show, and answers them. */
export async function prepareTabs({afterLogin, isAnimate = false}: SignedInRoot, idOf: (position: number) => string) {
  // Until now whoever signs in or checks the session has dealt with its end.
  NetworkController.onUnauthorized = endExpiredSession;
  void tryAndLog('Loading ahead', preload);
  const {outsideServices} = await startServices();
  await tryAndLog('What was unfinished', takeUnfinishedBack);
  const untilAnswered = async () => {
    await outsideServices;
    if (afterLogin) await updateExperiments();
  };
  await tryAndLog('The outside services', untilAnswered, SERVICES_TIMEOUT_MS);
  return tabStacks(isAnimate, idOf);
}

/** Replaces whatever shows by them. */
export async function showTabs(children: Tabs, {firstLoad, onRegister}: SignedInRoot) {
  QNAnalyticsController.startScreen('Tabs Screen');
  const options = {bottomTabs: {drawBehind: false, tabsAttachMode: 'onSwitchToTab' as const}};
  await Navigation.setRoot({root: {bottomTabs: {children, options}}});
  rootStore.loginStore.setIsLoginInProgress(false); // the cover has hidden the form until here

  if (!onRegister) features.setupGuide.init(true);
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
  if (user.id) IntercomController.instance.setUser(user, Intercoms.REGISTERED._IDENTIFIED_USER_FROM_START_LOGGED_IN);
}

/** Nobody waits for these, so they start when the first tab stands. */
function startTheRest() {
  void tryAndLog('The rating record', RateAppController.init);
  void PushNotificationsController.initDeviceToken();
  void tryAndLog('Feature flags', () => FeatureFlagController.instance.updateFeatureFlags());
  void updateExperiments();
  void withSetupGuide(guide => guide.init());
  void countNotifications();
}

async function countNotifications() {
  const isMemberHere = createSessionCheck();
  const isCounted = await withNotifications(notifications => notifications.init());
  if (!isCounted) ConnectionController.addConnectionRestoredCallbacks(() => isMemberHere() && countNotifications());
}
