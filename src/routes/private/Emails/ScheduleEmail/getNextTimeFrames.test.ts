/*
 * Checks which sending times are offered around the cutoffs, weekends, month and year changes, and
 * that a passed time is moved forward. The table turns each offered frame into a short string, so
 * that a row can be compared with plain text. All dates are built and read in local time, so the
 * expected hours don't depend on the time zone of the machine.
 */
import {expect, test, vi} from 'vitest';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {getNextTimeFrames} from './getNextTimeFrames';
import {timeToCome} from './timeToCome';

const TODAY = ['Today morning 08', 'Today noon 12', 'Today evening 18'];
/**
 * Builds a full day's rows, such as "Tomorrow noon Mar 6 12". Cases that expect fewer rows cut
 * them with `slice`.
 */
const dayAfter = (name: string, day: string) =>
  ['08', '12', '18'].map((hour, index) => `${name} ${['morning', 'noon', 'evening'][index]} ${day} ${hour}`);

const offered = (reference: Date) =>
  getNextTimeFrames(reference).map(({possibility, time}) => {
    // None of the three can be negative, so a sum of 0 proves that the time is exactly on the
    // hour.
    expect(time.getMinutes() + time.getSeconds() + time.getMilliseconds()).toBe(0);
    // Times on the reference day show only the hour, as in "Today noon 12". Others include the
    // date, so a wrong day fails the comparison.
    const isToday = time.toDateString() === reference.toDateString();
    return `${possibility} ${formatWithPattern(time, isToday ? 'HH' : 'MMM D HH')}`;
  });

// 5 March 2024 was a Tuesday.
test.each([
  {at: [5, 0, 0, 30], rows: dayAfter('Tomorrow', 'Mar 6')},
  {at: [5, 0, 1], rows: [...TODAY, ...dayAfter('Tomorrow', 'Mar 6').slice(0, 1)]},
  {at: [5, 8, 30, 59], rows: [...TODAY, ...dayAfter('Tomorrow', 'Mar 6').slice(0, 1)]},
  {at: [5, 8, 31], rows: [...TODAY.slice(1), ...dayAfter('Tomorrow', 'Mar 6').slice(0, 2)]},
  {at: [5, 11, 30, 59], rows: [...TODAY.slice(1), ...dayAfter('Tomorrow', 'Mar 6').slice(0, 2)]},
  {at: [5, 17, 30, 59], rows: [...TODAY.slice(2), ...dayAfter('Tomorrow', 'Mar 6')]},
  {at: [5, 17, 31], rows: dayAfter('Tomorrow', 'Mar 6')},
  {at: [7, 20], rows: dayAfter('Tomorrow', 'Mar 8')},
  {at: [8, 12], rows: [...TODAY.slice(2), ...dayAfter('Monday', 'Mar 11')]},
  {at: [8, 17, 31], rows: dayAfter('Monday', 'Mar 11')},
  {at: [9, 3], rows: dayAfter('Monday', 'Mar 11')}, // daylight saving time begins in between
  {at: [10, 23, 59], rows: dayAfter('Tomorrow', 'Mar 11')},
])(
  'schedules offered in March 2024, at [day, hour, minute, second] $at',
  ({at: [day, hour, minute = 0, second = 0], rows}) => {
    // Months count from 0, so 2 is March.
    expect(offered(new Date(2024, 2, day, hour, minute, second))).toEqual(rows);
  },
);

test('on the last Friday of a year, the next times are in the new year', () => {
  // At 9:00 the morning slot has gone, which leaves two for today and two for Monday. Day 29 + 3
  // of December rolls over to January 1.
  expect(offered(new Date(2023, 11, 29, 9))).toEqual([...TODAY.slice(1), ...dayAfter('Monday', 'Jan 1').slice(0, 2)]);
});

test('a scheduled email never gets a time that has passed', () => {
  const at = (hour: number, minute: number, second = 0) => new Date(2024, 2, 5, hour, minute, second);
  // The clock stands still at 8:15, itself a five-minute step. The result is still 8:20, since the
  // next step must lie after the present.
  vi.useFakeTimers({now: at(8, 15)});
  expect([timeToCome(), timeToCome(at(8, 0)), timeToCome(at(8, 25))]).toEqual([at(8, 20), at(8, 20), at(8, 25)]);
  vi.useRealTimers();
});
