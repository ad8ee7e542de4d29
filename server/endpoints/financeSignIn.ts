import {forAnyone, type OpenCall} from '../http/endpoints';
import {forbidden, unauthorized} from '../http/HttpError';
import {isSecure, OWN_ORIGIN} from '../http/ownOrigin';
import {bankSessions} from '../records/bankAccounts';
import {cookieText, cookieValue} from '../records/cookieSessions';
import {sessionWith} from '../records/sessions';
import {hashToken, newToken} from '../storage/secrets';

const CALLBACK = '/api/auth/callback/qn-token';

/** Browsers take this prefix only on a secure connection. */
const csrfCookie = (request: Request) => `${isSecure(request) ? '__Host-' : ''}next-auth.csrf-token`;

/** The token stands in the answer and its digest in a cookie, so that only a page of this origin has both. */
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

/** The bank has a sign-in of its own, which takes the member's session for a proof. */
export const financeSignInEndpoints = forAnyone({
  'GET /api/auth/csrf': giveCsrfToken,
  'GET /api/auth/providers': () => ({qnTokenAuthentication: {callbackUrl: OWN_ORIGIN + CALLBACK}}),
  [`POST ${CALLBACK}`]: signIn,
  'POST /api/auth/signout': signOut,
});
