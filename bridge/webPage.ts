import {Network} from '@/constants/Network';
import {NetworkController} from '@/core/NetworkController';
import {originOf} from '@/core/originOf';
import {SENDS_HEADERS} from '@/platform/webView/abilities';
import {openPageSession} from './pageSession';

interface WebRequest {
  requestURL: string;
  /** The page opens with the member's session; its address is then a path of the web application. */
  isAuthenticatedRequest?: boolean;
}

/** What the in-app browser shows. */
export interface WebPageData extends WebRequest {
  navTitle?: string;
  /** Finds the address when it is not known beforehand. */
  callback?(): Promise<string> | string;
  /** HTML for the time without a connection. */
  offlineView?: string;
  offlineAnalyticsParams?: object;
}

/** Addresses without an origin are the service's own. */
export const isOwnPage = ({requestURL}: WebRequest) =>
  !originOf(requestURL) || NetworkController.isSameDomain(requestURL);

const needsSession = (request: WebRequest) => !!request.isAuthenticatedRequest && isOwnPage(request);

export function addressOf(request: WebRequest) {
  const {requestURL} = request;
  return needsSession(request) ? `${NetworkController.getQNUrl()}/token_login?url=${requestURL}` : requestURL;
}

/** Where a page is loaded from. The session goes to the service's own pages alone. */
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
