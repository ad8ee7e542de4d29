/**
 * Positions in the animation of the switch. It rests at `OFF` and `ON`, and repeats the part between the `WORKING`
 * positions while a request runs.
 */
export const OFF = 0;
export const WORKING = {from: 480, to: 1285};
export const ON = 2250;

const MS_TO_WORKING = 200;
const MS_OF_ROUND = 600;
const MS_TO_OFF = 200;
const MS_TO_ON = 400;

const between = (from: number, to: number, share: number) => from + (to - from) * Math.min(share, 1);

/** Returns the position of the animation `ms` after it has left `from`. Without a target, a request is running. */
export function togglePosition(from: number, target: number | undefined, ms: number) {
  if (target !== undefined) return between(from, target, ms / (target === ON ? MS_TO_ON : MS_TO_OFF));
  if (ms < MS_TO_WORKING) return between(from, WORKING.from, ms / MS_TO_WORKING);
  return between(WORKING.from, WORKING.to, ((ms - MS_TO_WORKING) % MS_OF_ROUND) / MS_OF_ROUND);
}
