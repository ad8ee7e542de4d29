export interface Limits {
  /** The time dialog of phones ignores it. */
  from?: Date;
  /** `MINUTE_INTERVAL` when absent. */
  minuteStep?: number;
}

/** Resolves with undefined when the member dismisses the dialog. */
export type PickMoment = (start: Date, title?: string, limits?: Limits) => Promise<Date | undefined>;

/** Takes and returns whole minutes, less than a day. */
export type PickDuration = (minutes: number, title?: string) => Promise<number | undefined>;

export const MINUTE_INTERVAL = 15;
