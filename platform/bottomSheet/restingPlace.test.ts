/*
 * Covers the choice between snap points at 300 and 500 and closing.
 */
import {expect, test} from 'vitest';
import {restingPlace} from './restingPlace';

const heights = [300, 500];

// In the second row the sheet glides to 420 - 120 = 300, so place 0 wins; without speed, 500 is
// nearer.
test.each([
  {visible: 420, speed: 0, canClose: true, place: 1},
  {visible: 420, speed: -1, canClose: true, place: 0},
  {visible: 290, speed: 2, canClose: true, place: 1},
  {visible: 140, speed: 0, canClose: true, place: -1},
  {visible: 290, speed: -3, canClose: true, place: -1}, // swiped down fast
  {visible: 140, speed: -3, canClose: false, place: 0},
])(
  'a sheet released at height $visible with speed $speed moves to snap point $place',
  ({visible, speed, canClose, place}) => {
    expect(restingPlace(visible, speed, heights, canClose)).toBe(place);
  },
);
