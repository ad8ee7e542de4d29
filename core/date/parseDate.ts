import {SHORT_MONTH_NAMES} from './names';

export type DateLike = Date | string | number | {valueOf(): number};

/** The positions of the year, month and day in the formats that the server, feeds and members write. */
const DAYS = [
  {form: /^(\d{4})-(\d{1,2})-(\d{1,2})(?!\d)/, places: [1, 2, 3]},
  {form: /^(\d{1,2})\/(\d{1,2})\/(\d{4})(?!\d)/, places: [3, 1, 2]},
  {form: /^(?:[a-z]{3,9},? )?([a-z]{3,9}) (\d{1,2}),? (\d{4})(?!\d)/i, places: [3, 1, 2]},
  {form: /^(?:[a-z]{3,9},? )?(\d{1,2}) ([a-z]{3,9}) (\d{4})(?!\d)/i, places: [3, 2, 1]},
];

const TIME =
  /^[T, ]+(\d{1,2}):(\d{2})(?::(\d{2})(?:\.(\d{1,3})\d*)?)?(?: ?([AP])M)?(?: ?(Z|GMT|UTC)?(?:([+-]\d{2}):?(\d{2}))?)(?: \(.*\))?$/i;

/**
 * Converts a text, a number or a date to a date. Returns undefined if there is no valid date. A text without a time
 * zone is read as local time, even if it contains only a day: JavaScript engines disagree about that, and about most
 * formats.
 */
export function parseDate(value?: DateLike | null): Date | undefined {
  if (value === undefined || value === null) return undefined;
  const date = typeof value === 'string' ? readText(value)?.date : new Date(value.valueOf());
  return date && !Number.isNaN(date.getTime()) ? date : undefined;
}

export function readText(text: string): {date: Date; hasZone: boolean} | undefined {
  for (const {form, places} of DAYS) {
    const found = form.exec(text.trim());
    if (!found) continue;
    const [year, month, day] = places.map(place => Number(found[place]) || monthOf(found[place]));
    // February 31 is invalid. `Date` would turn it into a day in March.
    if (new Date(Date.UTC(year, month - 1, day)).getUTCDate() !== day) return undefined;
    return atTime([year, month - 1, day], text.trim().slice(found[0].length));
  }
  return undefined;
}

const monthOf = (name: string) =>
  SHORT_MONTH_NAMES.findIndex(month => name.toLowerCase().startsWith(month.toLowerCase())) + 1;

function atTime(day: [number, number, number], rest: string) {
  if (!rest) return {date: new Date(...day), hasZone: false};
  const time = TIME.exec(rest);
  if (!time) return undefined;

  const [, hours, minutes, seconds = 0, fraction = '', half, zone, offsetHours, offsetMinutes] = time;
  const hour = half ? (Number(hours) % 12) + (half.toUpperCase() === 'P' ? 12 : 0) : Number(hours);
  const parts = [...day, hour, Number(minutes), Number(seconds), Number(fraction.padEnd(3, '0'))] as const;
  if (!zone && !offsetHours) return {date: new Date(...parts), hasZone: false};

  const offset = offsetHours ? Number(offsetHours) * 60 + Number(offsetHours[0] + offsetMinutes) : 0;
  return {date: new Date(Date.UTC(...parts) - offset * 60_000), hasZone: true};
}
