import {Network} from '@/constants/Network';
import {NetworkController} from '@/core/NetworkController';
import {originOf} from '@/core/originOf';
import {SENDS_HEADERS} from '@/platform/webView/abilities';
import {openPageSession} from './pageSession';

interface WebRequest {
  requestURL: string;
  /** Opens the page with the member's session. `requestURL` is then a path of the web application. */
  isAuthenticatedRequest?: boolean;
}

export interface WebPageData extends WebRequest {
  navTitle?: string;
  /** Returns the URL if it isn't known in advance. */
  callback?(): Promise<string> | string;
  /** HTML that is shown instead of the page when there is no connection. */
  offlineView?: string;
  offlineAnalyticsParams?: object;
}

/** URLs without an origin belong to the app's own server. */
export const isOwnPage = ({requestURL}: WebRequest) =>
  !originOf(requestURL) || NetworkController.isSameDomain(requestURL);

const needsSession = (request: WebRequest) => !!request.isAuthenticatedRequest && isOwnPage(request);

export function addressOf(request: WebRequest) {
  const {requestURL} = request;
  return needsSession(request) ? `${NetworkController.getQNUrl()}/token_login?url=${requestURL}` : requestURL;
}

/** Only pages of the app's own server get the session. */
export async function webSourceOf(request: WebRequest) {
  const uri = addressOf(request);
  if (!NetworkController.isSameDomain(uri)) return {uri};
  if (!SENDS_HEADERS && !needsSession(request)) return {uri};

  const session = await openPageSession();
  if (!SENDS_HEADERS) return {uri};
  const {QN_USER_ID_KEY, QN_AUTH_TOKEN_KEY, QN_PLATFORM} = Network;
  const headers = {
    [QN_USER_ID_KEY]: session?.[QN_USER_ID_KEY] ?? '',
    [QN_AUTH_TOKEN_KEY]: session?.[QN_AUTH_TOKEN_KEY] ?? '',
    [QN_PLATFORM]: 'mobile',
  };
  return {uri, headers};
}
