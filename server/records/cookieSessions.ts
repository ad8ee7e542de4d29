import {isSecure} from '../http/ownOrigin';
import {kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {hashToken, newToken} from '../storage/secrets';
import {type Session, sessionWithId} from './sessions';

/** A browser's share in a session, found by the digest of its cookie. It ends with that session. */
type CookieSession = {_id: string; session_id: string};

/** The text that sets a cookie which no script can read and no other site can have sent. */
export const cookieText = (request: Request, name: string, value: string) =>
  `${name}=${value}; Path=/; HttpOnly; SameSite=Strict${isSecure(request) ? '; Secure' : ''}`;

export function cookieValue(request: Request, name: string) {
  const cookies = request.headers.get('Cookie')?.split('; ') ?? [];
  return cookies.find(cookie => cookie.startsWith(`${name}=`))?.slice(name.length + 1);
}

/** Sessions of one kind, which a cookie of that name proves. */
export function cookieSessions(kindName: string, cookie: string) {
  const kept = kind<CookieSession>(kindName, 'session_id');
  return {
    open(records: Records, session: Session, request: Request) {
      const token = newToken();
      records.put(kept, {_id: hashToken(token), session_id: session._id});
      return cookieText(request, cookie, token);
    },

    find(records: Records, request: Request) {
      const token = cookieValue(request, cookie);
      const found = token ? records.get(kept, hashToken(token)) : undefined;
      return sessionWithId(records, found?.session_id);
    },

    end(records: Records, request: Request) {
      records.remove(kept, hashToken(cookieValue(request, cookie) ?? ''));
      return `${cookieText(request, cookie, '')}; Max-Age=0`;
    },
  };
}
