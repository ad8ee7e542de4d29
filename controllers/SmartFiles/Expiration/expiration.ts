/*
 * Works out from a file's data whether it expires and when. The status comes from the `expired`
 * flag and the rule's state and start condition, while the date is counted from the rule's
 * `startedOn`. The two are independent: a file can have the status `_EXPIRATION_ON_DATE` and still
 * have no date.
 */
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';

export const ExpirationStatusOptions = {
  _EXPIRED: 0,
  _EXPIRATION_TBD: 1,
  _EXPIRATION_ON_DATE: 2,
  _NO_EXPIRATION: 3,
  _NO_INFO: 4,
} as const;

export type ExpirationUnit = 'hours' | 'days' | 'weeks' | 'months';

export interface AutoExpiration {
  unitCount?: number;
  unitType?: ExpirationUnit;
  startExpireCondition?: 'after_sent' | 'is_viewed';
  /** Whether the file shows clients when it will expire. */
  showInFlow?: boolean;
  state?: string;
  message?: string;
  startedOn?: string;
}

interface ExpiringFile {
  expired?: boolean;
  canceled?: {canceledOn?: string} | null;
  configuration?: {autoExpiration?: AutoExpiration | null} | null;
}

export function expirationStatusOf(file?: ExpiringFile) {
  if (!file) return ExpirationStatusOptions._NO_INFO;
  // Comes before the rule, because an expired file may still have an active one.
  if (file.expired) return ExpirationStatusOptions._EXPIRED;
  const {state, startExpireCondition} = file.configuration?.autoExpiration ?? {};
  if (state === 'active' && startExpireCondition === 'after_sent') return ExpirationStatusOptions._EXPIRATION_ON_DATE;
  if (state === 'active' && startExpireCondition === 'is_viewed') return ExpirationStatusOptions._EXPIRATION_TBD;
  return ExpirationStatusOptions._NO_EXPIRATION;
}

/** If the last month has no such day, the period ends on the month's last day. */
export function expiryFrom(start: Date, count: number, unit: ExpirationUnit) {
  const end = new Date(start);
  // Hours are added as elapsed time. The other units move the calendar date and keep the local
  // time of day, even when the clocks change.
  if (unit === 'hours') end.setTime(end.getTime() + count * 60 * 60 * 1000);
  if (unit === 'days') end.setDate(end.getDate() + count);
  if (unit === 'weeks') end.setDate(end.getDate() + 7 * count);
  if (unit === 'months') {
    end.setMonth(end.getMonth() + count);
    // 31 January 2030 plus one month becomes 3 March, as February has 28 days. The day differs
    // from 31, and day 0 of March is 28 February.
    if (end.getDate() !== start.getDate()) end.setDate(0);
  }
  return end;
}

export const formatExpiry = (date: Date) => formatWithPattern(date, 'ddd, MMM D, YYYY h:mm A');

/** When the file will expire or has expired. Undefined for a file that was never sent. */
export function expiryOf({expired, canceled, configuration}: ExpiringFile) {
  if (expired) return canceled?.canceledOn ? parseDate(canceled.canceledOn) : undefined;
  const {startedOn, unitCount = 0, unitType = 'weeks'} = configuration?.autoExpiration ?? {};
  const start = startedOn ? parseDate(startedOn) : undefined;
  return start && expiryFrom(start, unitCount, unitType);
}
