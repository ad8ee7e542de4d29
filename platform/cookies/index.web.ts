import type {Cookies} from './types';

export const cookies: Cookies = {
  async set(_address, name, value) {
    // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing on plain-HTTP pages
    document.cookie = `${name}=${encodeURIComponent(value)}; path=/; samesite=lax`;
  },

  /** Scripts can't delete a session's cookies, so the server has to. */
  async clearFor(address) {
    const response = await fetch(`${address}/api/auth/signout`, {method: 'POST', credentials: 'include'});
    if (!response.ok) throw new Error(`The cookies were not taken back: ${response.status}`);
  },
};
