import {later} from '../days';
import type {SmartFile} from './smartFiles';

/** When a file stops to accept answers by itself; null while nothing counts towards it. */
function endOf({configuration}: Pick<SmartFile, 'configuration'>): string | null {
  const {state, started_on, unit_count = 0, unit_type = 'days'} = configuration.auto_expiration ?? {state: 'inactive'};
  if (state !== 'active' || !started_on) return null;
  return later(new Date(started_on), unit_count, unit_type).toISOString();
}

/** When a file stopped to accept answers; null while it still does. */
export function expiredOn(file: Pick<SmartFile, 'canceled' | 'configuration'>): string | null {
  if (file.canceled) return file.canceled.canceled_on;
  const end = endOf(file);
  return end && end <= new Date().toISOString() ? end : null;
}

/** The end that clients are told of beforehand, if the member wants them to know. */
export const announcedEnd = (file: Pick<SmartFile, 'canceled' | 'configuration'>) =>
  (file.configuration.auto_expiration?.show_in_flow && !expiredOn(file) && endOf(file)) || undefined;

/** What clients read of a file that has expired. */
export const expirationMessage = (file: Pick<SmartFile, 'canceled' | 'configuration'>) =>
  expiredOn(file)
    ? file.configuration.auto_expiration?.message || 'This file has expired. Please ask for a new one.'
    : undefined;
