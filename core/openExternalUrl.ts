import {links} from '@/platform/links';

const ALLOWED = /^(https?|mailto|tel|sms|facetime|geo|market|fb|calshow|content):/i;

/** Only these schemes are allowed, because a browser would run the script in a "javascript:" URL. */
export async function openExternalUrl(url: string) {
  if (!ALLOWED.test(url.trim())) return false;
  try {
    await links.openURL(url);
    return true;
  } catch {
    return false;
  }
}
