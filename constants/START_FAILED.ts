/** An event: the app could not start, as scripts or data could not be loaded. `tryAgain` tries again at once. */
export const START_FAILED = 'startFailed';
