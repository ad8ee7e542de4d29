/*
 * Takes a member from a stored session to an open app. `getUserForNextStep` fetches the full
 * record, then either just updates the connected user, if the store is already migrated, or runs
 * `nextStepLogin`, which opens the app and starts push notifications a little later.
 */
import {FirebaseErrors} from '@/constants/FirebaseErrors';
import {FirebaseController} from '@/core/FirebaseController';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import type {UserStore} from '@/stores/UserStore';
import {features} from '../features';
import type {ConnectedUser} from './ConnectedUser';
import {refreshConnectedUser, superLog} from './refreshUser';
import {setConnectedUser} from './setConnectedUser';

const PUSH_START_IN_MS = 400;

export function nextStepLogin(user: ConnectedUser, onLoggedIn: () => unknown) {
  // Runs up to the store updates before `onLoggedIn` is called, because the function has no await.
  void setConnectedUser(user);
  void tryAndLog('Opening the app', onLoggedIn);
  setTimeout(() => features.pushNotifications.onStart(), PUSH_START_IN_MS);
}

/** Resolves with true if that has logged the member in. Never rejects. */
export async function getUserForNextStep(
  userId: string,
  userStore: UserStore,
  onLoggedIn: () => unknown,
  onFailure?: (error: unknown) => void,
) {
  try {
    const user = await refreshConnectedUser(true);
    Log.log(
      `ACTIVE USER INFO -- UID : ${userId}, NAME : ${user.name}, EMAIL: ${user.email}, ` +
        `COMPANY_ID: ${user.companyId}, JS: ${Globals.SCRIPT_VERSION}`,
    );

    const isLoggedInAlready = userStore.isMigrated;
    superLog(`UserController getUserForNextStep migrated ${isLoggedInAlready}`);
    if (isLoggedInAlready) await setConnectedUser(user);
    else nextStepLogin(user, onLoggedIn);
    // False has two meanings: the member was logged in already, or the attempt failed. Only a
    // failure calls `onFailure`.
    return !isLoggedInAlready;
  } catch (error) {
    FirebaseController.firebaseRecordError('not logged in', FirebaseErrors._NOT_LOGGED_IN_A);
    // Not awaited, so a callback that waits for a later try doesn't delay the result.
    onFailure?.(error);
    return false;
  }
}
