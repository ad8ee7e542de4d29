import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {connectLog} from '@/core/connectLog';
import {DatadogController} from '@/core/DatadogController';
import {Globals} from '@/core/Globals';
import {LocalConfigController} from '@/core/LocalConfigController';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {RumTracker} from '@/core/RumTracker';
import {StoreAccess} from '@/core/StoreAccess';
import {defaultOptions} from '@/navigation/defaultOptions';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {scriptUpdates} from '@/platform/scriptUpdates';
import {keepLoggedErrorsQuiet} from '@/platform/uncaughtErrors';
import {rootStore} from '@/stores/rootStore';
import {AppController} from './AppController';
import {fillGlobals} from './fillGlobals';

/** Under which the monitoring lists the app's screens. */
const VIEW_PREFIX = 'mobile/';
const PRIVATE_NAMES = new Set<string>(Object.values(PrivateRoutes));

function splashColor() {
  if (Globals.IS_PROD_ENV) return Colors.SPLASH._RELEASE;
  return Globals.IS_DEBUG ? Colors.SPLASH._DEBUG : Colors.SPLASH._STAGING;
}

const showSplash = () =>
  Navigation.setRoot({
    root: {
      stack: {
        // Said here too, or the script of the top bar would be fetched before the splash is known to have none.
        children: [{component: {name: PublicRoutes.Splash, options: {topBar: {visible: false}}}}],
        options: {layout: {backgroundColor: splashColor()}},
      },
    },
  });

/** The lower rooms ask for what stands above them. */
function connectRooms() {
  StoreAccess.set(rootStore);
  connectLog();
  AppEventBus.onListenerFailure = (event, error) => Log.error(`A listener of "${event}" failed`, error);
  NetworkController.instance.onSessionRefused = call => {
    // Until the tabs have shown, whoever signs in or checks the session deals with its end.
    if (!AppController.instance.rootResetCount) return;
    void import('./endRefusedSession').then(({endRefusedSession}) => endRefusedSession(call));
  };
  ConnectionController.instance.showNotice = () =>
    import('./showOfflineNotice').then(({showOfflineNotice}) => showOfflineNotice());
}

const logAttention = (route: string) =>
  import('@/core/UserAttention').then(({UserAttention}) => UserAttention.instance.logAttentionScreenChange(route));

/** What runs when the app's process starts. The splash screen takes it from here. */
export function startUp(registerRoutes: () => void) {
  connectRooms();
  Log.log('**** STARTING A NEW APP SESSION ****');
  keepLoggedErrorsQuiet();
  void fillGlobals();
  void DatadogController.initializeDatadog();

  LocalConfigController.appStarted(() => {
    const screens = Navigation.events();
    Navigation.setDefaultOptions(defaultOptions);
    registerRoutes();
    screens.subscribe('launched', showSplash);
    screens.subscribe('appeared', ({componentId, componentName}) => {
      void RumTracker.startViewTracking({viewKey: componentId, viewName: `${VIEW_PREFIX}${componentName}`});
      if (PRIVATE_NAMES.has(componentName)) void logAttention(componentName);
    });
    void scriptUpdates.sync();
  });
}
