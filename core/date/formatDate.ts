/*
 * Prints a date in one of the formats that screens refer to by name. A text is first reduced to
 * its day, unless the format shows a time; other values keep their exact time. The name then
 * selects a pattern, with a default for unknown names.
 */
import {formatWithPattern} from './formatWithPattern';
import {getAbsoluteDate} from './getAbsoluteDate';
import {type DateLike, parseDate} from './parseDate';

/** Maps the names of formats that the screens use to the patterns of `formatWithPattern`. */
const patterns: Record<string, string> = {
  'DDD, MM D, YYYY': 'ddd, MMM D, YYYY',
  'DDD, MM D, YYYY, hh:mm': 'ddd, MMM D, YYYY, h:mmA',
  'MM D, YYYY hh:mm': 'MMM D, YYYY [at] h:mmA',
  'MMMM D, YYYY hh:mm': 'MMMM D, YYYY [at] h:mmA',
  'MMM D, YYYY hh:mm': 'MMM D, YYYY [at] h:mmA',
  'D, MM, YYYY, hh:mm': 'D, MMM, YYYY, h:mmA',
  'MM/dd/yy': 'M/D/YY',
  'MMM D, YYYY': 'MMM D, YYYY',
  'MM D': 'MMM D',
  'MMM Do': 'MMM Do',
  'MMM Dd': 'MMMM Do',
  'MM D, YYYY': 'MMM D, YYYY',
  'YYYY-MM-dd': 'YYYY-M-D',
  'hh:mm': 'h:mmA',
  'MMM D, hh:mm': 'MMM D, h:mmA',
  'DD MM, YYYY': 'Do [of] MMM, YYYY',
  'MMMM D "at" hh:mm': 'MMMM Do [at] h:mma',
  'MM D YYYY': 'D MMMM YYYY',
  'MMM DD, YYYY | hh:mm': 'MMM D, YYYY | h:mmA',
};

export function formatDate(value: DateLike | null | undefined, format = '', is24h = false): string | undefined {
  if (value === null || value === undefined) return undefined;
  // This needs the screen's name of the format, not the pattern: `getAbsoluteDate` looks for
  // "hh:mm", while the patterns contain "h:mm".
  const date = typeof value === 'string' ? getAbsoluteDate(value, format) : parseDate(value);
  const pattern = patterns[format] ?? 'MMMM D YYYY';
  // Ignoring the case covers both "A" and "a", so the suffix goes away together with the 12-hour
  // clock.
  return date && formatWithPattern(date, is24h ? pattern.replace(/h:mma/i, 'H:mm') : pattern);
}
