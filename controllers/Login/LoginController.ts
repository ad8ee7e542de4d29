/*
 * Logs a member in with a password, a social provider or a two-factor code, and gives access to
 * the login flags in `loginStore`. The password and social ways wait for `untilCleared`, get the
 * server's response, check that it belongs to the expected member and end in
 * `authenticationFinished`. If a password login needs a code, it stops at the code screen, and
 * `onSubmitCode` completes it. Failures go to `onLoginError` and are thrown on, except for a
 * refused code, which is thrown as an error object of its own.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {HTTPMethods} from '@/constants/HTTPMethods';
import {TwoFactorScreens} from '@/controllers/TwoFactor/TwoFactorScreens';
import {TwoFactorService} from '@/controllers/TwoFactor/TwoFactorService';
import {AuthController} from '@/core/AuthController';
import type {LoginResponse} from '@/core/AuthService';
import {pathSegment} from '@/core/pathSegment';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorDetails} from '@/core/RequestError';
import {rootStore} from '@/stores/rootStore';
import {authenticationFinished} from './authenticationFinished';
import {goToQuillnest} from './goToQuillnest';
import {isAddSecurityNumberSession} from './isAddSecurityNumberSession';
import {onLoginError} from './loginFailure';
import {onLoginFinished} from './onLoginFinished';
import {type ProviderParams, SocialLogin} from './SocialLogin';

const {loginStore} = rootStore;
/**
 * Error types that mean the code itself was refused. `onSubmitCode` keeps these away from
 * `onLoginError`.
 */
const CODE_REFUSALS = ['QNTwoFactorAuthError', 'QNTwoFactorAuthDosError'];

interface NativeLogin {
  componentId: string;
  params: {email: string; password: string};
  source: string;
}

interface SocialLoginRequest {
  params: ProviderParams;
  source: string;
  /** Set if the member tried to sign up, but already has an account: the server's response to the sign-up. */
  userData?: LoginResponse;
}

/** A member who logs in again to add a security phone number must not log in to another account. */
function checkSameMember({_id}: LoginResponse) {
  // In an ordinary login, any account passes. The thrown object reaches `onLoginError` through the
  // caller's `catch`.
  if (isAddSecurityNumberSession() && _id !== rootStore.userStore.id) throw {errorType: 'anotherMember'};
}

export const LoginController = {
  async handleNativeLogin({componentId, params: {email, password}, source}: NativeLogin) {
    loginStore.setIsLoginInProgress(true);
    try {
      await AuthController.untilCleared();
      const response = await AuthController.loginWithNative(email, password);
      checkSameMember(response);
      // A login with a temporary password goes straight on, even if two-factor login is enabled.
      if (response.login_2fa_enabled && !response.is_temp_pass_login) {
        await TwoFactorScreens.showLogin2FA(componentId);
        // Switched off while the member types the code. `onSubmitCode` switches it on again.
        loginStore.setIsLoginInProgress(false);
      } else {
        await authenticationFinished(response, 'login', source);
      }
    } catch (failure) {
      onLoginError({failure, email});
      // Thrown on, so the caller also learns that the login failed.
      throw failure;
    }
  },

  async handleSocialLogin({params, source, userData}: SocialLoginRequest) {
    loginStore.setIsLoginInProgress(true);
    try {
      await AuthController.untilCleared();
      // A sign-up that met an existing account has already brought the response, so the server
      // isn't asked again.
      const record = userData ?? (await SocialLogin.initiateSocialSSOWithServer(params, false));
      const action = userData ? 'signup_with_SSO' : 'login_with_SSO';
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, action, {type: source});
      await AuthController.onNativeLogin(record);
      checkSameMember(record);
      await authenticationFinished(record, 'login', source);
    } catch (failure) {
      onLoginError({failure, social: params.sso_type, source});
      throw failure;
    }
  },

  async onSubmitCode(_componentId: string, code: string) {
    loginStore.setIsLoginInProgress(true);
    try {
      await TwoFactorService.validate2FA({code});
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SERVER, '2fa', {result: 'success'});
      // The validation's result isn't used, so the member's record is fetched here for
      // `authenticationFinished`.
      const path = `/api/v2/users/${pathSegment(AuthController.getLoginUserId() ?? '')}`;
      const record = await AuthController.loginRequest<LoginResponse>(path, HTTPMethods._GET);
      await authenticationFinished(record, 'login', EVENT.LOGIN.FLOW._NORMAL_2FA);
    } catch (failure) {
      // Comes before the two cases part, so the login no longer counts as running after either of
      // them.
      loginStore.setIsLoginInProgress(false);
      const {type = '', message} = errorDetails(failure);
      // Any other failure, such as a lost connection, is handled like that of an ordinary login. A
      // refused code leaves the message to the caller, who recognizes it by `is2FAError`.
      if (!CODE_REFUSALS.includes(type)) {
        onLoginError({failure});
        throw failure;
      }
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SERVER, '2fa', {error: message || 'failure'});
      throw {error: message || 'Error, please try again', is2FAError: true};
    }
  },

  sendCode: TwoFactorService.resendCode,

  authenticationFinished,
  onLoginFinished,
  goToQuillnest,

  setIsFirstTimeUser: loginStore.setIsFirstTimeUser,
  // A function, so each call reads the store's current value instead of the one at load time.
  isFirstTimeUser: () => loginStore.isFirstTimeUser,
  setLoggedIn(isLoggedIn: boolean) {
    loginStore.isLoggedIn = isLoggedIn;
  },
  isLoggedIn: () => loginStore.isLoggedIn,
  isLoginInProgress: () => loginStore.isLoginInProgress,
};
