/*
 * Checks the positions computed from row heights, of which only the first two are measured, and
 * the search from a position back to its row.
 */
import {beforeEach, expect, test} from 'vitest';
import {RowHeights} from './RowHeights';

let heights: RowHeights;
beforeEach(() => {
  heights = new RowHeights(['a', 'b', 'c', 'd']);
  heights.measure(0, 100);
  heights.measure(1, 40);
});

function addRowAbove() {
  heights = heights.over(['new', 'a', 'b', 'c', 'd']);
  heights.measure(0, 20);
}

test('each row is placed below the one before it, and keeps its measured height when rows are added above', () => {
  // The average of 100 and 40 stands for c and d, so they start at 140 and 210.
  expect([0, 1, 2, 3, 4].map(place => heights.topOf(place))).toEqual([0, 100, 140, 210, 280]); // 70 on average

  addRowAbove();
  // Heights are kept by key: 20 + 100 + 40.
  expect(heights.topOf(3)).toBe(160);
});

test.each([
  {place: -50, row: 0},
  {place: 0, row: 0},
  {place: 19.9, row: 0},
  {place: 20, row: 1},
  {place: 159, row: 2},
  {place: 9999, row: 4},
])('row $row is at position $place', ({place, row}) => {
  addRowAbove();
  // Rows start at 0, 20, 120 and 160, so 159 still belongs to row 2.
  expect(heights.at(place)).toBe(row);
});

test('an empty list returns the position 0 and the row 0', () => {
  const none = new RowHeights([]);
  expect([none.at(0), none.topOf(0)]).toEqual([0, 0]);
});
