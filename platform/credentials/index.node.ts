/*
 * Keeps credentials in memory for as long as the process runs; an absent key gives null.
 */
import type {CredentialStorage} from './types';

const entries = new Map<string, string>();

export const credentials: CredentialStorage = {
  get: async key => entries.get(key) ?? null,
  set: async (key, value) => void entries.set(key, value),
  remove: async key => void entries.delete(key),
};
