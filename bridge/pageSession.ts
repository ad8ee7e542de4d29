import {HTTPMethods} from '@/constants/HTTPMethods';
import {Network} from '@/constants/Network';
import {NetworkController} from '@/core/NetworkController';
import {StoreAccess} from '@/core/StoreAccess';
import {SENDS_HEADERS} from '@/platform/webView/abilities';
import {literal} from './WebViewActionGenerators';

/** On phones, returns headers for the page's request. Iframes can't send any, so there the server sets a cookie. */
export async function openPageSession() {
  if (SENDS_HEADERS) return NetworkController.getHeaders();
  await NetworkController.authenticatedRequest('/page_session', HTTPMethods._POST);
}

/**
 * Returns a script that tells the web application who is signed in, before the page's own scripts run. It does nothing
 * in pages of other sites and, on phones, in iframes. In a browser it leaves out the token, because every page of the
 * same origin could read it.
 */
export function sessionScript() {
  const headers = NetworkController.getHeadersSync();
  const userId = headers[Network.QN_USER_ID_KEY];
  const email = StoreAccess.member()?.email;
  if (!userId || !email) return undefined;

  const token = SENDS_HEADERS ? headers[Network.QN_AUTH_TOKEN_KEY] : undefined;
  const session = {
    QN_CURR_USER: {_id: userId, authentication_token: token, email},
    QN_AUTH_USER_ID: userId,
    QN_API_VERSION: Number(headers[Network.QN_API_CLIENT_VERSION_KEY]),
    QN_AUTH_TOKEN: token,
  };
  const {origin} = new URL(NetworkController.getQNUrl());
  const isOwnPage = `self.origin === ${literal(origin)}${SENDS_HEADERS ? ' && self === top' : ''}`;
  return `(function () {
  if (!(${isOwnPage})) return;
  localStorage.setItem('jStorage', ${literal(JSON.stringify(session))});
  window.isQNInAppBrowser = true;
})();
true;`;
}
