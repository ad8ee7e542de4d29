import {partsOf, shadeOf} from './hexColor';

/** The names of the hues, each with its last angle in degrees. */
const HUES = [
  [15, 'red'],
  [45, 'orange'],
  [70, 'yellow'],
  [165, 'green'],
  [195, 'turquoise'],
  [250, 'blue'],
  [290, 'purple'],
  [340, 'pink'],
  [360, 'red'],
] as const;

/** For screen readers, for example "Light orange". */
export function colorName(color: string) {
  if (color === 'transparent') return 'Transparent';
  const {hue, lightness} = shadeOf(color);
  if (lightness < 6) return 'Black';
  if (lightness > 98) return 'White';

  const parts = partsOf(color);
  const isGray = Math.max(...parts) - Math.min(...parts) < 0.1;
  const name = isGray ? 'gray' : HUES.find(([end]) => hue <= end)?.[1];
  if (lightness < 35) return `Dark ${name}`;
  return lightness > 65 ? `Light ${name}` : `${name?.[0].toUpperCase()}${name?.slice(1)}`;
}
