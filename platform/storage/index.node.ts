import type {KeyValueStorage} from './types';

const entries = new Map<string, string>();

export const storage: KeyValueStorage = {
  getItem: key => entries.get(key) ?? null,
  setItem: (key, value) => void entries.set(key, value),
  removeItem: key => void entries.delete(key),
  getAllKeys: () => [...entries.keys()],
  clear: () => entries.clear(),
};
