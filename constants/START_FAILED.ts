/** An event: scripts or data failed to load. Its function `tryAgain` starts the next try at once. */
export const START_FAILED = 'startFailed';
