/*
 * Sends the requests that create an account, sign a member in or out, and mail password links. It
 * only builds paths and passes the parameters on; what happens with a response is up to the
 * caller.
 */
import {HTTPMethods} from '@/constants/HTTPMethods';
import {NetworkController} from './NetworkController';

/** The server's record of the member who signs in or up. */
export type LoginResponse = {
  _id?: string;
  authentication_token?: string;
  /**
   * If it is set, `AuthController.onNativeLogin` rejects with this text.
   */
  error_message?: string;
  [field: string]: unknown;
};

/**
 * The path is added to that of the users, so '' creates a user and '/tokens' a session.
 */
const post = <Result>(path: string, params: object) =>
  NetworkController.request<Result>(`/api/v2/users${path}`, HTTPMethods._POST, params);

export const AuthService = {
  register: (params: object) => post<LoginResponse>('', params),
  loginWithNative: (params: object) => post<LoginResponse>('/tokens', params),
  loginWithFacebook: (params: object) => post<LoginResponse>('/oauth/facebook', params),
  sendForgotPasswordWithEmail: (params: object) => post('/reset_link', params),
  sendSetPasswordWithEmail: (params: object) => post('/send_set_password_link', params),

  logoutWithNative: (email: string) =>
    NetworkController.authenticatedRequest('/api/v2/users/tokens', HTTPMethods._DELETE, {email}),

  getFullStoryRecordEnabled: () =>
    NetworkController.request<{is_fullstory_record_enabled?: boolean}>(
      '/api/v2/users/fullstory_token',
      HTTPMethods._GET,
    ),
};
