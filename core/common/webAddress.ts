import {escapeRegExp} from './text';

const ADDRESS = /^(?:https?:\/\/)?[\w.-]+?\.[\w.-][\w\-._~:/?#[\]@!$&'()*+,;=%]+$/i;
const MAX_ADDRESS_LENGTH = 2048;

const hasScheme = (text: string) => /^https?:\/\//i.test(text);

export const isValidUrl = (text: string) => text.length <= MAX_ADDRESS_LENGTH && ADDRESS.test(text);

export const toFullUrl = (text: string) => (isValidUrl(text) && !hasScheme(text) ? `https://${text}` : text);

export const toUrlForBrowser = (text: string) => (hasScheme(text) ? text : `http://${text}`);

/** The URL of a member's profile on a social network. `input` is the user name or any form of that URL. */
export function generateUrl(input: string, domain: string) {
  const name = escapeRegExp(domain.split('.')[0]);
  const site = `(?:[\\w-]+\\.)*${name}(?:\\.[a-z]{2,7}){1,2}(?=/)|(?:www\\.)?(?:${escapeRegExp(domain)}$)?`;
  const rest = input.replace(new RegExp(`^@?/?(?:https?://)?(?:${site})`, 'i'), '');
  return `https://www.${domain}${rest.startsWith('/') ? '' : '/'}${rest}`;
}
