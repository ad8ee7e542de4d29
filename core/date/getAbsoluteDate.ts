import {formatDateWithLeadingZero} from './formatDateWithLeadingZero';
import {readText} from './parseDate';

/** Returns local midnight of the day in the text, or the exact time if `format` has a time. */
export function getAbsoluteDate(text: string, format = ''): Date | undefined {
  const read = readText(formatDateWithLeadingZero(text));
  if (!read || format.includes('hh:mm')) return read?.date;
  const {date, hasZone} = read;
  return hasZone
    ? new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
    : new Date(date.getFullYear(), date.getMonth(), date.getDate());
}
