import {Network} from '@/constants/Network';
import {AuthService, type LoginResponse} from './AuthService';
import {Credentials} from './Credentials';
import {DatadogLogger} from './DatadogLogger';
import {Log} from './Log';
import {NetworkController} from './NetworkController';
import {login, StoredSession} from './StoredSession';

async function signIn(request: Promise<LoginResponse>) {
  try {
    return await AuthController.onNativeLogin(await request);
  } catch (failure) {
    Log.log('AuthController login failed', failure);
    throw failure;
  }
}

/** The credentials of this device, and the account calls that bring them. */
export const AuthController = {
  ...StoredSession,

  async registerWithParams(params: object) {
    const [{FraudController}, {QNAppsflyerController}] = await Promise.all([
      import('./FraudController'),
      import('./QNAppsflyerController'),
    ]);
    const [fingerPrint, f_mobile_uid, afdi] = await Promise.all([
      AuthController.getUniqueIdentifier(),
      FraudController.getDeviceUID(),
      QNAppsflyerController.getAFDeviceId(),
    ]);
    const source = {utm_source: 'mobileapp', utm_medium: 'mobile'};
    return signIn(AuthService.register({...params, ...source, fingerPrint, f_mobile_uid, afdi}));
  },

  async loginWithNative(email: string, password: string) {
    const {FraudController} = await import('./FraudController');
    const [fingerPrint, f_mobile_uid] = await Promise.all([
      AuthController.getUniqueIdentifier(),
      FraudController.getDeviceUID(),
    ]);
    return signIn(AuthService.loginWithNative({password, fingerPrint, f_mobile_uid, email}));
  },

  async loginWithFacebook(auth_token: string) {
    const fingerPrint = await AuthController.getUniqueIdentifier();
    return signIn(AuthService.loginWithFacebook({auth_token, fingerPrint}));
  },

  /** Holds the credentials of an accepted password until `keepLogin` makes them the member's session. */
  async onNativeLogin(answer: LoginResponse) {
    // Where a network shows a page of its own first, that page comes as the answer.
    if (typeof answer !== 'object') throw {error: Network.NETWORK_PROBLEM, details: 'no record'};
    if (answer.error_message) throw answer.error_message;
    await StoredSession.untilCleared();
    if (!answer.authentication_token) DatadogLogger.log('onNativeLogin clearing authentication_token');
    if (!answer._id) DatadogLogger.log('onNativeLogin clearing user_id');
    login.pending = {token: answer.authentication_token ?? '', userId: answer._id ?? ''};
    return answer;
  },

  /** The login is complete: from now on every call is signed with it, also after a restart. */
  async keepLogin() {
    if (!login.pending) return;
    void StoredSession.forgetLeaving(); // that was about the session before
    await Credentials.write('AUTH_TOKEN_KEY', login.pending.token);
    await Credentials.write('USER_ID_KEY', login.pending.userId);
    login.pending = undefined;
    // The pause that followed the end of the former session would refuse the first calls of this one.
    NetworkController.allowNetworkCalls();
    await NetworkController.getHeaders();
  },

  /** A call of the login that waits for its code; all other calls stay with the stored session. */
  async loginRequest<Answer = unknown>(path: string, method: string, params?: object): Promise<Answer> {
    if (!login.pending) throw 'no login under way';
    return NetworkController.requestAs(login.pending, path, method, params);
  },

  getLoginUserId: () => login.pending?.userId,

  sendSetPasswordWithEmail: (email: string) => AuthService.sendSetPasswordWithEmail({email}),

  sendForgotPasswordWithEmail: (email: string, recaptchaToken: string) =>
    AuthService.sendForgotPasswordWithEmail({email, 'g-recaptcha-response-v3': recaptchaToken}),
};
