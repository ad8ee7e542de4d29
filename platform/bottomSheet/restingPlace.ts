/** How far a sheet glides on, per point a millisecond of speed. */
const GLIDE_MS = 120;

/**
 * The snap point at which a sheet comes to rest after the finger has left it: the one nearest to where it would glide.
 * `speed` counts upwards; -1 is closed.
 */
export function restingPlace(visible: number, speed: number, heights: number[], canClose: boolean) {
  const target = visible + speed * GLIDE_MS;
  const distances = heights.map(height => Math.abs(height - target));
  const nearest = distances.indexOf(Math.min(...distances));
  return canClose && Math.abs(target) < distances[nearest] ? -1 : nearest;
}
