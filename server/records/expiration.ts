import {later} from '../days';
import {isChoiceAhead, isMissing} from './progress';
import {isPaidOrSigned, revisionOf, type SmartFile} from './smartFiles';

/**
 * A client has signed or paid. From then on the file no longer expires by itself, also while they have to approve what was
 * changed since.
 */
export const hasClientSignedOrPaid = (file: SmartFile) =>
  isPaidOrSigned(file, ({is_client, signed_on, was_signed}) => is_client && !!(signed_on || was_signed));

/** It waits for a client to choose or to sign, and for nothing that was agreed before. */
export function isPendingOffer(file: SmartFile) {
  const seen = revisionOf(file, true);
  const signatures = seen.blocks.flatMap(block => block.signatures ?? []);
  const isUnsigned = signatures.some(signature => signature.is_client && isMissing(signature));
  return (isUnsigned || isChoiceAhead(seen)) && !hasClientSignedOrPaid(file);
}

/** When a file stops to accept answers by itself; null while nothing counts towards it. */
function endOf(file: SmartFile): string | null {
  const {state, started_on, unit_count = 0, unit_type = 'days'} = file.configuration.auto_expiration ?? {};
  if (state !== 'active' || !started_on || hasClientSignedOrPaid(file)) return null;
  return later(new Date(started_on), unit_count, unit_type).toISOString();
}

/** When a file stopped to accept answers; null while it still does. */
export function expiredOn(file: SmartFile): string | null {
  if (file.canceled) return file.canceled.canceled_on;
  const end = endOf(file);
  return end && end <= new Date().toISOString() ? end : null;
}

/** The end that clients are told of beforehand, if the member wants them to know. */
export const announcedEnd = (file: SmartFile) =>
  (file.configuration.auto_expiration?.show_in_flow && !expiredOn(file) && endOf(file)) || undefined;

/** What clients read of a file that has expired. */
export const expirationMessage = (file: SmartFile) =>
  expiredOn(file)
    ? file.configuration.auto_expiration?.message || 'This file has expired. Please ask for a new one.'
    : undefined;
