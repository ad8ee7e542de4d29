/** The dialogs offer a time in steps. */
export const MINUTE_STEP = 5;

const STEP_MS = MINUTE_STEP * 60_000;

/** The chosen time, or the next one of the dialogs when it has gone by. */
export const timeToCome = (chosen = new Date(0)) =>
  new Date(Math.max(chosen.getTime(), (Math.floor(Date.now() / STEP_MS) + 1) * STEP_MS));
