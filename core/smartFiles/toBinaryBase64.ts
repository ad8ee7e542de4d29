import {Globals} from '../Globals';

/** An e-mail's body as the production server takes it: UTF-16, the low byte first, in Base64. */
export function toBinaryBase64(text: string) {
  if (!Globals.IS_PROD_ENV) return text;
  const bytes: string[] = [];
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index);
    bytes.push(String.fromCharCode(unit & 0xff, unit >> 8));
  }
  return btoa(bytes.join(''));
}
