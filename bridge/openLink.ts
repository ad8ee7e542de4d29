import {openOutside} from '@/core/openOutside';
import {notices} from '@/navigation/notices';
import {WebViewScreens} from './WebViewScreens';

const WEB_PAGE = /^https?:\/\/[^\s/]/i;
const LETTER_OR_CALL = /^(mailto|tel):/i;

/**
 * Opens a link that somebody else wrote: a page without the member's session, a letter or a call.
 * Any other address, such as a script, could act in the member's name.
 */
export async function openLink(address: string) {
  const url = address.trim();
  if (WEB_PAGE.test(url)) return WebViewScreens.startWebModal({requestURL: url, isAuthenticatedRequest: false});
  const isOpen = LETTER_OR_CALL.test(url) && (await openOutside(url));
  if (!isOpen) void notices.error('This link can’t be opened');
}
