/*
 * Keeps entries in a `Map` that each call creates anew, so two storages never share data.
 */
import type {KeyValueStorage} from './types';

export function inMemory(): KeyValueStorage {
  const entries = new Map<string, string>();
  return {
    getItem: key => entries.get(key) ?? null,
    setItem: (key, value) => void entries.set(key, value),
    removeItem: key => void entries.delete(key),
    getAllKeys: () => [...entries.keys()],
    clear: () => entries.clear(),
  };
}
