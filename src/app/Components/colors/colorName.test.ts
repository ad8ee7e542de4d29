/*
 * Checks the spoken names of colors. Red is tested at both ends of the hue circle: #C83D2A lies at
 * about 7 degrees, #FF0010 at about 356.
 */
import {expect, test} from 'vitest';
import {colorName} from './colorName';

test.each([
  ['transparent', 'Transparent'],
  ['#000000', 'Black'],
  ['#FFFFFF', 'White'],
  ['#F0F4F8', 'Light gray'],
  ['#858F96', 'Gray'],
  ['#F7A868', 'Light orange'],
  ['#C83D2A', 'Red'],
  ['#FF0010', 'Red'],
  ['#316824', 'Dark green'],
  ['#2972CD', 'Blue'],
])('screen readers say %s as %s', (color, name) => {
  expect(colorName(color)).toBe(name);
});
