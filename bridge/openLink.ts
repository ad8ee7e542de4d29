import {openOutside} from '@/core/openOutside';
import {notices} from '@/navigation/notices';
import {SHOWS_ANY_PAGE} from '@/platform/webView/abilities';
import {WebViewScreens} from './WebViewScreens';

const ORDINARY = /^(https?:\/\/[^\s/]|mailto:|tel:)/i;

/**
 * Opens a link that somebody else wrote: a page, a letter or a call. Pages show in the app, but not in a browser,
 * where one of the app's own origin could act in the member's name.
 */
export async function openLink(address: string) {
  const url = address.trim();
  if (SHOWS_ANY_PAGE && /^https?:/i.test(url)) return WebViewScreens.startWebModal({requestURL: url});
  const isOpen = ORDINARY.test(url) && (await openOutside(url));
  if (!isOpen) notices.error('This link can’t be opened');
}
