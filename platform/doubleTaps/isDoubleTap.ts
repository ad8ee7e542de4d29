interface Tap {
  /** In milliseconds, by a clock that only taps need to share. */
  time: number;
  x: number;
  y: number;
}

/** Between the two taps of a hasty finger, or of one that has seen nothing happen. */
const PAUSE_MS = 500;
const FINGER = 24;

/**
 * Who taps twice means one thing. When the first tap has closed or covered it, the second one must not press what has
 * come to lie in its place. Each tap counts from the last one.
 */
export const isDoubleTap = (last: Tap, next: Tap) =>
  next.time - last.time < PAUSE_MS && Math.hypot(next.x - last.x, next.y - last.y) < FINGER;
