/*
 * Cleans up after a failed login and tells the member why it failed. `onLoginError` first ends the
 * progress state and removes the attempt's data, then picks the message: a general alert if the
 * password was never checked, otherwise the dialog that `diagnose` chooses.
 * `authenticationFinished` marks its own failures with the `errorType` values defined here, which
 * keeps them apart from wrong credentials.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {LogoutController} from '@/controllers/App/LogoutController';
import {AuthController} from '@/core/AuthController';
import {FirebaseController} from '@/core/FirebaseController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorDetails, errorStatus, type RequestError} from '@/core/RequestError';
import {showAlert} from '@/platform/dialogs';
import {rootStore} from '@/stores/rootStore';
import {isAddSecurityNumberSession} from './isAddSecurityNumberSession';
import {LoginErrorDialogs} from './LoginErrorDialogs';

const {LOGIN_SCREEN} = EVENT;

export const USER_IS_CLIENT = 'userIsClient';
export const FETCH_ERROR = 'fetch_user_company_error';

interface Attempt {
  failure: unknown;
  /** The provider of a social login. */
  social?: string;
  source?: string;
  email?: string;
}

/**
 * Optional chaining also covers a null failure, which the cast doesn't mention.
 */
const errorTypeOf = (failure: unknown) => (failure as {errorType?: string} | undefined)?.errorType;

/** Whether the password was never checked. Then the message must not say that it is wrong. */
function hasNoResponse(failure: unknown) {
  if (failure instanceof Error) return true;
  const code = errorStatus(failure);
  // A failure marked with `FETCH_ERROR` came after the password was accepted, so it is left to
  // `diagnose`, even if its status is 503.
  const isRequest = (failure as RequestError | undefined)?.error === 1001 && !errorTypeOf(failure);
  // No status or a status from 500 up means no verdict on the password. A 503 gives true, a 401
  // gives false.
  return isRequest && (!code || code >= 500);
}

interface Diagnosis {
  type: string;
  record?: string;
  event?: string;
  message?: string;
}

/**
 * The order of the checks matters. The marked failures come first, because they happen after the
 * credentials were accepted. An expired password comes before the social check, so it gets its own
 * dialog in a social login too. What is left counts as invalid credentials.
 */
function diagnose({failure, social}: Attempt): Diagnosis {
  const {type, message} = errorDetails(failure);
  if (errorTypeOf(failure) === USER_IS_CLIENT) {
    return {type: LOGIN_SCREEN._SHOW_CLIENT_DIALOG_NATIVE, record: 'error_login_in_client'};
  }
  if (errorTypeOf(failure) === FETCH_ERROR) {
    return {type: LOGIN_SCREEN._USER_COMPANY_FETCH_ERROR, record: 'error_login_fetch_user_company'};
  }
  if (type === 'QNPasswordExpiredError') return {type: LOGIN_SCREEN._PASSWORD_EXPIRED_ERROR, event: 'password_expired'};
  if (social) return {type: LOGIN_SCREEN._SOCIAL_LOGIN_ERROR, event: 'login_with_SSO'};
  // The server's own words are kept only for too many attempts. In other cases `message` stays
  // undefined.
  const words = type === 'QNTooManyAttemptsError' && typeof message === 'string' ? message : undefined;
  return {type: LOGIN_SCREEN._INVALID_CREDENTIALS, event: 'invalid_login_credentials', message: words};
}

/** The next login waits until this is done. */
async function forgetAttempt() {
  await LogoutController.removeAllData();
  rootStore.userStore.dispose();
}

export function onLoginError(attempt: Attempt) {
  const {failure, social, source, email} = attempt;
  rootStore.loginStore.setIsLoginInProgress(false);
  // The member is still logged in with the earlier session, so only the new credentials are removed.
  if (isAddSecurityNumberSession()) AuthController.dropLogin();
  else AuthController.holdLoginsFor(forgetAttempt());

  // This return comes after the cleanup, so a lost connection also ends the progress state and
  // removes the data. It skips the error record and the analytics event.
  if (hasNoResponse(failure)) {
    showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
    return;
  }
  const {type, record = 'error_login_in', event, message} = diagnose(attempt);
  FirebaseController.firebaseRecordError(record);
  // A client's account and a failed fetch have no event, so they are recorded but not tracked
  // here.
  if (event) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ERROR, event, {
      type: source,
      ...(social && {step: 'server'}),
      error: failure,
    });
  }
  LoginErrorDialogs.onFailure(
    type === LOGIN_SCREEN._SHOW_CLIENT_DIALOG_NATIVE ? {type} : {type, social, email, message},
  );
}
