import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {connectLog} from '@/core/connectLog';
import {DatadogController} from '@/core/DatadogController';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {RumTracker} from '@/core/RumTracker';
import {readSnapshot} from '@/core/readSnapshot';
import {StoreAccess} from '@/core/StoreAccess';
import {StoredSession} from '@/core/StoredSession';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {defaultOptions} from '@/navigation/defaultOptions';
import {PublicRoutes} from '@/navigation/PublicRoutes';
import {codePush} from '@/platform/codePush';
import {IS_SPLASH_SHOWN} from '@/platform/firstFrame';
import {Navigation} from '@/platform/navigation';
import {keepLoggedErrorsQuiet} from '@/platform/uncaughtErrors';
import {AppController} from './AppController';
import {fillGlobals} from './fillGlobals';

const VIEW_PREFIX = 'mobile/';
const MS_BEFORE_THE_NEXT_TRY = 3000;

function splashColor() {
  if (Globals.IS_PROD_ENV) return Colors.SPLASH._RELEASE;
  return Globals.IS_DEBUG ? Colors.SPLASH._DEBUG : Colors.SPLASH._STAGING;
}

const showSplash = () =>
  Navigation.setRoot({
    root: {
      stack: {
        // Without this option, the app would load the top bar's script before it knows that the splash has no top bar.
        children: [{component: {name: PublicRoutes.Splash, options: {topBar: {visible: false}}}}],
        options: {layout: {backgroundColor: splashColor()}},
      },
    },
  });

/** Returns false if a session is stored on the device or the walkthrough fails. The splash screen opens then. */
const isShownToVisitor = () =>
  AppController.startAsVisitor().catch(error => {
    Log.error('The walkthrough did not open', error);
    return false;
  });

/** A signed-in member sees the splash screen until the session is checked. A visitor gets the walkthrough at once. */
async function showFirstScreen() {
  const wasSignedIn = Boolean(readSnapshot('UserStore').id) && !(await StoredSession.isLeaving());
  if (wasSignedIn) void AppController.preload();
  // A debug or staging build needs the splash screen, which loads the chosen server from the stores.
  else if (IS_SPLASH_SHOWN && Globals.IS_PROD_ENV && (await isShownToVisitor())) return;
  // With a bad connection, the splash screen's script may need several attempts to load.
  while (!(await tryAndLog('The splash', showSplash))) await wait(MS_BEFORE_THE_NEXT_TRY);
}

/** `core/` can't import the stores or `navigation/`, so it gets these functions from here. */
function connectLayers() {
  StoreAccess.whenThere(stores => stores.hydrateStores());
  connectLog();
  AppEventBus.onListenerFailure = (event, error) => Log.error(`A listener of "${event}" failed`, error);
  ConnectionController.showNotice = () =>
    import('./showOfflineNotice').then(({showOfflineNotice}) => showOfflineNotice());
}

/** Logs members' screens only. Their names are imported later, so that a visitor's first screen loads faster. */
async function logAttention(route: string) {
  if (Object.values<string>(PublicRoutes).includes(route)) return;
  const [{PrivateRoutes}, {UserAttention}] = await Promise.all([
    import('@/navigation/PrivateRoutes'),
    import('@/core/UserAttention'),
  ]);
  if (Object.values<string>(PrivateRoutes).includes(route)) UserAttention.instance.logAttentionScreenChange(route);
}

export function startUp(registerRoutes: () => void) {
  connectLayers();
  Log.log('**** STARTING A NEW APP SESSION ****');
  keepLoggedErrorsQuiet();
  void fillGlobals();
  void DatadogController.initializeDatadog();

  const screens = Navigation.events();
  Navigation.setDefaultOptions(defaultOptions);
  registerRoutes();
  screens.subscribe('launched', showFirstScreen);
  screens.subscribe('appeared', ({componentId, componentName}) => {
    void RumTracker.startViewTracking({viewKey: componentId, viewName: `${VIEW_PREFIX}${componentName}`});
    void tryAndLog('Noting the screen', () => logAttention(componentName));
  });
  screens.subscribe('failed', ({componentName, error}) =>
    Log.error(`The screen ${componentName} could not be drawn`, error),
  );
  void codePush.sync();
}
