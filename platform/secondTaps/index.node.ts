/**
 * Does nothing, so callers can call it without checking the platform.
 */
export function ignoreSecondTaps() {}
