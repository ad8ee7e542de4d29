import {later} from '../days';
import {newId} from '../storage/ids';

/** The shortest first: the index is the number of weeks minus one. */
export const EXPIRY_PERIODS = ['one_week', 'two_weeks', 'three_weeks', 'four_weeks'] as const;

export type Expiry = {
  _id: string;
  period: (typeof EXPIRY_PERIODS)[number];
  started_on: string | null;
  ends_on: string | null;
};

/** The period starts when the file is sent. */
export function expiryFrom(period: Expiry['period'], sentOn: string | null): Expiry {
  const weeks = EXPIRY_PERIODS.indexOf(period) + 1;
  const ends_on = sentOn && later(new Date(sentOn), weeks, 'week').toISOString();
  return {_id: newId(), period, started_on: sentOn, ends_on};
}

export const hasExpired = (expiry: Expiry | null) => !!expiry?.ends_on && expiry.ends_on <= new Date().toISOString();
