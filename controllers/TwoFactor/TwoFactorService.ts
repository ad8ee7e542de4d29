/*
 * Sends the requests of two-factor verification, in two groups. Those made during a login go
 * through `AuthController.loginRequest` and name no user; the others go through `api` and carry
 * the user's id in the path.
 */
import {HTTPMethods} from '@/constants/HTTPMethods';
import {AuthController} from '@/core/AuthController';
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';

type Channel = 'sms' | 'call';

/**
 * The id passes through `pathSegment` before it joins the path: user 7 and "2fa_phone_number" give
 * "users/7/2fa_phone_number".
 */
const ofUser = (userId: string, path: string) => `users/${pathSegment(userId)}/${path}`;

/** Requests during a login use the credentials of that login, which isn't complete yet. */
export const TwoFactorService = {
  validate2FA: (params: {code: string}) =>
    AuthController.loginRequest('/api/v2/users/validate-login-2fa', HTTPMethods._POST, params),

  resendCode: (type: Channel) => AuthController.loginRequest('/api/v2/users/send-login-2fa', HTTPMethods._POST, {type}),

  sendEmail2faVerificationCode: async (userId: string) => api.post(ofUser(userId, '2fa_verification_by_email')),

  send2faVerificationCode: async (userId: string, type: Channel) =>
    api.post(ofUser(userId, 'phone_verification'), {type}),

  updatePhoneNumberFor2fa: async (userId: string, params: object) =>
    api.put<{phone_number_for_two_factor_auth: string}>(ofUser(userId, '2fa_phone_number'), params),
};
