/*
 * Prints a date by replacing each token of a pattern with the result of its function in `printed`.
 * Text in square brackets is copied without the brackets, and characters that match no token stay
 * as they are.
 */
import {ordinalSuffix} from '../ordinalSuffix';
import {DAY_NAMES, MONTH_NAMES, SHORT_DAY_NAMES, SHORT_MONTH_NAMES} from './names';

/**
 * The first alternative that matches wins, so longer tokens precede their beginnings: with "D"
 * before "Do", the 5th would print as "5o". Brackets come first, or the "a" in "[at]" would become
 * "am".
 */
const TOKENS = /\[([^\]]*)\]|YYYY|yyyy|YY|MMMM|MMM|MM|M|DD|Do|D|dddd|ddd|HH|H|hh|h|mm|ss|SSS|Z|A|a/g;

const padded = (value: number, length = 2) => String(value).padStart(length, '0');

/**
 * JavaScript counts the offset as positive west of UTC, so the sign is reversed: 210 becomes
 * "-03:30". Splitting the absolute value keeps `Math.floor` from rounding negative hours away from
 * zero.
 */
function offset(date: Date) {
  const minutes = -date.getTimezoneOffset();
  const size = Math.abs(minutes);
  return `${minutes < 0 ? '-' : '+'}${padded(Math.floor(size / 60))}:${padded(size % 60)}`;
}

/**
 * Every token in `TOKENS` needs an entry here, or printing it throws.
 */
const printed: Record<string, (date: Date) => string | number> = {
  YYYY: date => padded(date.getFullYear(), 4),
  yyyy: date => padded(date.getFullYear(), 4),
  YY: date => padded(date.getFullYear() % 100),
  MMMM: date => MONTH_NAMES[date.getMonth()],
  MMM: date => SHORT_MONTH_NAMES[date.getMonth()],
  MM: date => padded(date.getMonth() + 1),
  M: date => date.getMonth() + 1,
  DD: date => padded(date.getDate()),
  Do: date => date.getDate() + ordinalSuffix(date.getDate()),
  D: date => date.getDate(),
  dddd: date => DAY_NAMES[date.getDay()],
  ddd: date => SHORT_DAY_NAMES[date.getDay()],
  HH: date => padded(date.getHours()),
  H: date => date.getHours(),
  hh: date => padded(date.getHours() % 12 || 12),
  h: date => date.getHours() % 12 || 12,
  mm: date => padded(date.getMinutes()),
  ss: date => padded(date.getSeconds()),
  SSS: date => padded(date.getMilliseconds(), 3),
  Z: offset,
  A: date => (date.getHours() < 12 ? 'AM' : 'PM'),
  a: date => (date.getHours() < 12 ? 'am' : 'pm'),
};

/** In English and the device's time zone. Supports the patterns of `moment`, so that most code doesn't need it. */
export const formatWithPattern = (date: Date, pattern: string) =>
  pattern.replace(TOKENS, (token, literal?: string) => literal ?? String(printed[token](date)));
