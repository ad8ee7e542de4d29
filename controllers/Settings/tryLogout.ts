/*
 * Asks for confirmation first, and runs the logout with its loading view only from the 'Log Out'
 * button.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {LogoutController} from '@/controllers/App/LogoutController';
import {FraudController} from '@/core/FraudController';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {showAlert} from '@/platform/dialogs';

async function logOut() {
  LoadingViewController.showLoading();
  // Both events are recorded before the logout begins, while the member is still signed in.
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._CLICK, 'logout');
  FraudController.trackAction('ACCOUNT_LOGOUT');
  // The loading view stays until the logout has finished, because this is awaited.
  await LogoutController.handleLogout({isForced: true});
  LoadingViewController.dismissLoading();
}

export function tryLogout() {
  Log.log('Tapped logout button');
  showAlert('Log Out', 'Thanks for stopping by!\nHope to see you around soon.', [
    {text: 'Cancel', style: 'cancel', onPress: () => Log.log('Dismissed!')},
    {text: 'Log Out', style: 'destructive', onPress: logOut},
  ]);
}
