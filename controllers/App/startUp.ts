import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import {Globals} from '@/core/Globals';
import {LocalConfigController} from '@/core/LocalConfigController';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {setConnectedMember} from '@/core/restCall';
import {defaultOptions} from '@/navigation/defaultOptions';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {rootStore} from '@/stores/rootStore';
import {fillGlobals} from './fillGlobals';

const PRIVATE_NAMES = new Set<string>(Object.values(PrivateRoutes));

function splashColor() {
  if (Globals.IS_PROD_ENV) return Colors.SPLASH._RELEASE;
  return Globals.IS_DEBUG ? Colors.SPLASH._DEBUG : Colors.SPLASH._STAGING;
}

const showSplash = () =>
  Navigation.setRoot({
    root: {
      stack: {
        children: [{component: {name: PublicRoutes.Splash}}],
        options: {layout: {backgroundColor: splashColor()}},
      },
    },
  });

/** The lower rooms ask for what only the stores and the controllers know. */
function connectRooms() {
  const {userStore, devSettingsStore} = rootStore;
  AppEventBus.onListenerFailure = (event, error) => Log.error(`A listener of "${event}" failed`, error);
  LocalConfigController.instance.devSettings = devSettingsStore;
  setConnectedMember(() => ({userId: userStore.id, companyId: userStore.companyId}));
  NetworkController.instance.onSessionRefused = call =>
    void import('./endRefusedSession').then(({endRefusedSession}) => endRefusedSession(call));
}

/** What runs when the app's process starts. The splash screen takes it from here. */
export function startUp(registerRoutes: () => void) {
  Log.log('**** STARTING A NEW APP SESSION ****');
  void fillGlobals();
  connectRooms();

  LocalConfigController.appStarted(() => {
    Navigation.setDefaultOptions(defaultOptions);
    registerRoutes();
    Navigation.events().subscribe('launched', showSplash);
    Navigation.events().subscribe('appeared', ({componentName}) => {
      if (PRIVATE_NAMES.has(componentName)) void logAttention(componentName);
    });
    void startOutsideServices();
  });
}
