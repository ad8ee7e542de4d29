/*
 * Checks that due dates are named by calendar day and not by the hours that remain.
 */
import {expect, test} from 'vitest';
import {dueDayText} from './dueDayText';

test.each([
  ['2024-03-09', 'Yesterday'],
  ['2024-03-10', 'Today'],
  ['2024-03-11', 'Tomorrow'],
  ['2024-03-08', 'Mar 8, 2024'],
  ['2024-03-11T00:00:00Z', 'Tomorrow'],
  [null, 'No date'],
])('late on 10 March, a task for %s is shown as "%s"', (dueDate, text) => {
  // Month 2 is March. At 23:59, tomorrow is one minute away.
  expect(dueDayText(dueDate, new Date(2024, 2, 10, 23, 59))).toBe(text);
});
