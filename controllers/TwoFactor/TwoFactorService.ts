import {HTTPMethods} from '@/constants/HTTPMethods';
import {AuthController} from '@/core/AuthController';
import {NetworkController} from '@/core/NetworkController';
import {pathSegment} from '@/core/pathSegment';

type Channel = 'sms' | 'call';

const ofUser = <Answer = unknown>(userId: string, path: string, method: string, params?: object) =>
  NetworkController.authenticatedRequest<Answer>(`/api/v2/users/${pathSegment(userId)}/${path}`, method, params);

/** Codes by e-mail, text message or call. Those of a login are signed with the login that waits for them. */
export const TwoFactorService = {
  validate2FA: (params: {code: string}) =>
    AuthController.loginRequest('/api/v2/users/validate-login-2fa', HTTPMethods._POST, params),

  resendCode: (type: Channel) => AuthController.loginRequest('/api/v2/users/send-login-2fa', HTTPMethods._POST, {type}),

  sendEmail2faVerificationCode: async (userId: string) =>
    ofUser(userId, '2fa_verification_by_email', HTTPMethods._POST),

  send2faVerificationCode: async (userId: string, type: Channel) =>
    ofUser(userId, 'phone_verification', HTTPMethods._POST, {type}),

  updatePhoneNumberFor2fa: async (userId: string, params: object) =>
    ofUser<{phone_number_for_two_factor_auth: string}>(userId, '2fa_phone_number', HTTPMethods._PUT, params),
};
