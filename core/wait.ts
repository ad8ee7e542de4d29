/**
 * Resolves after the given time; the timer can't be cancelled.
 */
export const wait = (durationInMs: number) => new Promise<void>(resolve => setTimeout(resolve, durationInMs));
