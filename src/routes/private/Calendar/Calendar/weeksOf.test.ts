/*
 * Checks which month `monthToLoad` asks for next, especially for weeks that reach into the
 * previous or the next month.
 */
import {expect, test} from 'vitest';
import {monthToLoad} from './weeksOf';

test.each([
  {day: '2026-12-15', loaded: [], next: '2026-12-01'},
  {day: '2026-12-15', loaded: ['2026-12-01'], next: undefined},
  {day: '2026-12-31', loaded: [], next: '2026-12-01'},
  {day: '2026-12-31', loaded: ['2026-12-01'], next: '2027-01-01'},
  {day: '2026-12-31', loaded: ['2026-12-01', '2027-01-01'], next: undefined},
  {day: '2027-01-02', loaded: ['2027-01-01'], next: '2026-12-01'},
  {day: '2026-12-31', month: '2027-03-01', loaded: ['2026-12-01'], next: '2027-03-01'},
  {day: '2026-02-28', loaded: ['2026-02-01'], next: undefined}, // a Saturday, so its week ends in this month
])(
  'when the months $loaded are loaded, the week of $day still needs $next',
  ({day, month = `${day.slice(0, 7)}-01`, loaded, next}) => {
    // A row without `month` shows the month of its day. Where `next` is undefined, nothing is
    // missing, so the visible month is expected.
    expect(monthToLoad(month, day, first => loaded.includes(first as never))).toBe(next ?? month);
  },
);
