import type {Cookies} from './types';

export const cookies: Cookies = {
  async set(_address, name, value) {
    // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing on plain-HTTP pages
    document.cookie = `${name}=${encodeURIComponent(value)}; path=/; samesite=lax`;
  },

  /** A session's cookies are closed to scripts, so their server has to take them back. */
  async clearFor(address) {
    const response = await fetch(`${address}/api/auth/signout`, {method: 'POST', credentials: 'include'});
    if (!response.ok) throw new Error(`The cookies were not taken back: ${response.status}`);
  },
};
