interface Tap {
  /** In milliseconds. All taps must use the same clock. */
  time: number;
  x: number;
  y: number;
}

/** Long enough for a member who taps again because nothing seemed to happen. */
const PAUSE_MS = 500;
const FINGER = 24;

/**
 * The second tap of a double tap is meant for the element that the first tap has hit. If the first tap has closed or
 * covered this element, the second one must not press the element that is now in its place. Each tap is compared with
 * the one before it.
 */
export const isDoubleTap = (last: Tap, next: Tap) =>
  next.time - last.time < PAUSE_MS && Math.hypot(next.x - last.x, next.y - last.y) < FINGER;
