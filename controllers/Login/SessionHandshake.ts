import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {LogoutController} from '@/controllers/App/LogoutController';
import {AuthController} from '@/core/AuthController';
import {DatadogLogger} from '@/core/DatadogLogger';
import {HandshakeService} from '@/core/HandshakeService';
import {isSessionExpired} from '@/core/isSessionExpired';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {withTimeout} from '@/core/withTimeout';
import {untilNextTry} from '@/model/controllers/user/untilNextTry';
import {connectivity} from '@/platform/connectivity';
import {showAlert} from '@/platform/dialogs';
import {rootStore} from '@/stores/rootStore';

const TRIES = 5;
const MS_BEFORE_A_TRY = 2000;
const HANDSHAKE_TIMEOUT_MS = 10_000;

interface HandshakeCallbacks {
  /** The session is confirmed, or there is none: the app can start. */
  onSuccess(): unknown;
  /** The first tries have failed. More of them follow automatically. */
  onFailure(): void;
}

export const checkInternetConnection = async () => (await connectivity.current()) !== 'none';

const trackExpired = (properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SERVER, 'session_expired', properties);

async function reportMissingToken() {
  if (!rootStore.loginStore.isLoggedIn) return;
  try {
    await AuthController.getExistingToken();
  } catch {
    const tokenKey = AuthController.getExistingTokeKey();
    Log.log('token is gone key is ', tokenKey);
    DatadogLogger.log('token is gone', 'Warning', {});
    trackExpired({tokenKey, source: 'token_is_gone'});
  }
}

async function endSession() {
  SessionHandshake.showLogoutAlert('start');
  await LogoutController.keepUnfinished(true);
  await rootStore.logout();
  await LogoutController.onLogoutFinished();
}

/** Only one check runs at a time: a second one could end the session of the next login. */
async function keepTrying(userId: string, onSuccess: () => unknown) {
  while (true) {
    await untilNextTry();
    if ((await checkInternetConnection()) && (await SessionHandshake.handshakeAndGo(userId, onSuccess))) return;
  }
}

/** Only the server's response can end the session. A failed connection never does. */
export const SessionHandshake = {
  tryToConnectAndHandshake(callbacks: HandshakeCallbacks, userId?: string | null) {
    if (userId) void SessionHandshake.tryWithTimeout(userId, callbacks, 0);
    else void callbacks.onSuccess();
  },

  async tryWithTimeout(userId: string, callbacks: HandshakeCallbacks, firstTry: number) {
    // The member has logged out, but the app was closed before the logout was complete. The start completes it, even
    // without a connection.
    if (await AuthController.isLeaving()) return void callbacks.onSuccess();
    for (let count = firstTry; count < TRIES; count++) {
      await wait(MS_BEFORE_A_TRY);
      const isConnected = await checkInternetConnection();
      Log.log('tryWithTimeout', count, isConnected ? 'connected' : 'not connected');
      if (isConnected && (await SessionHandshake.handshakeAndGo(userId, callbacks.onSuccess))) return;
    }
    Log.log('tryWithTimeout', TRIES, 'failure');
    callbacks.onFailure();
    await keepTrying(userId, callbacks.onSuccess);
  },

  /** Returns whether the server has responded, so that no other try is needed. */
  async handshakeAndGo(userId: string, onSuccess: () => unknown) {
    await reportMissingToken();
    try {
      await withTimeout(HandshakeService.heyMobileHandshake(userId), HANDSHAKE_TIMEOUT_MS);
    } catch (failure) {
      if (!isSessionExpired(failure)) return false;
      await endSession();
    }
    void onSuccess();
    return true;
  },

  showLogoutAlert(source: string) {
    trackExpired({source});
    showAlert('Oops... This session has expired.', '\nPlease login again.', [
      {text: 'OK', onPress: () => Log.log(`logging out user from the system after ${source}`)},
    ]);
  },
};
