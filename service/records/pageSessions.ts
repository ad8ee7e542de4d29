import {kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {hashToken, newToken} from '../storage/secrets';
import {type Session, sessionWithId} from './sessions';

/** The hosted page's share in a session, found by the digest of its cookie. It ends with that session. */
type PageSession = {_id: string; session_id: string};

const pageSessions = kind<PageSession>('page_session', 'session_id');

const COOKIE = 'qn_page';

/** Lets the browser prove later on whose page it shows. Only addresses of the page read this cookie. */
export function pageCookie(records: Records, session: Session, request: Request) {
  const token = newToken();
  records.put(pageSessions, {_id: hashToken(token), session_id: session._id});
  const isSecure = new URL(request.url).protocol === 'https:';
  return `${COOKIE}=${token}; Path=/; HttpOnly; SameSite=Strict${isSecure ? '; Secure' : ''}`;
}

export function sessionFromCookie(records: Records, request: Request) {
  const cookies = request.headers.get('Cookie')?.split('; ') ?? [];
  const token = cookies.find(cookie => cookie.startsWith(`${COOKIE}=`))?.slice(COOKIE.length + 1);
  const found = token ? records.get(pageSessions, hashToken(token)) : undefined;
  return sessionWithId(records, found?.session_id);
}
