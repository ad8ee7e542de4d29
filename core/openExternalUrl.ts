import {links} from '@/platform/links';

const ALLOWED = /^(https?|mailto|tel|sms|facetime|geo|market|fb|calshow|content):/i;

/** Opens an address outside the app and tells whether that worked. A script is no address: in a browser it would run. */
export async function openExternalUrl(url: string) {
  if (!ALLOWED.test(url.trim())) return false;
  try {
    await links.openURL(url);
    return true;
  } catch {
    return false;
  }
}
