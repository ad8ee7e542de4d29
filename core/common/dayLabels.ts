import {daysBetween} from '../date/daysBetween';
import {formatWithPattern} from '../date/formatWithPattern';
import {type DateLike, parseDate} from '../date/parseDate';

const weeks: Record<string, number> = {one_week: 1, two_weeks: 2, three_weeks: 3, four_weeks: 4};

const print = (date: Date | undefined, pattern: string) => (date ? formatWithPattern(date, pattern) : '');

/** The day on which a period such as "two_weeks" ends. */
export function getExpirationString(period: string, startDate: DateLike) {
  const end = parseDate(startDate);
  end?.setDate(end.getDate() + 7 * (weeks[period] ?? 0));
  return print(end, 'MMMM D, YYYY');
}

/** The heading for the entries of a day: "TODAY", "YESTERDAY" or the date. `value` must be midnight of that day. */
export function getDaysFrom(value: DateLike) {
  const day = parseDate(value);
  const age = day && Math.floor(daysBetween(day, new Date()));
  if (age === 0) return 'TODAY';
  return age === 1 ? 'YESTERDAY' : print(day, 'MMM D, YYYY').toUpperCase();
}

export const getDatePlusTime = (day: DateLike) => print(parseDate(day), 'MMM DD').toUpperCase();
