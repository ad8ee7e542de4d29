/** How long a released sheet would go on at its speed. */
const GLIDE_MS = 120;

/**
 * The index of the snap point at which a released sheet comes to rest: the nearest one to where it would glide. -1
 * means closed. `speed` is in points per millisecond, positive for upwards.
 */
export function restingPlace(visible: number, speed: number, heights: number[], canClose: boolean) {
  const target = visible + speed * GLIDE_MS;
  const distances = heights.map(height => Math.abs(height - target));
  const nearest = distances.indexOf(Math.min(...distances));
  return canClose && Math.abs(target) < distances[nearest] ? -1 : nearest;
}
