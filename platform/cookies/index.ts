import CookieManager from '@preeternal/react-native-cookie-manager';
import type {Cookies} from './types';

/** Shared by the app's own requests and its web views. */
export const cookies: Cookies = {
  set: async (address, name, value) => void (await CookieManager.set(address, {name, value, path: '/'})),
  async clearFor(address) {
    for (const name of Object.keys(await CookieManager.get(address))) await CookieManager.clearByName(address, name);
  },
};
