/*
 * A lookup table from an animation's name to its frames. The names carry meaning: `timingOf` gives
 * those that contain `Out` a shorter default duration and the curve for leaving.
 */
import type {Animation} from './types';

const away = {opacity: 0};
const shown = {opacity: 1};

/** Other modules add their own with `set`. */
export const animations = new Map<string, Animation>([
  ['fadeIn', {from: away, to: shown}],
  ['fadeOut', {to: away}],
  ['fadeInUp', {from: {...away, translateY: 100}, to: {...shown, translateY: 0}}],
  ['fadeOutDown', {to: {...away, translateY: 100}}],
  ['fadeOutUp', {to: {...away, translateY: -100}}],
  ['slideInDown', {from: {translateY: -100}, to: {translateY: 0}}],
  ['zoomInUp', {from: {...away, scale: 0.3, translateY: 100}, to: {...shown, scale: 1, translateY: 0}}],
  ['zoomIn', {from: {...away, scale: 0.3}, to: {...shown, scale: 1}}],
  ['spin', {from: {rotate: 0}, to: {rotate: 360}}],
]);
