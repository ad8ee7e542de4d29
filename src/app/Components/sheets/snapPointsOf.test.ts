/*
 * Checks which snap points follow from the heights of a sheet, and that they run from the opening
 * height to the full screen.
 */
import {expect, test} from 'vitest';
import {snapPointsOf} from './snapPointsOf';

test.each([
  {heights: {}, points: ['content']},
  {heights: {height: 0}, points: ['content']},
  {heights: {initialHeight: 300}, points: [300, 'content']},
  {heights: {height: 500}, points: [500]},
  {heights: {initialHeight: 300, height: 500, fullScreenAllowed: true}, points: [300, 500, '100%']},
])('a sheet with $heights stops at $points', ({heights, points}) => {
  expect(snapPointsOf(heights)).toEqual(points);
});
