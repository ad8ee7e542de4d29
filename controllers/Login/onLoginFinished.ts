/*
 * Takes the app from a finished login to its next screen. It stores the email address, deals with
 * push notifications if asked to, and then sends the events that other parts of the app react to.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {LOG_IN_ROOT} from '@/constants/AppConstants/LOG_IN_ROOT';
import {LogoutController} from '@/controllers/App/LogoutController';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {AppEventBus} from '@/core/AppEventBus';
import {FraudController} from '@/core/FraudController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {IS_IPHONE} from '@/platform/device';
import {isAddSecurityNumberSession} from './isAddSecurityNumberSession';

interface FinishedLogin {
  email: string;
  isAskForPush?: boolean;
  onRegister?: boolean;
}

export function onLoginFinished({email, isAskForPush = false, onRegister = false}: FinishedLogin) {
  // Isn't awaited: the login goes on while the address is being stored.
  void tryAndLog('Storing the email address', () => UserController.setUserEmail(email));
  const next = () => sendLoggedInEvent(onRegister);
  // With the push question, the events are sent when the push controller calls `next`, not before.
  if (isAskForPush) void PushNotificationsController.enablePushAfterLogin(true, next);
  else next();
}

function sendLoggedInEvent(onRegister: boolean) {
  LogoutController.blockLogout(false);
  FraudController.trackAction('ACCOUNT_LOGIN');
  // In a second login for a security number, the member is already inside the app, so the
  // animation and the switch to the app's root are left out.
  if (isAddSecurityNumberSession()) void AppEventBus.asyncEmit(EVENT.LOGIN._ADD_SECURITY_NUMBER_SESSION);
  else {
    void AppEventBus.asyncEmit(EVENT.LOGIN._START_ANIMATION);
    void AppEventBus.asyncEmit(LOG_IN_ROOT, {isAnimate: IS_IPHONE, firstLoad: true, afterLogin: true, onRegister});
  }
}
