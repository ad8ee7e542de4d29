const DAY = 24 * 60 * 60 * 1000;
const MINUTE = 60 * 1000;

/** By the clock on the wall: a day on which the clocks change counts as a whole one. */
export function daysBetween(start: Date, end: Date) {
  const clockChange = (end.getTimezoneOffset() - start.getTimezoneOffset()) * MINUTE;
  return (end.getTime() - start.getTime() - clockChange) / DAY;
}
