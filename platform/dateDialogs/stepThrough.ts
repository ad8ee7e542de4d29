/**
 * The largest step that includes the start time. The phone's dialog only shows multiples of the step: with 15 minutes,
 * it would change 9:20 to 9:15.
 */
export const stepThrough = (start: Date, minuteStep: number) =>
  [minuteStep, 5].find(step => start.getMinutes() % step === 0) ?? 1;
