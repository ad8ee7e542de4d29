import {forAnyone, type OpenCall} from '../http/endpoints';
import {forbidden, unauthorized} from '../http/HttpError';
import {isSecure, OWN_ORIGIN} from '../http/ownOrigin';
import {bankSessions} from '../records/bankAccounts';
import {cookieText, cookieValue} from '../records/cookieSessions';
import {sessionWith} from '../records/sessions';
import {hashToken, newToken} from '../storage/secrets';

const CALLBACK = '/api/auth/callback/qn-token';

/** Browsers only accept cookies with this prefix over https. */
const csrfCookie = (request: Request) => `${isSecure(request) ? '__Host-' : ''}next-auth.csrf-token`;

/** The response contains the token, and the cookie its hash. Only a page of this origin can have both. */
function giveCsrfToken({request}: OpenCall) {
  const csrfToken = newToken();
  const cookie = cookieText(request, csrfCookie(request), hashToken(csrfToken));
  return Response.json({csrfToken}, {headers: {'Set-Cookie': cookie}});
}

function signIn({records, request, input}: OpenCall) {
  if (cookieValue(request, csrfCookie(request)) !== hashToken(input.text('csrfToken'))) throw forbidden();
  const session = sessionWith(records, input.textOr('token', ''), input.textOr('userId', ''));
  if (!session || session.waits_for_code) throw unauthorized();
  return Response.json({}, {headers: {'Set-Cookie': bankSessions.open(records, session, request)}});
}

function signOut({records, request}: OpenCall) {
  const headers = new Headers({'Set-Cookie': bankSessions.end(records, request)});
  headers.append('Set-Cookie', `${cookieText(request, csrfCookie(request), '')}; Max-Age=0`);
  return new Response(null, {status: 204, headers});
}

/** The bank has its own sign-in, which accepts the member's session token as proof. */
export const financeSignInEndpoints = forAnyone({
  'GET /api/auth/csrf': giveCsrfToken,
  'GET /api/auth/providers': () => ({qnTokenAuthentication: {callbackUrl: OWN_ORIGIN + CALLBACK}}),
  [`POST ${CALLBACK}`]: signIn,
  'POST /api/auth/signout': signOut,
});
