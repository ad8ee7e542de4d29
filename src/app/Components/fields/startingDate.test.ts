/*
 * Checks which date a picker starts from for day keys, readable texts, objects with `toDate` and
 * values that hold no date, while the clock and the time zone are fixed.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {startingDate} from './startingDate';

const now = new Date(2024, 5, 1, 9, 30);

beforeEach(() => {
  vi.useFakeTimers({now});
  vi.stubEnv('TZ', 'America/Los_Angeles');
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

// `date` is a function because this table is built before `beforeEach` sets the time zone.
test.each([
  {value: '2024-03-05', date: () => new Date(2024, 2, 5)}, // not the evening before, in the Americas
  {value: 'Tue, Mar 5, 2024', date: () => new Date(2024, 2, 5)},
  {value: {toDate: () => new Date(2024, 2, 5, 8)}, date: () => new Date(2024, 2, 5, 8)},
  {value: 'TBD', date: () => now},
  {value: null, date: () => now},
])('a date picker opens with the right date for $value', ({value, date}) => {
  expect(startingDate(value)).toEqual(date());
});
