import {Globals} from '../Globals';

/** Converts the body of an email to the format that the production server expects: UTF-16 (little-endian) in Base64. */
export function toBinaryBase64(text: string) {
  if (!Globals.IS_PROD_ENV) return text;
  const bytes: string[] = [];
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index);
    bytes.push(String.fromCharCode(unit & 0xff, unit >> 8));
  }
  return btoa(bytes.join(''));
}
