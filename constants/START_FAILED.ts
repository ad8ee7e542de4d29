/**
 * An event: the app can't start, because scripts or data failed to load. The event contains the function `tryAgain`, with
 * which the splash screen starts the next try at once.
 */
export const START_FAILED = 'startFailed';
