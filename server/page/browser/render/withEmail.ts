import type {View} from '../../protocol';
import {element} from './element';

/** Adds a link to the business's email address to a text that asks clients to write, unless the text contains it. */
export function withEmail(text: string, {file}: View) {
  const {email} = file.company as {email?: string | null};
  if (!email || text.toLowerCase().includes(email.toLowerCase())) return [text];
  const address = encodeURIComponent(email).replace('%40', '@'); // encoded, so that it can't add more recipients
  return [text, ' ', element('a', {href: `mailto:${address}`}, email)];
}
