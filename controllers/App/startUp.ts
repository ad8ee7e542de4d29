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

/** Under which the monitoring lists the app's screens. */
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
        // Said here too, or the script of the top bar would be fetched before the splash is known to have none.
        children: [{component: {name: PublicRoutes.Splash, options: {topBar: {visible: false}}}}],
        options: {layout: {backgroundColor: splashColor()}},
      },
    },
  });

/** False when a session lies on the device after all. The splash has words for everything that goes wrong. */
const isShownToVisitor = () =>
  AppController.startAsVisitor().catch(error => {
    Log.error('The walkthrough did not open', error);
    return false;
  });

/** Who was signed in waits on the splash until the session is checked. A visitor comes to the walkthrough at once. */
async function showFirstScreen() {
  const wasSignedIn = Boolean(readSnapshot('UserStore').id) && !(await StoredSession.isLeaving());
  if (wasSignedIn) void AppController.preload();
  // A developer's build asks the stores first which server it talks to.
  else if (IS_SPLASH_SHOWN && Globals.IS_PROD_ENV && (await isShownToVisitor())) return;
  // Over a bad line its script may take several tries.
  while (!(await tryAndLog('The splash', showSplash))) await wait(MS_BEFORE_THE_NEXT_TRY);
}

/** The lower rooms ask for what stands above them. */
function connectRooms() {
  StoreAccess.whenThere(stores => stores.hydrateStores());
  connectLog();
  AppEventBus.onListenerFailure = (event, error) => Log.error(`A listener of "${event}" failed`, error);
  ConnectionController.showNotice = () =>
    import('./showOfflineNotice').then(({showOfflineNotice}) => showOfflineNotice());
}

/** Members' screens alone count. Their names are many, and a visitor's first screen does without. */
async function logAttention(route: string) {
  if (Object.values<string>(PublicRoutes).includes(route)) return;
  const [{PrivateRoutes}, {UserAttention}] = await Promise.all([
    import('@/navigation/PrivateRoutes'),
    import('@/core/UserAttention'),
  ]);
  if (Object.values<string>(PrivateRoutes).includes(route)) UserAttention.instance.logAttentionScreenChange(route);
}

/** What runs when the app's process starts. The splash screen takes it from here. */
export function startUp(registerRoutes: () => void) {
  connectRooms();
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
