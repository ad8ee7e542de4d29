import {openExternalUrl} from '@/core/openExternalUrl';
import {notices} from '@/navigation/notices';
import {SHOWS_ANY_PAGE} from '@/platform/webView/abilities';
import {WebViewScreens} from './WebViewScreens';

const ORDINARY = /^(https?:\/\/[^\s/]|mailto:|tel:)/i;

/**
 * Opens a link that someone else has written: a web page, an email address or a phone number. Phones show web pages
 * inside the app. Browsers don't, because a page of the app's own origin could act in the member's name. Files always
 * open outside the app.
 */
export async function openLink(address: string, kind: 'page' | 'file' = 'page') {
  const url = address.trim();
  const isForApp = kind === 'page' && SHOWS_ANY_PAGE && /^https?:/i.test(url);
  const open = isForApp ? () => WebViewScreens.startWebModal({requestURL: url}) : () => openExternalUrl(url);
  const isOpen = ORDINARY.test(url) && (await open());
  if (!isOpen) notices.error('This link can’t be opened');
}
