import {AuthController} from '@/core/AuthController';
import {createSessionCheck} from '@/core/createSessionCheck';
import {isSessionExpired} from '@/core/isSessionExpired';
import {rootStore} from '@/stores/rootStore';
import {features} from '../features';
import {reportSignedOutStart} from '../isSignedOutStart';
import {getUserForNextStep, nextStepLogin} from './nextStep';
import {untilNextQuietTry, untilNextTry} from './untilNextTry';

/** Opens the app for the member whose session is stored on this device. Calls exactly one of the two callbacks. */
export async function onAppLoaded(onLoggedIn: () => unknown, onNotLoggedIn: (userId?: string) => unknown) {
  const {userStore} = rootStore;
  let startupUserId: string | undefined;
  try {
    await AuthController.getExistingToken();
    startupUserId = await AuthController.getUserId();
    features.setupGuide.init(true);
    userStore.setUserId(startupUserId);

    if (userStore.isMigrated) {
      void bringRecord(startupUserId, onLoggedIn);
      nextStepLogin(userStore, onLoggedIn);
    } else {
      await loginWithServerRecord(startupUserId, onLoggedIn);
      userStore.setMigrated(true);
    }
  } catch (error) {
    reportSignedOutStart(error);
    onNotLoggedIn(startupUserId);
  }
}

/** Tries again until that works, because the calendar and other features wait for the member's record. */
function bringRecord(userId: string, onLoggedIn: () => unknown): Promise<boolean> {
  const isMemberHere = createSessionCheck();
  return getUserForNextStep(userId, rootStore.userStore, onLoggedIn, async () => {
    await untilNextQuietTry();
    if (isMemberHere()) await bringRecord(userId, onLoggedIn);
  });
}

/** The first start after a login has no stored data to show, so this repeats the request until the server responds. */
async function loginWithServerRecord(userId: string, onLoggedIn: () => unknown) {
  let failure: unknown;
  const remember = (error: unknown) => {
    failure = error;
  };
  while (!(await getUserForNextStep(userId, rootStore.userStore, onLoggedIn, remember))) {
    if (isSessionExpired(failure)) throw failure;
    await untilNextTry();
  }
}
