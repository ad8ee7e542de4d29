import {Network} from '@/constants/Network';
import {AuthService, type LoginAnswer} from './AuthService';
import {Credentials} from './Credentials';
import {DatadogLogger} from './DatadogLogger';
import {DeviceInfoController} from './DeviceInfoController';
import {Log} from './Log';
import {NetworkController} from './NetworkController';
import {type Session, SessionHeaders} from './SessionHeaders';

/** The credentials of a login that is not accepted yet. They never reach the storage, so no restart revives them. */
let pending: Session | undefined;
let cleanUp: Promise<unknown> = Promise.resolve();

async function stored(key: 'AUTH_TOKEN_KEY' | 'USER_ID_KEY') {
  const value = await Credentials.read(key);
  return value || Promise.reject('');
}

async function login(request: Promise<LoginAnswer>) {
  try {
    return await AuthController.onNativeLogin(await request);
  } catch (failure) {
    Log.log('AuthController login failed', failure);
    throw failure;
  }
}

/** The credentials of this device, and the account calls that bring them. */
export const AuthController = {
  async registerWithParams(params: object) {
    const [{FraudController}, {QNAppsflyerController}] = await Promise.all([
      import('./FraudController'),
      import('./QNAppsflyerController'),
    ]);
    const [fingerPrint, f_mobile_uid, afdi] = await Promise.all([
      AuthController.getUniqueIdentifier(),
      FraudController.instance.getDeviceUID(),
      QNAppsflyerController.getAFDeviceId(),
    ]);
    const source = {utm_source: 'mobileapp', utm_medium: 'mobile'};
    return login(AuthService.register({...params, ...source, fingerPrint, f_mobile_uid, afdi}));
  },

  async loginWithNative(email: string, password: string) {
    const {FraudController} = await import('./FraudController');
    const [fingerPrint, f_mobile_uid] = await Promise.all([
      AuthController.getUniqueIdentifier(),
      FraudController.instance.getDeviceUID(),
    ]);
    return login(AuthService.loginWithNative({password, fingerPrint, f_mobile_uid, email}));
  },

  async loginWithFacebook(auth_token: string) {
    const fingerPrint = await AuthController.getUniqueIdentifier();
    return login(AuthService.loginWithFacebook({auth_token, fingerPrint}));
  },

  /** Holds the credentials of an accepted password until `keepLogin` makes them the member's session. */
  async onNativeLogin(answer: LoginAnswer) {
    // Where a network shows a page of its own first, that page comes as the answer.
    if (typeof answer !== 'object') throw {error: Network.NETWORK_PROBLEM, details: 'no record'};
    if (answer.error_message) throw answer.error_message;
    await cleanUp;
    if (!answer.authentication_token) DatadogLogger.log('onNativeLogin clearing authentication_token');
    if (!answer._id) DatadogLogger.log('onNativeLogin clearing user_id');
    pending = {token: answer.authentication_token ?? '', userId: answer._id ?? ''};
    return answer;
  },

  /** The login is complete: from now on every call is signed with it, also after a restart. */
  async keepLogin() {
    if (!pending) return;
    await Credentials.write('AUTH_TOKEN_KEY', pending.token);
    await Credentials.write('USER_ID_KEY', pending.userId);
    pending = undefined;
    // The pause that followed the end of the former session would refuse the first calls of this one.
    NetworkController.instance.allowNetworkCalls();
    await NetworkController.getHeaders();
  },

  dropLogin() {
    pending = undefined;
  },

  /** A call of the login that waits for its code; all other calls stay with the stored session. */
  async loginRequest<Answer = unknown>(path: string, method: string, params?: object): Promise<Answer> {
    if (!pending) throw 'no login under way';
    return NetworkController.requestAs(pending, path, method, params);
  },

  getLoginUserId: () => pending?.userId,

  /** Clearing a session ends with its credentials, so a quick new login has to wait for it. */
  holdLoginsFor(removal: Promise<unknown>) {
    cleanUp = removal.catch(() => {});
  },
  untilCleared: () => cleanUp,

  sendSetPasswordWithEmail: (email: string) => AuthService.sendSetPasswordWithEmail({email}),

  sendForgotPasswordWithEmail: (email: string, recaptchaToken: string) =>
    AuthService.sendForgotPasswordWithEmail({email, 'g-recaptcha-response-v3': recaptchaToken}),

  async clearUserAuthDetails(source: string) {
    DatadogLogger.log('clearUserAuthDetails', 'Info', {source});
    pending = undefined;
    await Credentials.remove('AUTH_TOKEN_KEY');
    await Credentials.remove('USER_ID_KEY');
    SessionHeaders.empty();
    return {userId: '', token: ''};
  },

  getExistingToken: () => stored('AUTH_TOKEN_KEY'),
  getUserId: () => stored('USER_ID_KEY'),
  getExistingTokeKey: () => Credentials.fullKey('AUTH_TOKEN_KEY'),

  getUniqueIdentifier: () => Credentials.read('DEVICE_UNIQUE_IDENTIFIER_KEY').catch(() => ''),

  async generateUniqueIdentifier() {
    try {
      if (await AuthController.getUniqueIdentifier()) return;
      await Credentials.write('DEVICE_UNIQUE_IDENTIFIER_KEY', await DeviceInfoController.getUniqueIdWrapper());
    } catch (error) {
      Log.error('The device identifier was not made', error);
    }
  },
};
