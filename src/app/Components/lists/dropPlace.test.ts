/*
 * Checks where `dropPlace` drops a row that is dragged up, down or past either end of the list.
 */
import {expect, test} from 'vitest';
import {dropPlace} from './dropPlace';

/**
 * Half of the tall row is 50, so a shift of 49 doesn't pass it and 51 does. A shift of 121 leaves
 * 21 after it, just over half of the next row.
 */
const heights = [40, 100, 40, 40];

test.each([
  {from: 0, shift: 0, to: 0, why: 'it has not moved'},
  {from: 0, shift: 49, to: 0, why: 'the tall neighbour is passed by less than half'},
  {from: 0, shift: 51, to: 1, why: 'the tall neighbour is passed by half'},
  {from: 0, shift: 121, to: 2, why: 'the next one is passed by half as well'},
  {from: 2, shift: -51, to: 1, why: 'it goes up'},
  {from: 1, shift: 1000, to: 3, why: 'the list ends'},
  {from: 1, shift: -1000, to: 0, why: 'the list begins'},
])('row $from, dragged by $shift, is dropped at $to: $why', ({from, shift, to}) => {
  expect(dropPlace(heights, from, shift)).toBe(to);
});
