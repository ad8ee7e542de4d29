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

/** Imported only when needed: it imports the whole model, which the walkthrough must not load. */
const loadSessionData = () => import('./sessionData');

let isPushTokenRemoved = false;
/** If this changes while `handleLogout` waits for the server, `resumeAtStart` has finished the logout already. */
let resumedLogouts = 0;

/** The next login waits for `work`, which deletes the credentials last and would delete those of the new session. */
function clearing(work: Promise<void>) {
  StoredSession.holdLoginsFor(work);
  return work;
}

/** Retries once, but not after the timeout: by then the device's push token may belong to the next member. */
async function removePushToken() {
  const {removeDeviceToken} = await loadSessionData();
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

/** Resolves to true if the server has stopped sending push messages to this device. */
async function leaveServer() {
  const {getUserEmail, deleteSession} = await loadSessionData();
  const email = await getUserEmail();
  // This needs the session. Without it, the phone would keep getting the member's push messages.
  const isRemoved = await removePushToken();
  await tryAndLog('Delete token', () => deleteSession(email), SERVER_TIMEOUT_MS);
  return isRemoved;
}

async function keepUnfinished(isSessionError: boolean) {
  const sessionData = await loadSessionData();
  await tryAndLog('Storing unsaved work', () => sessionData.keepUnfinished(isSessionError));
}

async function clearSessionData() {
  const sessionData = await loadSessionData();
  await sessionData.clearSessionData();
}

async function finishLogout() {
  if (!isPushTokenRemoved) await removePushToken();
  isPushTokenRemoved = false;
  LogoutController.setLoginSessionSource(LoginSource._DEFAULT);
  await clearSessionData();
}

/** Ends a member's session: first shows the walkthrough, then deletes all data of the session from the device. */
export const LogoutController = {
  async handleLogout({isSessionError = false, isForced = false} = {}) {
    if (isForced) {
      LogoutController.blockLogout(true); // a 401 response to the logout's own requests must not start a second logout
      await StoredSession.noteLeaving();
    }
    const resumedBefore = resumedLogouts;
    const {destroyWebView, getMemberId, resetBadge} = await loadSessionData();
    const isRemoved = await leaveServer();
    if (resumedLogouts !== resumedBefore) return; // another member may be signed in by now
    isPushTokenRemoved = isRemoved || isSessionError; // without a session, another request would fail

    if (await StoredSession.isReplaced()) return reloadApp();
    if (StoreAccess.get()?.sessionStore.isLogoutBlocked && !isForced) return;
    LogoutController.blockLogout(true);
    await keepUnfinished(isSessionError);
    const memberId = await getMemberId();
    AppEventBus.syncEmit(LOG_OUT_ROOT, isSessionError);
    destroyWebView(isSessionError, memberId);
    resetBadge();
  },

  /** Finishes a logout that was interrupted because the app was closed. Runs at the next start, before any screen. */
  async resumeAtStart() {
    resumedLogouts += 1;
    await leaveServer();
    if (await StoredSession.isReplaced()) return reloadApp();
    await keepUnfinished(false);
    (await loadSessionData()).destroyWebView(false, await StoredSession.getUserId());
    await StoreAccess.get()?.logout(); // resets the stores, except for a link that waits for the next login
    await LogoutController.removeAllData();
  },

  keepUnfinished,

  /** Called by the walkthrough after it has mounted. */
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
