/** The phone's dialog knows only its steps: with longer ones, 9:20 would become 9:15 by itself. */
export const stepThrough = (start: Date, minuteStep: number) =>
  [minuteStep, 5].find(step => start.getMinutes() % step === 0) ?? 1;
