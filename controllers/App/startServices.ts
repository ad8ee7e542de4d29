import {AnalyticsController} from '@/core/AnalyticsController';
import {ApiKeys} from '@/core/ApiKeys';
import {AppEventBus} from '@/core/AppEventBus';
import {attempt} from '@/core/attempt';
import {FraudController} from '@/core/FraudController';
import {LocalConfigController} from '@/core/LocalConfigController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNAppsflyerController} from '@/core/QNAppsflyerController';
import {StatsigController} from '@/core/StatsigController';
import {PreferencesController} from '@/model/controllers/PreferencesController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {subscribeToKeyboard} from '@/platform/keyboard';
import {rootStore} from '@/stores/rootStore';
import {PushNotificationsController} from '../PushNotifications/PushNotificationsController';
import {AppStateController} from './AppStateController';
import {connectFeatures} from './connectFeatures';

const MOST_MS_FOR_THE_KEYS = 10_000;

/** Each service may fail without keeping the member from their screen. */
async function start() {
  await rootStore.hydrateStores(); // they keep what the services bring
  connectFeatures();
  // Draws the notice of a lost connection, when it could no longer be fetched.
  void attempt('The view of notices', () => import('@/src/app/Components/Snackbar'));
  await attempt('The warning box', LocalConfigController.yellowBoxSetting);
  void attempt('The device id of the fraud check', () => FraudController.instance.init());
  void QNAppsflyerController.initAppsflyer();
  await attempt('The keys of the outside services', ApiKeys.updateAPIKeys, MOST_MS_FOR_THE_KEYS);
  await attempt('Analytics', () => QNAnalyticsController.sharedInstance.startAnalytics());
  await attempt('Experiments', StatsigController.init, MOST_MS_FOR_THE_KEYS);
  void attempt('The fraud check', FraudController.startFraudDetection);
  AnalyticsController.instance.init(QNAnalyticsController.sharedInstance);

  void attempt('The notification channels', PushNotificationsController.registerAndroidChannels);
  UserController.instance.addListeners();
  PushNotificationsController.instance.addListeners();
  WorkspaceController.instance.addListeners();
  AppStateController.addListeners();
  PreferencesController.instance.addListeners();
  subscribeToKeyboard(({name, endCoordinates}) => AppEventBus.syncEmit(name, {endCoordinates}));
}

let started: Promise<void> | undefined;

/** The outside services and the controllers' listeners, once for the life of the process. */
export function startServices() {
  started ??= start();
  return started;
}
