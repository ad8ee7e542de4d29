import {colorOf, shadeOf} from '@/src/app/Components/colors/hexColor';

/**
 * A color's hue in degrees, and its position on the panel from 0 to 1: saturation grows to the right, and the color
 * gets darker towards the bottom.
 */
export interface PanelPlace {
  hue: number;
  x: number;
  y: number;
}

export function colorAt({hue, x, y}: PanelPlace) {
  const brightness = 1 - y;
  const light = brightness * (1 - x / 2);
  const room = Math.min(light, 1 - light);
  return colorOf({hue, saturation: room && (100 * (brightness - light)) / room, lightness: 100 * light});
}

export function placeOf(color: string): PanelPlace {
  const {hue, saturation, lightness} = shadeOf(color);
  const light = lightness / 100;
  const brightness = light + (saturation / 100) * Math.min(light, 1 - light);
  return {hue, x: brightness && 2 * (1 - light / brightness), y: 1 - brightness};
}
