import type {Cookies} from './types';

/** For tests. */
export const cookieJar = new Map<string, string>();

export const cookies: Cookies = {
  set: async (_address, name, value) => void cookieJar.set(name, value),
  remove: async (_address, name) => void cookieJar.delete(name),
  clear: async () => cookieJar.clear(),
};
