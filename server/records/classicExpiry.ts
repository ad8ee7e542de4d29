import {later} from '../days';
import {newId} from '../storage/ids';

/** After how many weeks a file can expire by itself, the shortest first. */
export const EXPIRY_PERIODS = ['one_week', 'two_weeks', 'three_weeks', 'four_weeks'] as const;

export type Expiry = {
  _id: string;
  period: (typeof EXPIRY_PERIODS)[number];
  started_on: string | null;
  ends_on: string | null;
};

/** The weeks count from the day on which the file was sent. */
export function expiryFrom(period: Expiry['period'], sentOn: string | null): Expiry {
  const weeks = EXPIRY_PERIODS.indexOf(period) + 1;
  const ends_on = sentOn && later(new Date(sentOn), weeks, 'week').toISOString();
  return {_id: newId(), period, started_on: sentOn, ends_on};
}

export const hasExpired = (expiry: Expiry | null) => !!expiry?.ends_on && expiry.ends_on <= new Date().toISOString();
