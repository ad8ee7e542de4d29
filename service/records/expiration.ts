import {later} from '../days';
import {isOpen} from './payments';
import {isSignedByClient} from './signers';
import {paymentsOf, revisionOf, type SmartFile} from './smartFiles';

/** A client has signed or paid. From then on the file no longer expires by itself. */
export const isTakenUp = (file: SmartFile) =>
  [revisionOf(file), revisionOf(file, true)].some(
    revision => isSignedByClient(revision) || !paymentsOf(revision).every(isOpen),
  ) || !file.recurring_payments.every(isOpen);

/** When a file stopped to accept answers; null while it still does. */
export function expiredOn(file: SmartFile): string | null {
  const {canceled, configuration} = file;
  if (canceled) return canceled.canceled_on;
  if (isTakenUp(file)) return null;
  const {state, started_on, unit_count = 0, unit_type = 'days'} = configuration.auto_expiration ?? {state: 'inactive'};
  if (state !== 'active' || !started_on) return null;
  const end = later(new Date(started_on), unit_count, unit_type);
  return end.getTime() <= Date.now() ? end.toISOString() : null;
}

/** What clients read of a file that has expired. */
export const expirationMessage = (file: SmartFile) =>
  expiredOn(file)
    ? file.configuration.auto_expiration?.message || 'This file has expired. Please ask for a new one.'
    : undefined;
