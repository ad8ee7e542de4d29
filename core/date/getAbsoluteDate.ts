import {formatDateWithLeadingZero} from './formatDateWithLeadingZero';
import {readText} from './parseDate';

/**
 * Reads the day in a text, whatever time zone the device is in, and returns local midnight of that day. If `format` has
 * a time, returns the exact time.
 */
export function getAbsoluteDate(text: string, format = ''): Date | undefined {
  const read = readText(formatDateWithLeadingZero(text));
  if (!read || format.includes('hh:mm')) return read?.date;
  const {date, hasZone} = read;
  return hasZone
    ? new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
    : new Date(date.getFullYear(), date.getMonth(), date.getDate());
}
