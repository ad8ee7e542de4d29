/*
 * Gives the installation one id, generated on first use and kept in the credentials.
 */
import {credentials} from '../credentials';
import {uniqueId} from '../uniqueId';

const KEY = 'installId';

let known: Promise<string> | undefined;

async function read() {
  const kept = await credentials.get(KEY);
  if (kept) return kept;
  const fresh = uniqueId();
  await credentials.set(KEY, fresh);
  return fresh;
}

/** It stays the same after a logout. */
export function installId() {
  // Keeping the promise makes simultaneous first calls share one id. If the credentials fail, a
  // generated id serves until the restart.
  known ??= read().catch(uniqueId);
  return known;
}
