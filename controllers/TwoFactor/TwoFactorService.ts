import {HTTPMethods} from '@/constants/HTTPMethods';
import {AuthController} from '@/core/AuthController';

/** The code of a login. Its calls are signed with the login that waits for it. */
export const TwoFactorService = {
  validate2FA: (params: {code: string}) =>
    AuthController.loginRequest('/api/v2/users/validate-login-2fa', HTTPMethods._POST, params),

  resendCode: (params: {type: string}) =>
    AuthController.loginRequest('/api/v2/users/send-login-2fa', HTTPMethods._POST, params),
};
