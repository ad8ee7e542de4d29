/*
 * Turns a request for a page into the source for a web view. The address is settled first, and it
 * decides if session data is added. How the session travels depends on whether the platform's web
 * view can send headers.
 */
import {HTTPMethods} from '@/constants/HTTPMethods';
import {Network} from '@/constants/Network';
import {NetworkController} from '@/core/NetworkController';
import {SENDS_HEADERS} from '@/platform/webView/sendsHeaders';

export interface WebRequest {
  /** Of a page of the web application its path there. */
  requestURL: string;
  isAuthenticatedRequest?: boolean;
}

export const addressOf = ({requestURL, isAuthenticatedRequest}: WebRequest) =>
  isAuthenticatedRequest ? `${NetworkController.getQNUrl()}/token_login?url=${requestURL}` : requestURL;

/** The session goes to the service's own pages alone. */
export async function webSourceOf(request: WebRequest) {
  const uri = addressOf(request);
  // The slash at the end keeps out a host whose name merely begins with the same characters.
  if (!uri.startsWith(`${NetworkController.getQNUrl()}/`)) return {uri};

  if (!SENDS_HEADERS) {
    if (request.isAuthenticatedRequest) {
      // Awaited so that the page starts to load after this call is done. If the call fails, no
      // source is returned.
      await NetworkController.authenticatedRequest('/page_session', HTTPMethods._POST);
    }
    return {uri};
  }
  const session = await NetworkController.getHeaders();
  const {QN_USER_ID_KEY, QN_AUTH_TOKEN_KEY, QN_PLATFORM} = Network;
  const headers = {
    [QN_USER_ID_KEY]: session?.[QN_USER_ID_KEY] ?? '',
    [QN_AUTH_TOKEN_KEY]: session?.[QN_AUTH_TOKEN_KEY] ?? '',
    [QN_PLATFORM]: 'mobile',
  };
  return {uri, headers};
}
