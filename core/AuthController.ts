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

  /** Keeps the credentials of a successful login in memory. `keepLogin` stores them when the login is complete. */
  async onNativeLogin(response: LoginResponse) {
    // A public Wi-Fi may return its own sign-in page instead of the server's response.
    if (typeof response !== 'object') throw {error: Network.NETWORK_PROBLEM, details: 'no record'};
    if (response.error_message) throw response.error_message;
    await StoredSession.untilCleared();
    if (!response.authentication_token) DatadogLogger.log('onNativeLogin clearing authentication_token');
    if (!response._id) DatadogLogger.log('onNativeLogin clearing user_id');
    login.pending = {token: response.authentication_token ?? '', userId: response._id ?? ''};
    return response;
  },

  async keepLogin() {
    if (!login.pending) return;
    void StoredSession.forgetLeaving(); // an unfinished logout belongs to the previous session
    await Credentials.write('AUTH_TOKEN_KEY', login.pending.token);
    await Credentials.write('USER_ID_KEY', login.pending.userId);
    login.pending = undefined;
    // The end of the previous session has blocked all requests for a moment. The first requests of this session must
    // not fail because of that.
    NetworkController.allowNetworkCalls();
    await NetworkController.getHeaders();
  },

  /** Sends a request for a login that still waits for its security code. All other requests use the stored session. */
  async loginRequest<Result = unknown>(path: string, method: string, params?: object): Promise<Result> {
    if (!login.pending) throw 'no login under way';
    return NetworkController.requestAs(login.pending, path, method, params);
  },

  getLoginUserId: () => login.pending?.userId,

  sendSetPasswordWithEmail: (email: string) => AuthService.sendSetPasswordWithEmail({email}),

  sendForgotPasswordWithEmail: (email: string, recaptchaToken: string) =>
    AuthService.sendForgotPasswordWithEmail({email, 'g-recaptcha-response-v3': recaptchaToken}),
};
