/*
 * Follows the platform's app state and brings the app up to date when it returns to the
 * foreground. One handler receives each change, keeps it in the module variables and then emits an
 * event, tracks an action or starts the return path. With a connection the return path runs at
 * once, otherwise it is registered as a callback for when the connection is restored. It repeats
 * the server handshake for the signed-in user, and only after that succeeds do the active event,
 * the network refresh, the code sync and the data fetch follow.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {FraudController} from '@/core/FraudController';
import {HandshakeService} from '@/core/HandshakeService';
import {IntercomController} from '@/core/IntercomController';
import {isSessionExpired} from '@/core/isSessionExpired';
import {Log} from '@/core/Log';
import {UserController} from '@/model/controllers/UserController';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import {appState} from '@/platform/appState';
import {codePush} from '@/platform/codePush';
import {IS_IPHONE} from '@/platform/device';
import {fetchQnDataOnActive, setIsIgnoreAppStateChange} from './fetchQnDataOnActive';
import {LogoutController} from './LogoutController';

type AppState = ReturnType<typeof appState.current>;

let state: AppState = 'active';
/**
 * Nothing sets this back to false, so after the first state other than 'active' it stays true
 * until the app is started again.
 */
let hasBeenInBackground = false;
let isForceIgnored = false;
let unsubscribe: (() => void) | undefined;

/** Listens for the app going to the background and coming back. When it comes back, the server checks the session. */
export const AppStateController = {
  addListeners() {
    // `??=` keeps a single subscription however often this is called. `removeListeners` empties
    // the variable, so a later call subscribes again.
    unsubscribe ??= appState.subscribe(AppStateController._handleRootAppStateChange);
  },

  removeListeners() {
    unsubscribe?.();
    unsubscribe = undefined;
  },

  /** For system dialogs, such as the file picker, which also put the app in the background. */
  setIsForceIgnore(isIgnored: boolean, source: string) {
    isForceIgnored = isIgnored;
    Log.log('setIsForceIgnore ', isIgnored, source);
  },

  setIsIgnoreAppStateChange,
  fetchQnDataOnActive,

  isActive: () => state === 'active',

  get hasBeenInBackground() {
    return hasBeenInBackground;
  },

  async _handleRootAppStateChange(next: AppState) {
    // Returning before `state` is assigned means that `isActive` keeps its earlier answer while a
    // system dialog is open, and that closing the dialog starts no handshake.
    if (isForceIgnored) {
      if (next === 'active') InAppNotificationController2.onAppStateActive();
      return;
    }
    state = next;
    if (next !== 'active') hasBeenInBackground = true;

    if (next === 'inactive') await AppEventBus.asyncEmit(EVENT.APPSTATE._INACTIVE);
    if (next === 'background') FraudController.trackAction('APP_PAUSE');
    if (next === 'active') {
      if (ConnectionController.hasConnectivity()) return onAppActive();
      InAppNotificationController2.onAppStateActive();
      // `onAppActive` needs the server, so offline it is left to this callback. The in-app
      // notifications have already been told above and are told again when it runs.
      ConnectionController.addConnectionRestoredCallbacks(onAppActive);
    }
  },
};

async function onAppActive() {
  Log.log('_handleRootAppStateChange root back to active');
  IntercomController.instance.handlePushMessage();
  const userId = UserController.getConnectedUserID();
  if (!userId) return InAppNotificationController2.onAppStateActive();

  try {
    await HandshakeService.heyMobileHandshake(userId);
  } catch (failure) {
    Log.log('Error occurred in heyMobileHandshake: ', failure);
    // Only an expired session ends in a logout. After any other failure the member stays signed
    // in, but the steps below are skipped until the next return.
    if (isSessionExpired(failure)) await LogoutController.handleLogout({isSessionError: true});
    else InAppNotificationController2.onAppStateActive();
    return;
  }

  // Not awaited, so slow listeners don't hold up the steps below.
  void AppEventBus.asyncEmit(EVENT.APPSTATE._ACTIVE);
  await ConnectionController.refreshNetworkStateInfo();
  void codePush.sync();
  InAppNotificationController2.onAppStateActive();
  Log.log('Success in heyMobileHandshake');
  await fetchQnDataOnActive();
  if (IS_IPHONE) {
    const {checkIfNeedToUpdateApp} = await import('./checkIfNeedToUpdateApp');
    await checkIfNeedToUpdateApp();
  }
}
