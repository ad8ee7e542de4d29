/*
 * Checks the order in which `resultRows` mixes two types of unequal length.
 */
import {expect, test} from 'vitest';
import {resultRows} from './resultRows';

const named = (name: string, count: number) => Array.from({length: count}, (_, index) => `${name}${index + 1}`);

// Indices 0 to 13 are smart, 14 to 18 the five classic rows, and 19 to 34 the remaining 16 smart
// ones.
test('the types of results take turns, until one has no more results', () => {
  const rows = resultRows([named('smart', 30), named('classic', 5)]);
  expect(rows).toHaveLength(35);
  expect([rows[13], rows[14], rows[18], rows[19], rows[34]]).toEqual([
    'smart14',
    'classic1',
    'classic5',
    'smart15',
    'smart30',
  ]);
});
