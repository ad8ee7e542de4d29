import {openOutside} from '@/core/openOutside';
import {notices} from '@/navigation/notices';

const ORDINARY = /^(https?:\/\/[^\s/]|mailto:|tel:)/i;

/**
 * Opens a link that somebody else wrote: a page, a letter or a call. It leaves the app, where a page or
 * a script could act in the member's name.
 */
export async function openLink(address: string) {
  const url = address.trim();
  const isOpen = ORDINARY.test(url) && (await openOutside(url));
  if (!isOpen) notices.error('This link can’t be opened');
}
