import {FirebaseErrors} from '@/constants/FirebaseErrors';
import {FirebaseController} from '@/core/FirebaseController';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {StoreAccess} from '@/core/StoreAccess';
import {StoredSession} from '@/core/StoredSession';
import {tryAndLog} from '@/core/tryAndLog';
import {IS_IPHONE} from '@/platform/device';
import {features} from './features';
import {didRunOnce} from './user/didRunOnce';
import {setDefaultAnalyticsProperties} from './user/setDefaultAnalyticsProperties';

/** Must not import entities or managers, because the walkthrough shows before they load. */
export async function isSignedOutStart() {
  if (!(await didRunOnce())) {
    prepareFirstLaunch();
    return true;
  }
  try {
    await StoredSession.getExistingToken();
    await StoredSession.getUserId();
    return false;
  } catch (error) {
    reportSignedOutStart(error);
    return true;
  }
}

function prepareFirstLaunch() {
  setDefaultAnalyticsProperties(false);
  QNAnalyticsController.newTrackWithProperties('First time app launch');
  Log.log('UserService.didRunOnce() - true delete all');
  StoreAccess.whenThere(({loginStore}) => loginStore.setIsFirstTimeUser(true));
  // An iPhone keeps the stored credentials when the app is uninstalled. Android deletes them.
  StoredSession.holdLoginsFor(StoredSession.clearUserAuthDetails('onAppLoaded'));
  // An iPhone also keeps the registration for push messages, and it may be that of another member.
  if (IS_IPHONE) {
    void tryAndLog('Leaving the push service', async () =>
      (await import('@/platform/notifications')).notifications.unregister(),
    );
  }
  features.setupGuide.init(false);
}

export function reportSignedOutStart(error: unknown) {
  Log.log('Error in onAppLoaded: ', error);
  FirebaseController.firebaseRecordError('not logged in', FirebaseErrors._NOT_LOGGED_IN_B);
  features.setupGuide.init(false);
}
