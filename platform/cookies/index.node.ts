/*
 * Keeps cookies in one map for all addresses, so `clearFor` empties it entirely.
 */
import type {Cookies} from './types';

export const cookieJar = new Map<string, string>();

export const cookies: Cookies = {
  set: async (_address, name, value) => void cookieJar.set(name, value),
  clearFor: async () => cookieJar.clear(),
};
