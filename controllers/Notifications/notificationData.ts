import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {isRecord} from '@/core/isRecord';

export type NotificationData = Record<string, unknown>;

/** The first of these fields that isn't empty. Clients may send anything, so only texts and numbers count. */
export function textOf(data: NotificationData, ...fields: string[]) {
  for (const field of fields) {
    const value = data[field];
    if (value && (typeof value === 'string' || typeof value === 'number')) return String(value);
  }
  return '';
}

/** In a push message, all values are texts, so `true` arrives as 'true'. */
export const isOn = (value: unknown) => value === true || value === 'true';

export const recordOf = (value: unknown): NotificationData => (isRecord(value) ? value : {});

/** The day of the event. Clients can also describe it in words, such as "next summer". These stay as they are. */
export function eventDay({event}: NotificationData) {
  const text = textOf(recordOf(event), 'eventDate');
  const date = /^\d{4}-\d{2}-\d{2}(?!\d)/.test(text) ? parseDate(text) : undefined;
  return {text: date ? formatWithPattern(date, 'MMM D, YYYY') : text, isDate: !!date};
}
