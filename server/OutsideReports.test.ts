/*
 * Checks that one size limit covers the reports of all services. At 1.5 million characters each,
 * only two large reports fit within 4 million, with room for a small one.
 */
import {expect, test} from 'vitest';
import {OutsideReports} from './OutsideReports';

test('when the stored reports get too large, the oldest ones are dropped', () => {
  const reports = new OutsideReports();
  for (const number of [0, 1, 2, 3, 4, 5]) reports.add('recording', {number, screen: 'x'.repeat(1_500_000)});
  reports.add('analytics', {number: 6});
  expect(reports.of('recording')).toMatchObject([{number: 4}, {number: 5}]);
  expect(reports.of('analytics')).toEqual([{number: 6}]);
});
