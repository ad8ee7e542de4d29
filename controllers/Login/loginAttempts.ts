/*
 * Runs a login from the tap to its end, either with a social provider or with a password, and
 * tracks the steps. A social login first asks the provider for its parameters and goes on to
 * `LoginController` only if it gets them. Errors end here: the forms can await these functions
 * without handling a rejection from the login itself.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FirebaseController} from '@/core/FirebaseController';
import {isCancelled} from '@/core/isCancelled';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import type {SocialProvider} from '@/platform/integrations/socialSignIn';
import {dismissKeyboard} from '@/platform/keyboard';
import {LoginController} from './LoginController';
import {LoginErrorDialogs} from './LoginErrorDialogs';
import {SocialLogin} from './SocialLogin';

interface PasswordLogin {
  componentId: string;
  params: {email: string; password: string};
  source: string;
  /** Counts the member's tries since the login form was opened, for the analytics. */
  tryNumber: number;
}

/**
 * Maps the provider to the flow name that the analytics expect as the login's source.
 */
const flows = {
  google: EVENT.LOGIN.FLOW._GOOGLE,
  facebook: EVENT.LOGIN.FLOW._FACEBOOK,
  apple: EVENT.LOGIN.FLOW._APPLE,
};

const track = (event: string, properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(event, 'login_with_SSO', properties);

/** Resolves with undefined if the member cancels or the provider reports an error. */
async function askProvider(provider: SocialProvider) {
  try {
    return await SocialLogin.getSocialProviderParams(provider);
  } catch (failure) {
    // A cancelled sign-in is the member's own choice, so it is tracked as a dismissal and shows no
    // dialog.
    if (isCancelled(failure)) {
      track(ANALYTICS_EVENT_NAMES._DISMISS, {type: provider});
      return;
    }
    LoginErrorDialogs.onFailure({type: EVENT.LOGIN_SCREEN._SOCIAL_LOGIN_ERROR, social: provider});
    // The step tells this failure from one at the server, which `onLoginError` tracks under the
    // same event name with the step 'server'.
    track(ANALYTICS_EVENT_NAMES._ERROR, {type: provider, step: 'sdk', error: JSON.stringify(failure)});
  }
}

export async function logInWithProvider(provider: SocialProvider) {
  track(ANALYTICS_EVENT_NAMES._ACTION, {type: provider});
  const params = await askProvider(provider);
  // Nothing is left to do: `askProvider` has already tracked the outcome, and shown the dialog if
  // it was an error.
  if (!params) return;
  await LoginController.handleSocialLogin({params, source: flows[provider]}).catch(() => {});
}

/** Never rejects: `LoginController` shows the error, and the form keeps its text. */
export async function logInWithPassword({componentId, params, source, tryNumber}: PasswordLogin) {
  // Isn't awaited, so the login request doesn't wait for the keyboard to close.
  void wait(200).then(dismissKeyboard);
  const isFirstTime = LoginController.isFirstTimeUser();
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'login', {
    page: 'login',
    isFirstTime,
    tryNumber,
  });
  // 'second' stands for every login after the first, not for a count.
  FirebaseController.firebaseRecordError(`user is login in for ${isFirstTime ? 'first' : 'second'} time`);
  await LoginController.handleNativeLogin({componentId, params, source}).catch(() => {});
}
