import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {isRecord} from '@/core/isRecord';

export type NotificationData = Record<string, unknown>;

/**
 * The first of the fields that says something, as text. Clients write part of what comes here, so that a text may have
 * become anything on its way; what is neither a text nor a number counts as absent.
 */
export function textOf(data: NotificationData, ...fields: string[]) {
  for (const field of fields) {
    const value = data[field];
    if (value && (typeof value === 'string' || typeof value === 'number')) return String(value);
  }
  return '';
}

/** Push messages carry texts only. */
export const isOn = (value: unknown) => value === true || value === 'true';

export const recordOf = (value: unknown): NotificationData => (isRecord(value) ? value : {});

/** Clients name the day of their event in words, too: those stay as they are. */
export function eventDay({event}: NotificationData) {
  const text = textOf(recordOf(event), 'eventDate');
  const date = /^\d{4}-\d{2}-\d{2}(?!\d)/.test(text) ? parseDate(text) : undefined;
  return {text: date ? formatWithPattern(date, 'MMM D, YYYY') : text, isDate: !!date};
}
