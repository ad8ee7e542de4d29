/*
 * Checks the loop during a request and the moves to both ends.
 */
import {expect, test} from 'vitest';
import {OFF, ON, togglePosition, WORKING} from './togglePosition';

test('a switch repeats its loading animation during a request, and then moves to "on" or "off"', () => {
  // 50 samples, 77 ms apart, cover about six rounds of 600 ms.
  const places = Array.from({length: 50}, (_, step) => togglePosition(ON, undefined, 200 + step * 77));
  expect(Math.min(...places)).toBe(WORKING.from);
  expect(Math.max(...places)).toBeLessThan(WORKING.to);

  // 700 + 1550 * 399 / 400 is about 2246.1.
  expect([togglePosition(700, ON, 399), togglePosition(700, ON, 900)]).toEqual([expect.closeTo(2246.1, 0), ON]);
  expect([togglePosition(700, OFF, 100), togglePosition(700, OFF, 201)]).toEqual([350, OFF]);
});
