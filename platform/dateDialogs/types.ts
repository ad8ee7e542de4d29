export interface Limits {
  /** The earliest date or time that can be chosen. The time dialog of phones ignores it. */
  from?: Date;
  /** Minutes between two times of the list. `MINUTE_INTERVAL` when absent. */
  minuteStep?: number;
}

/** The device's dialog for a date or a time. Resolves with undefined when the member dismisses it. */
export type PickMoment = (start: Date, title?: string, limits?: Limits) => Promise<Date | undefined>;

/** Takes and returns whole minutes, less than a day. */
export type PickDuration = (minutes: number, title?: string) => Promise<number | undefined>;

export const MINUTE_INTERVAL = 15;
