import CookieManager from '@preeternal/react-native-cookie-manager';
import type {Cookies} from './types';

/** Shared by the app's own requests and its web views. */
export const cookies: Cookies = {
  set: async (address, name, value) => void (await CookieManager.set(address, {name, value, path: '/'})),
  remove: async (address, name) => void (await CookieManager.clearByName(address, name)),
  clear: async () => void (await CookieManager.clearAll()),
};
