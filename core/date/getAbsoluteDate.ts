import {formatDateWithLeadingZero} from './formatDateWithLeadingZero';
import {readText} from './parseDate';

/** The day that a text names, wherever the phone is: midnight there. With a format that prints the time, the moment itself. */
export function getAbsoluteDate(text: string, format = ''): Date | undefined {
  const read = readText(formatDateWithLeadingZero(text));
  if (!read || format.includes('hh:mm')) return read?.date;
  const {date, hasZone} = read;
  return hasZone
    ? new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
    : new Date(date.getFullYear(), date.getMonth(), date.getDate());
}
