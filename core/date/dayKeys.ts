import {formatWithPattern} from './formatWithPattern';
import {parseDate} from './parseDate';

const DAY = 86_400_000;

/** Converts a day such as "2027-05-12" to a number of days. It uses UTC, where every day has 24 hours. */
const countOf = (day: string) => {
  const [year, month, date] = day.split('-').map(Number);
  return Date.UTC(year, month - 1, date) / DAY;
};
const dayAt = (count: number) => new Date(count * DAY).toISOString().slice(0, 10);

/** Returns the local day of a date as text, such as "2027-05-12", or undefined if there is no valid date. */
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

/** All days from `first` to `last`, both included. */
export const daysFrom = (first: string, last: string) =>
  Array.from({length: Math.max(0, daysApart(first, last) + 1) || 0}, (_, index) => addDays(first, index));

/** The first day of the month of `day`, or of the month that is `months` later. */
export function monthStart(day: string, months = 0) {
  const [year, month] = day.split('-').map(Number);
  return new Date(Date.UTC(year, month - 1 + months, 1)).toISOString().slice(0, 10);
}
