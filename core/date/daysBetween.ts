const DAY = 24 * 60 * 60 * 1000;
const MINUTE = 60 * 1000;

/** A day on which daylight saving time begins or ends counts as one day, too. */
export function daysBetween(start: Date, end: Date) {
  const clockChange = (end.getTimezoneOffset() - start.getTimezoneOffset()) * MINUTE;
  return (end.getTime() - start.getTime() - clockChange) / DAY;
}
