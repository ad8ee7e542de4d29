/*
 * Checks that colors survive the conversion to hue, saturation and lightness, and to a place on
 * the panel, and back.
 */
import {expect, test} from 'vitest';
import {colorOf, shadeOf} from '@/src/app/Components/colors/hexColor';
import {colorAt, placeOf} from './panelPlace';

test.each([
  {color: '#000000', hue: 0, saturation: 0, lightness: 0},
  {color: '#FFFFFF', hue: 0, saturation: 0, lightness: 100},
  {color: '#FF0000', hue: 0, saturation: 100, lightness: 50},
  {color: '#00FF80', hue: 150, saturation: 100, lightness: 50},
  {color: '#5E30E3', hue: 255, saturation: 76, lightness: 54},
  {color: '#868A98', hue: 227, saturation: 8, lightness: 56},
])(
  '$color has the hue $hue, and its sliders and its place on the panel give the same color again',
  ({color, ...shade}) => {
    const {hue, saturation, lightness} = shadeOf(color);
    // Rounding is for this comparison alone; the conversions back use the exact values, since
    // rounded ones could give a neighbouring color.
    expect([hue, saturation, lightness].map(Math.round)).toEqual([shade.hue, shade.saturation, shade.lightness]);
    expect(colorOf({hue, saturation, lightness})).toBe(color);
    expect(colorAt(placeOf(color))).toBe(color);
  },
);

test('the top right corner of the panel is the pure hue, the left edge is grey and the bottom edge is black', () => {
  expect(colorAt({hue: 120, x: 1, y: 0})).toBe('#00FF00');
  // With x 0 and y 0.5, brightness and light are both 0.5, so the saturation is 0 and each part is
  // 127.5, rounded to 128 or hex 80.
  expect(colorAt({hue: 120, x: 0, y: 0.5})).toBe('#808080');
  expect(colorAt({hue: 120, x: 0.7, y: 1})).toBe('#000000');
});
