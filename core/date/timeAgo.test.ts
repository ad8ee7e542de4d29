/*
 * Passes the age as the current time and 0 as the date, so the results don't depend on the real
 * clock.
 */
import {expect, test} from 'vitest';
import {timeAgo} from './timeAgo';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

test.each([
  [-5 * MINUTE, 'Just Now'],
  [MINUTE / 2, 'Just Now'],
  [MINUTE, '1 min ago'],
  [18 * MINUTE, '18 mins ago'],
  [119 * MINUTE, '1h ago'],
  [2 * DAY, '2d ago'],
  [35 * DAY, 'a month ago'],
  [800 * DAY, '2Y ago'],
])('a date %i ms ago is shown as "%s"', (age, text) => expect(timeAgo(0, age)).toBe(text));
