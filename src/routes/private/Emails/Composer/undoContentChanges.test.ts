/*
 * Checks both results of an undo: the returned text and what is left in the history.
 */
import {expect, test} from 'vitest';
import {undoContentChanges} from './undoContentChanges';

test.each([
  {history: [], current: '', previous: undefined, left: []},
  {history: ['A'], current: 'A', previous: 'A', left: ['A']},
  {history: ['A', 'B'], current: 'B', previous: 'A', left: ['A']},
  {history: ['A', 'B', 'C'], current: 'C', previous: 'B', left: ['A']},
  {history: ['A', 'B', 'B'], current: 'B', previous: 'A', left: ['A']},
])('undo with the history $history and the text $current returns $previous', ({history, current, previous, left}) => {
  // Undoing removes entries from the array it's given, so each case works on a copy. With A, B, B
  // and the text B, both Bs are removed and A stays.
  const changes: string[] = [...history];
  expect(undoContentChanges(changes, current)).toBe(previous);
  expect(changes).toEqual(left);
});
