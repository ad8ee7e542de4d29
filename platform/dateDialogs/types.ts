/** The device's own dialog for a date or a time. Resolves with nothing when it is dismissed. */
export type PickMoment = (start: Date, title?: string) => Promise<Date | undefined>;

/** Whole minutes, less than a day of them. */
export type PickDuration = (minutes: number, title?: string) => Promise<number | undefined>;

export const MINUTE_INTERVAL = 15;
