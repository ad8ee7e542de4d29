/*
 * Checks how `renewedRows` merges a fresh list into the shown one, with each row written as a
 * single letter that serves as its id.
 */
import {expect, test} from 'vitest';
import {renewedRows} from './renewedRows';
import type {SearchRow} from './searchRows';

const rowsOf = (ids: string) => [...ids].map(id => ({type: 'Contact', display: {id}}) as SearchRow);

test.each([
  {what: 'one has changed and moved to the top', shown: 'abcd', found: 'cabd', rows: 'abcd'},
  {what: 'one was deleted', shown: 'abcd', found: 'acd', rows: 'acd'},
  {what: 'new ones were added', shown: 'abcd', found: 'xycabzd', rows: 'xyabzcd'},
  {what: 'more are found than before', shown: 'ab', found: 'bacd', rows: 'abcd'},
  {what: 'all are new', shown: 'ab', found: 'xyz', rows: 'xyz'},
])('rows keep their places when $what', ({shown, found, rows}) => {
  const renewed = rowsOf(found);
  const result = renewedRows(rowsOf(shown), renewed);
  expect(result.map(({display}) => display.id).join('')).toBe(rows);
  // The letters can't tell an old row from its new version, so this compares the objects: no
  // outdated row may be kept.
  expect(result.every(row => renewed.includes(row))).toBe(true);
});
