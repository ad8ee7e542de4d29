import {LOG_OUT_ROOT} from '@/constants/AppConstants/LOG_OUT_ROOT';
import {LoginSource} from '@/constants/LoginSource';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {StoreAccess} from '@/core/StoreAccess';
import {StoredSession} from '@/core/StoredSession';
import {tryAndLog} from '@/core/tryAndLog';
import {reloadApp} from '@/platform/reloadApp';

type Source = (typeof LoginSource)[keyof typeof LoginSource];

const SERVER_TIMEOUT_MS = 3000;

/** What a session leaves behind reaches into the whole model, which the walkthrough does without. */
const loadTraces = () => import('./sessionData');

let isPushTokenRemoved = false;
/** How many logouts a start has taken over. With a window made anew, the one of the last window may still go on. */
let takenOver = 0;

/** Clearing ends with the credentials, so a quick new login waits until it is over. */
function clearing(work: Promise<void>) {
  StoredSession.holdLoginsFor(work);
  return work;
}

/** Tries twice, but not once its time is over: by then the device's token may be the next member's. */
async function removePushToken() {
  const {removeDeviceToken} = await loadTraces();
  let isInTime = true;
  const tryAgain = (failure: unknown) => (isInTime ? removeDeviceToken() : Promise.reject(failure));
  const isRemoved = await tryAndLog(
    'Device token delete',
    () => removeDeviceToken().catch(tryAgain),
    SERVER_TIMEOUT_MS,
  );
  isInTime = false;
  return isRemoved;
}

/** Resolves with whether the server sends this device no more messages. */
async function leaveServer() {
  const {getUserEmail, deleteSession} = await loadTraces();
  const email = await getUserEmail();
  // It is signed, too: were the session gone before, this phone would go on getting the member's messages.
  const isRemoved = await removePushToken();
  await tryAndLog('Delete token', () => deleteSession(email), SERVER_TIMEOUT_MS);
  return isRemoved;
}

async function keepUnfinished(isSessionError: boolean) {
  const traces = await loadTraces();
  await tryAndLog('Keeping what is unfinished', () => traces.keepUnfinished(isSessionError));
}

async function clearSessionData() {
  const traces = await loadTraces();
  await traces.clearSessionData();
}

async function finishLogout() {
  if (!isPushTokenRemoved) await removePushToken();
  isPushTokenRemoved = false;
  LogoutController.setLoginSessionSource(LoginSource._DEFAULT);
  await clearSessionData();
}

/** Ends a member's session: first the walkthrough shows, then every trace is cleared. */
export const LogoutController = {
  async handleLogout({isSessionError = false, isForced = false} = {}) {
    if (isForced) {
      LogoutController.blockLogout(true); // a refusal of its own calls is no second logout
      await StoredSession.noteLeaving();
    }
    const takenOverBefore = takenOver;
    const {destroyWebView, getMemberId, resetBadge} = await loadTraces();
    const isRemoved = await leaveServer();
    if (takenOver !== takenOverBefore) return; // by now somebody else may be signed in
    isPushTokenRemoved = isRemoved || isSessionError; // an ended one cannot ask again

    if (await StoredSession.isReplaced()) return reloadApp();
    if (StoreAccess.get()?.sessionStore.isLogoutBlocked && !isForced) return;
    LogoutController.blockLogout(true);
    await keepUnfinished(isSessionError);
    const memberId = await getMemberId();
    AppEventBus.syncEmit(LOG_OUT_ROOT, isSessionError);
    destroyWebView(isSessionError, memberId);
    resetBadge();
  },

  /** For a start, when the app has ended before a member who wanted to leave was signed out. Nothing shows yet. */
  async goOnAtStart() {
    takenOver += 1;
    await leaveServer();
    if (await StoredSession.isReplaced()) return reloadApp();
    await keepUnfinished(false);
    (await loadTraces()).destroyWebView(false, await StoredSession.getUserId());
    await StoreAccess.get()?.logout(); // a link that has started the app waits for who signs in
    await LogoutController.removeAllData();
  },

  keepUnfinished,

  /** The walkthrough calls it once it shows. */
  onLogoutFinished: () => clearing(finishLogout()),

  removeAllData(failure?: unknown) {
    if (failure) Log.log('removeAllData', failure);
    return clearing(clearSessionData());
  },

  blockLogout(isBlocked: boolean) {
    StoreAccess.whenThere(({sessionStore}) => sessionStore.setLogoutBlocked(isBlocked));
  },

  setLoginSessionSource(source: Source) {
    StoreAccess.whenThere(({sessionStore}) => sessionStore.setLoginSource(source));
  },

  getLoginSessionSource: () => StoreAccess.get()?.sessionStore.loginSessionSource ?? LoginSource._DEFAULT,
};
