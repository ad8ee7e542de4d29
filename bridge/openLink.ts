import {openExternalUrl} from '@/core/openExternalUrl';
import {notices} from '@/navigation/notices';
import {SHOWS_ANY_PAGE} from '@/platform/webView/abilities';
import {WebViewScreens} from './WebViewScreens';

const ORDINARY = /^(https?:\/\/[^\s/]|mailto:|tel:)/i;

/**
 * Opens a link that somebody else wrote: a page, a letter or a call. Pages show in the app, but not in a browser,
 * where one of the app's own origin could act in the member's name. Files are nothing for a page of the app's.
 */
export async function openLink(address: string, kind: 'page' | 'file' = 'page') {
  const url = address.trim();
  const isForApp = kind === 'page' && SHOWS_ANY_PAGE && /^https?:/i.test(url);
  const open = isForApp ? () => WebViewScreens.startWebModal({requestURL: url}) : () => openExternalUrl(url);
  const isOpen = ORDINARY.test(url) && (await open());
  if (!isOpen) notices.error('This link can’t be opened');
}
