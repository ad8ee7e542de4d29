/*
 * Checks that inkOn picks black on light colors and white on dark ones, also for three-digit
 * colors.
 */
import {expect, test} from 'vitest';
import {Colors} from '@/constants/Colors';
import {inkOn} from './inkOn';

test.each([
  ['#FFF', Colors.BLACK._TWO], // the short form of white
  ['#ffd552', Colors.BLACK._TWO],
  ['#5E30E3', Colors.WHITE._ONE],
  ['#000', Colors.WHITE._ONE],
])('text on the color %s is readable', (color, ink) => {
  expect(inkOn(color)).toBe(ink);
});
