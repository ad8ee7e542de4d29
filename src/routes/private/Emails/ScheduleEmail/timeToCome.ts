/** The date and time dialogs only offer times in steps of this many minutes. */
export const MINUTE_STEP = 5;

const STEP_MS = MINUTE_STEP * 60_000;

/** Returns the chosen time. If it has passed, returns the next time that the dialogs offer. */
export const timeToCome = (chosen = new Date(0)) =>
  new Date(Math.max(chosen.getTime(), (Math.floor(Date.now() / STEP_MS) + 1) * STEP_MS));
