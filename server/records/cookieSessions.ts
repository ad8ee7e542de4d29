import {isSecure} from '../http/ownOrigin';
import {kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {hashToken, newToken} from '../storage/secrets';
import {type Session, sessionWithId} from './sessions';

/** A cookie that belongs to a session and ends with it. Its id is the hash of the cookie's value. */
type CookieSession = {_id: string; session_id: string};

/** Scripts can't read this cookie, and browsers don't send it with requests from other websites. */
export const cookieText = (request: Request, name: string, value: string) =>
  `${name}=${value}; Path=/; HttpOnly; SameSite=Strict${isSecure(request) ? '; Secure' : ''}`;

export function cookieValue(request: Request, name: string) {
  const cookies = request.headers.get('Cookie')?.split('; ') ?? [];
  return cookies.find(cookie => cookie.startsWith(`${name}=`))?.slice(name.length + 1);
}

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
