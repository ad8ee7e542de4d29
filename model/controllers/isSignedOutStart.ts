import {FirebaseErrors} from '@/constants/FirebaseErrors';
import {AuthController} from '@/core/AuthController';
import {FirebaseController} from '@/core/FirebaseController';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {rootStore} from '@/stores/rootStore';
import {features} from './features';
import {didRunOnce} from './user/didRunOnce';
import {setDefaultAnalyticsProperties} from './user/setDefaultAnalyticsProperties';

/** Whether the app opens for nobody. Light on purpose: the walkthrough shows without the model. */
export async function isSignedOutStart() {
  if (!(await didRunOnce())) {
    prepareFirstLaunch();
    return true;
  }
  try {
    await AuthController.getExistingToken();
    await AuthController.getUserId();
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
  rootStore.loginStore.setIsFirstTimeUser(true);
  // The phone's credential storage outlives an uninstalled app.
  AuthController.holdLoginsFor(AuthController.clearUserAuthDetails('onAppLoaded'));
  features.setupGuide.init(false);
}

export function reportSignedOutStart(error: unknown) {
  Log.log('Error in onAppLoaded: ', error);
  FirebaseController.firebaseRecordError('not logged in', FirebaseErrors._NOT_LOGGED_IN_B);
  features.setupGuide.init(false);
}
