/**
 * The minutes between two times in the phone's dialog: `minuteStep`, or else 5 or 1, whichever fits the start time. The
 * dialog only shows multiples of this step. With 15 minutes, it would change a start at 9:20 to 9:15.
 */
export const stepThrough = (start: Date, minuteStep: number) =>
  [minuteStep, 5].find(step => start.getMinutes() % step === 0) ?? 1;
