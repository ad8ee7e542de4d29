/*
 * Checks the joining, the length limit and the count of omitted names, by length alone.
 */
import {expect, test} from 'vitest';
import {participantLine} from './participantLine';

const named = (...lengths: number[]) => lengths.map(length => 'x'.repeat(length));

// In the third case 62 + 8 is exactly 70, so the last name still fits, and its separator makes 72.
test.each([
  {names: [], length: 0, left: 0},
  {names: named(30, 30, 15), length: 62, left: 1},
  {names: named(30, 30, 8), length: 72, left: 0},
  {names: named(71, 5), length: 0, left: 2},
])('the line for $names has $length characters and leaves out $left names', ({names, length, left}) => {
  const shown = participantLine(names);
  expect([shown.line.length, shown.left]).toEqual([length, left]);
});
