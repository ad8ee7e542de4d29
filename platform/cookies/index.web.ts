import type {Cookies} from './types';

const write = (name: string, value: string, extra = '') => {
  // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing on plain-HTTP pages
  document.cookie = `${name}=${encodeURIComponent(value)}; path=/; samesite=lax${extra}`;
};

const EXPIRED = '; max-age=0';

/** The page's own, whatever the address. Those that are closed to scripts end with the session at the server. */
export const cookies: Cookies = {
  set: async (_address, name, value) => write(name, value),
  // A name with this prefix is only accepted, and only removed, as secure.
  remove: async (_address, name) => write(name, '', name.startsWith('__Host-') ? `${EXPIRED}; secure` : EXPIRED),
  async clear() {
    for (const cookie of document.cookie.split('; ')) write(cookie.split('=')[0], '', EXPIRED);
  },
};
