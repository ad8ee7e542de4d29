/*
 * Fixes the clock to check that `past` caps a coming time at this moment and leaves yesterday's
 * alone.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {instant, past} from './days';

afterEach(() => {
  vi.useRealTimers();
});

test('what has happened today is never yet to come, however early it is', () => {
  vi.useFakeTimers({now: new Date('2030-03-05T00:05:00.000Z')});
  expect(past(0, '08:12')).toBe('2030-03-05T00:05:00.000Z');
  expect(past(-1, '08:12')).toBe(instant(-1, '08:12'));
});
