import {cleanHtml} from '../../http/cleanHtml';
import {escapeHtml} from '../../http/escapeHtml';

const FIELD = /<span data-field-key="([^"]*)">(.*?)<\/span>/gs;

/** Replaces the field at this place of a contract's text: its key, which tells who fills it in, and its value. */
export function withField(html: string, place: number, key: string, value: string) {
  let index = -1;
  return cleanHtml(html).replace(FIELD, field => {
    index += 1;
    return index === place ? `<span data-field-key="${escapeHtml(key)}">${escapeHtml(value)}</span>` : field;
  });
}

/** Nothing stands in a field that the member has to fill in. */
export const hasOpenField = (html: string) =>
  [...cleanHtml(html).matchAll(FIELD)].some(
    ([, key, value]) =>
      /field_qn_data_type:\s*vendor_field/.test(key) && /field_required:\s*true/.test(key) && !value.trim(),
  );
