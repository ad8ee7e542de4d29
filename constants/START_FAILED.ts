/** The member's record did not arrive at the start. The payload's `tryAgain` asks for it at once. */
export const START_FAILED = 'startFailed';
