import {unescape as unescapeHtml} from 'es-toolkit';
import {cleanHtml} from '../../http/cleanHtml';
import {escapeHtml} from '../../http/escapeHtml';
import {isBookedVersion, type Version} from '../../records/classicFiles';
import {NOTHING_TO_SIGN} from '../editing/signing';
import {isBlank} from '../isBlank';

const FIELD = /<span data-field-key="([^"]*)">(.*?)<\/span>/gs;

/** Replaces the key and the value of one field of a contract. `place` is the index of the field in the text. */
export function withField(html: string, place: number, key: string, value: string) {
  let index = -1;
  return cleanHtml(html).replace(FIELD, field => {
    index += 1;
    return index === place ? `<span data-field-key="${escapeHtml(key)}">${escapeHtml(value)}</span>` : field;
  });
}

/** The text that people read, without the keys of its fields. */
export const wordsIn = (html: string) => cleanHtml(html).replace(/<[^>]*>/g, '');

export const openFieldsIn = (html: string) =>
  [...cleanHtml(html).matchAll(FIELD)].flatMap(([, key, value]) => {
    const isOpen =
      /field_qn_data_type:\s*vendor_field/.test(key) && /field_required:\s*true/.test(key) && !value.trim();
    return isOpen ? unescapeHtml(/field_placeholder:([^,}]+)/.exec(key)?.[1].trim() ?? 'an empty field') : [];
  });

/** A sent version that someone has signed or paid can always be signed. */
export function signingFault(version: Version) {
  const {sent_on, content} = version;
  const {html} = content;
  if (isBlank(html)) return NOTHING_TO_SIGN;
  const missing = sent_on && isBookedVersion(version) ? [] : openFieldsIn(html);
  if (!missing.length) return null;
  const place = sent_on ? ' To do that, edit the file as a new version.' : '';
  return `Before anyone can sign, fill in: ${missing.join(', ')}.${place}`;
}
