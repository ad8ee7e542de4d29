/*
 * Sends the HTTP requests of the sign-in at the bank. Two GET requests fetch the CSRF token and
 * the callback URL, which the caller then passes to `authenticate` with the member's credentials.
 */
import {HTTPMethods} from '@/constants/HTTPMethods';
import {NetworkController} from '@/core/NetworkController';

type Credentials = {csrfToken: string; userId: string; token: string; fingerprint: string};

const ask = <Result>(path: string) =>
  NetworkController.request<Result>(NetworkController.getFinanceApiUrl() + path, HTTPMethods._GET);

export const FinanceAuthService = {
  getCSRFToken: () => ask<{csrfToken: string}>('/api/auth/csrf'),

  getProviders: () => ask<{qnTokenAuthentication: {callbackUrl: string}}>('/api/auth/providers'),

  // `url` is only the target: the rest pattern keeps it out of the request body.
  authenticate: ({url, ...credentials}: Credentials & {url: string}) =>
    NetworkController.request(url, HTTPMethods._POST, {...credentials, admin: ''}),
};
