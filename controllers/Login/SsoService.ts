/*
 * Posts social logins and signups to the server's OAuth endpoints, both of which answer with a
 * login record.
 */
import {HTTPMethods} from '@/constants/HTTPMethods';
import type {LoginResponse} from '@/core/AuthService';
import {NetworkController} from '@/core/NetworkController';

const post = (path: string, params: object) =>
  NetworkController.request<LoginResponse>(`/api/v2/users/oauth/${path}`, HTTPMethods._POST, params);

export const SsoService = {
  serverSSOLogin: (params: object) => post('sso_login_user', params),
  // `is_sso` comes after the spread, so it overrides a value in `params`.
  serverSSOSignup: (params: object) => post('sso_signup_user', {...params, is_sso: true}),
};
