import {type DateLike, parseDate} from './parseDate';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;
const YEAR = 365 * DAY;

const UNITS: [seconds: number, one: string, many: string][] = [
  [YEAR, '1Y', 'Y'],
  [MONTH, 'a month', 'mo'],
  [DAY, '1d', 'd'],
  [HOUR, '1h', 'h'],
  [MINUTE, '1 min', ' mins'],
];

/** "2 mins ago". If the device's clock is slow, a date can be in the future, and counts as "Just Now". */
export function timeAgo(value: DateLike, now = Date.now()) {
  const date = parseDate(value);
  if (!date) return '';
  const age = (now - date.getTime()) / 1000;
  const unit = UNITS.find(([seconds]) => age >= seconds);
  if (!unit) return 'Just Now';
  const [seconds, one, many] = unit;
  const count = Math.floor(age / seconds);
  return `${count === 1 ? one : count + many} ago`;
}
