/** Where a dragged row would fall: it passes each neighbour whose middle it has reached. */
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
