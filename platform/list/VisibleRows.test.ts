import {expect, test} from 'vitest';
import {RowHeights} from './RowHeights';
import {carriedOver} from './VisibleRows';

test.each([
  {change: 'rows come above', keys: 'x y a b c d e f', drawn: 'c d e'},
  {change: 'the first drawn row goes', keys: 'a b d e f', drawn: 'd e f'},
  {change: 'all drawn rows go', keys: 'a b f', drawn: 'a b f'},
  {change: 'the end goes', keys: 'a b c d', drawn: 'c d'},
  {change: 'another page comes', keys: 'a b c d e f g h', drawn: 'c d e'},
])('what is in sight stays when $change', ({keys, drawn}) => {
  const before = {heights: new RowHeights([...'abcdef']), from: 2, to: 5};
  const {heights, from, to} = carriedOver(before, keys.split(' '));
  expect(heights.keys.slice(from, to).join(' ')).toBe(drawn);
});
