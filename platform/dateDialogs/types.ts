export interface Limits {
  /** The first day, or the first time of its day. Phones show earlier times all the same. */
  from?: Date;
  /** Between two times. `MINUTE_INTERVAL` when absent. */
  minuteStep?: number;
}

/** The device's own dialog for a date or a time. Resolves with nothing when it is dismissed. */
export type PickMoment = (start: Date, title?: string, limits?: Limits) => Promise<Date | undefined>;

/** Whole minutes, less than a day of them. */
export type PickDuration = (minutes: number, title?: string) => Promise<number | undefined>;

export const MINUTE_INTERVAL = 15;
