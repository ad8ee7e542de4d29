/*
 * Works out which part of a picture is visible and how round its corners are.
 */
import {HEIGHT, WIDTH} from '../../../pictures/shapes';
import type {Picture} from './image';

const CIRCLE = 'Circle';

/** A circle shows the middle of the chosen part. */
export function shownPart({width = WIDTH, height = HEIGHT, crop_ratio, ...at}: Picture) {
  // A chosen size of 0 means that nothing was cropped, so the full size is used.
  const [wide, high] = [at.position_w || width, at.position_h || height];
  const [x, y] = [at.position_x, at.position_y];
  if (crop_ratio !== CIRCLE) return {x, y, wide, high};
  const side = Math.min(wide, high);
  // A part of 1200 by 800 that starts at 0 gives a square of 800 that starts at 200.
  return {x: x + (wide - side) / 2, y: y + (high - side) / 2, wide: side, high: side};
}

export const roundness = ({crop_ratio}: Picture, radius: number) => (crop_ratio === CIRCLE ? '50%' : `${radius}px`);
