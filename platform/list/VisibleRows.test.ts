/*
 * Checks which rows stay rendered when the list of keys changes, starting from c, d and e out of
 * six rows.
 */
import {expect, test} from 'vitest';
import {RowHeights} from './RowHeights';
import {carriedOver} from './VisibleRows';

test.each([
  {change: 'rows are added above', keys: 'x y a b c d e f', drawn: 'c d e'},
  {change: 'the first rendered row is removed', keys: 'a b d e f', drawn: 'd e f'},
  {change: 'all rendered rows are removed', keys: 'a b f', drawn: 'a b f'},
  {change: 'the last rows are removed', keys: 'a b c d', drawn: 'c d'},
  {change: 'another page is loaded', keys: 'a b c d e f g h', drawn: 'c d e'},
])('the visible rows stay rendered when $change', ({keys, drawn}) => {
  // `to` is exclusive. The first of these rows that survives becomes the new start, and the count
  // of three is kept unless the list ends sooner.
  const before = {heights: new RowHeights([...'abcdef']), from: 2, to: 5};
  const {heights, from, to} = carriedOver(before, keys.split(' '));
  expect(heights.keys.slice(from, to).join(' ')).toBe(drawn);
});
