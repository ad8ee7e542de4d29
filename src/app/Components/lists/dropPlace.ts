/** Returns the index at which a dragged row would be dropped. The row passes a neighbor after half of its height. */
export function dropPlace(heights: readonly number[], from: number, shift: number) {
  const step = Math.sign(shift);
  let to = from;
  let rest = Math.abs(shift);
  while (to + step in heights && rest > heights[to + step] / 2) {
    to += step;
    rest -= heights[to];
  }
  return to;
}
