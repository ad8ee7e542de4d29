import {kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {hashToken, newToken} from '../storage/secrets';

/** A login session. Its id is the hash of its token; only the device has the token itself. */
export type Session = {_id: string; user_id: string; waits_for_code: boolean; created_at: string};

const MAX_DAYS = 90;

const oldestValid = () => new Date(Date.now() - MAX_DAYS * 24 * 3600_000).toISOString();

export const sessions = kind<Session>('session', 'user_id');

export function openSession(records: Records, user_id: string, {waits_for_code = false} = {}) {
  const token = newToken();
  records.removeAll(sessions, {created_at: {from: '', before: oldestValid()}});
  records.put(sessions, {_id: hashToken(token), user_id, waits_for_code, created_at: new Date().toISOString()});
  return token;
}

/** Returns undefined if the session was ended or is too old. */
export function sessionWithId(records: Records, id?: string) {
  const session = records.get(sessions, id);
  return session && session.created_at >= oldestValid() ? session : undefined;
}

export function sessionWith(records: Records, token: string, userId: string) {
  const session = sessionWithId(records, hashToken(token));
  return session?.user_id === userId ? session : undefined;
}
