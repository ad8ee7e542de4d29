/*
 * Interpolates linearly between the two neighbouring places of a course.
 */
import type {Course} from './types';

export function valueAt([places, values]: Course, place: number) {
  const next = places.findIndex(each => each > place);
  if (next === 0) return values[0];
  if (next < 0) return values[values.length - 1];
  // With places [0, 100], values [1, 0] and place 25, the share is 0.25 and the result 0.75.
  const share = (place - places[next - 1]) / (places[next] - places[next - 1]);
  return values[next - 1] + share * (values[next] - values[next - 1]);
}
