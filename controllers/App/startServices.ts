/*
 * Starts what the app needs for a signed-in member, once per run of the app. `start` first fills
 * the stores, then connects the features and registers the listeners, and last launches the
 * outside services without waiting for them. `startServices` keeps the promise of that start and
 * gives it to every caller. Someone who needs the outside services too awaits `outsideServices`
 * from the result.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AnalyticsController} from '@/core/AnalyticsController';
import {ApiKeys} from '@/core/ApiKeys';
import {AppEventBus} from '@/core/AppEventBus';
import {FraudController} from '@/core/FraudController';
import {LocalConfigController} from '@/core/LocalConfigController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNAppsflyerController} from '@/core/QNAppsflyerController';
import {StatsigController} from '@/core/StatsigController';
import {tryAndLog} from '@/core/tryAndLog';
import {PreferencesController} from '@/model/controllers/PreferencesController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {ignoreDoubleTaps} from '@/platform/doubleTaps';
import {subscribeToKeyboard} from '@/platform/keyboard';
import {startMouse} from '@/platform/mouse';
import {Navigation} from '@/platform/navigation';
import {rootStore} from '@/stores/rootStore';
import {withNotifications} from '../Notifications/withNotifications';
import {PushNotificationsController} from '../PushNotifications/PushNotificationsController';
import {withSetupGuide} from '../SetupGuide/withSetupGuide';
import {AppStateController} from './AppStateController';
import {connectFeatures} from './connectFeatures';

/** If one of these services fails or never responds, the others still start. */
async function startOutsideServices() {
  void tryAndLog('The device id of the fraud check', () => FraudController.init());
  void QNAppsflyerController.initAppsflyer();
  void tryAndLog('The notification channels', PushNotificationsController.registerAndroidChannels);
  // Begins now but is awaited only at the end, so the experiments load while the keys and
  // analytics are being fetched.
  const experiments = tryAndLog('Experiments', StatsigController.init);
  // The keys are updated before analytics and the fraud check start, so keep this order.
  await tryAndLog('The keys of the outside services', ApiKeys.updateAPIKeys);
  await tryAndLog('Analytics', () => QNAnalyticsController.sharedInstance.startAnalytics());
  void tryAndLog('The fraud check', FraudController.startFraudDetection);
  await experiments;
}

async function start() {
  await rootStore.hydrateStores(); // the services below save their data in the stores
  connectFeatures();
  // This component shows the notice of a lost connection, and could not be loaded without a connection.
  void tryAndLog('The view of notices', () => import('@/src/app/Components/notices/Snackbar'));
  await tryAndLog('The setting for LogBox', LocalConfigController.yellowBoxSetting);
  AnalyticsController.init(QNAnalyticsController.sharedInstance);

  UserController.addListeners();
  PushNotificationsController.addListeners();
  WorkspaceController.addListeners();
  AppStateController.addListeners();
  PreferencesController.addListeners();
  // The community module is imported when an event arrives, which keeps it out of the start. Later
  // events get the module that is already loaded.
  AppEventBus.instance.addListener(EVENT._COMMUNITY, async event => {
    const {OpportunitiesController} = await import('../Community/OpportunitiesController');
    await OpportunitiesController.handleCommunityEvent(event);
  });
  // The setup guide depends on the company: a member may own one company and only work for another.
  AppEventBus.instance.addListener(EVENT.COMPANY._SWITCH, () => withSetupGuide(guide => guide.init()));
  // Runs both when the app becomes active and when a tab is selected, so the notifications are
  // brought up to date without a timer.
  const catchUp = () => withNotifications(notifications => notifications.catchUp());
  AppEventBus.instance.addListener(EVENT.APPSTATE._ACTIVE, catchUp);
  Navigation.events().subscribe('tabSelected', catchUp);
  ignoreDoubleTaps();
  void tryAndLog('Dragging with the mouse', startMouse);
  // Passes keyboard events on under their own names, so listeners need only the event bus and not
  // the platform module.
  subscribeToKeyboard(({name, endCoordinates}) => AppEventBus.syncEmit(name, {endCoordinates}));
  // The promise is wrapped in an object on purpose. An async function that returned it directly
  // would resolve only after the outside services had responded, and each caller of
  // `startServices` would wait for them.
  return {outsideServices: startOutsideServices()};
}

/**
 * Holds the promise and not a finished flag, so a call made during the start joins it.
 */
let started: ReturnType<typeof start> | undefined;

/** Doesn't wait for the third-party services: `outsideServices` resolves when they have responded. */
export function startServices() {
  // The assignment happens before anything is awaited. Two calls in a row therefore run `start`
  // once, and no listener is registered twice.
  started ??= start();
  return started;
}
