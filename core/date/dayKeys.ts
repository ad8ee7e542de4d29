import {formatWithPattern} from './formatWithPattern';
import {parseDate} from './parseDate';

const DAY = 86_400_000;

/** A day as a text, "2027-05-12". It is counted in UTC, where every day is as long as the next. */
const countOf = (day: string) => {
  const [year, month, date] = day.split('-').map(Number);
  return Date.UTC(year, month - 1, date) / DAY;
};
const dayAt = (count: number) => new Date(count * DAY).toISOString().slice(0, 10);

/** The local day of a date, or of a text that names one; nothing when there is none. */
export function dayKey(value: Date | string | null | undefined) {
  const date = value ? parseDate(value) : undefined;
  return date && formatWithPattern(date, 'YYYY-MM-DD');
}

/** Midnight at the start of a day. */
export function dateOfDay(day: string) {
  const [year, month, date] = day.split('-').map(Number);
  return new Date(year, month - 1, date);
}

export const addDays = (day: string, count: number) => dayAt(countOf(day) + count);
export const daysApart = (first: string, last: string) => countOf(last) - countOf(first);

/** Both ends are in it. */
export const daysFrom = (first: string, last: string) =>
  Array.from({length: Math.max(0, daysApart(first, last) + 1) || 0}, (_, index) => addDays(first, index));

/** The first day of the month that lies some months after a day's own. */
export function monthStart(day: string, months = 0) {
  const [year, month] = day.split('-').map(Number);
  return new Date(Date.UTC(year, month - 1 + months, 1)).toISOString().slice(0, 10);
}
