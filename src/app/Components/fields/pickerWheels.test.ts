/*
 * Checks which position each wheel has for a selection, and which values are selected after one
 * wheel is turned. Both checks of a row start from the same data and selection.
 */
import {expect, test} from 'vitest';
import {type PickerData, turned, wheelsOf} from './pickerWheels';

/**
 * Three levels deep, so turning the first wheel has to reset two others.
 */
const foods = {Fruit: {Apple: ['Red', 'Green'], Pear: ['Yellow']}, Nut: {Almond: ['Raw']}};
/**
 * The last level holds numbers, which must stay numbers in the selection.
 */
const rooms = {Barn: [1, 2, 3], Garden: [4]};

// `turn` is the index of the wheel, then its new position. 'Fig' isn't a fruit, so its wheel gets
// -1 and no third wheel follows. In `[1, 2, 1]` the last match counts, so 1 has position 2.
test.each<{data: PickerData; picked: unknown[]; places: number[]; turn: [number, number]; next: unknown[]}>([
  {data: ['S', 'M', 'L'], picked: ['M'], places: [1], turn: [0, 2], next: ['L']},
  {data: ['S', 'M', 'L'], picked: [undefined], places: [-1], turn: [0, 0], next: ['S']},
  {
    data: [
      [1, 2],
      ['day', 'week'],
    ],
    picked: [2, 'day'],
    places: [1, 0],
    turn: [1, 1],
    next: [2, 'week'],
  },
  {data: foods, picked: ['Fruit', 'Pear', 'Yellow'], places: [0, 1, 0], turn: [0, 1], next: ['Nut', 'Almond', 'Raw']},
  {data: foods, picked: ['Nut', 'Almond', 'Raw'], places: [1, 0, 0], turn: [0, 0], next: ['Fruit', 'Apple', 'Red']},
  {
    data: foods,
    picked: ['Fruit', 'Apple', 'Green'],
    places: [0, 0, 1],
    turn: [1, 1],
    next: ['Fruit', 'Pear', 'Yellow'],
  },
  {data: foods, picked: ['Fruit', 'Apple', 'Red'], places: [0, 0, 0], turn: [2, 1], next: ['Fruit', 'Apple', 'Green']},
  {data: foods, picked: ['Fruit', 'Fig', 'Blue'], places: [0, -1], turn: [1, 0], next: ['Fruit', 'Apple', 'Red']},
  {data: rooms, picked: ['Barn', 3], places: [0, 2], turn: [1, 1], next: ['Barn', 2]},
  {data: rooms, picked: ['Barn', 3], places: [0, 2], turn: [0, 1], next: ['Garden', 4]},
  {data: {Barn: [1, 2, 1]}, picked: ['Barn', 1], places: [0, 2], turn: [1, 1], next: ['Barn', 2]},
])('$picked has the positions $places, and turning $turn selects $next', ({data, picked, places, turn, next}) => {
  expect(wheelsOf(data, picked as string[]).map(({chosen}) => chosen)).toEqual(places);
  expect(turned(data, picked as string[], ...turn)).toEqual(next);
});
