import {later} from '../days';
import type {SmartFile} from './smartFiles';

/** When a file stopped to accept answers; null while it still does. */
export function expiredOn({canceled, configuration}: Pick<SmartFile, 'canceled' | 'configuration'>): string | null {
  if (canceled) return canceled.canceled_on;
  const {state, started_on, unit_count = 0, unit_type = 'days'} = configuration.auto_expiration ?? {state: 'inactive'};
  if (state !== 'active' || !started_on) return null;
  const end = later(new Date(started_on), unit_count, unit_type);
  return end.getTime() <= Date.now() ? end.toISOString() : null;
}

/** What clients read of a file that has expired. */
export const expirationMessage = (file: Pick<SmartFile, 'canceled' | 'configuration'>) =>
  expiredOn(file)
    ? file.configuration.auto_expiration?.message || 'This file has expired. Please ask for a new one.'
    : undefined;
