import {kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {hashToken, newToken} from '../storage/secrets';

/**
 * The session of a client who opens a file that is protected by a code. Its id is the hash of its token. While
 * `waits_for_code` is true, the client hasn't entered the emailed code yet and sees nothing.
 */
export type ClientPass = {_id: string; flow_id: string; user_id: string; waits_for_code: boolean; created_at: string};

const MAX_DAYS = 90;

export const clientPasses = kind<ClientPass>('client_pass', 'created_at');

/** Creates a session and returns its token, which isn't stored anywhere. */
export function openClientPass(records: Records, flow_id: string, user_id: string) {
  const token = newToken();
  const oldest = new Date(Date.now() - MAX_DAYS * 24 * 3600_000).toISOString();
  records.removeAll(clientPasses, {created_at: {from: '', before: oldest}});
  const created_at = new Date().toISOString();
  records.put(clientPasses, {_id: hashToken(token), flow_id, user_id, waits_for_code: true, created_at});
  return token;
}
