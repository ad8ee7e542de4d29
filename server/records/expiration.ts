import {later} from '../days';
import {isChoiceAhead, isMissing} from './progress';
import {isPaidOrSigned, revisionOf, type SmartFile} from './smartFiles';

/** Such a file no longer expires automatically, even if the client has to sign a changed contract again. */
export const hasClientSignedOrPaid = (file: SmartFile) =>
  isPaidOrSigned(file, ({is_client, signed_on, was_signed}) => is_client && !!(signed_on || was_signed));

/** False if a client has already signed or paid something. */
export function isPendingOffer(file: SmartFile) {
  const seen = revisionOf(file, true);
  const signatures = seen.blocks.flatMap(block => block.signatures ?? []);
  const isUnsigned = signatures.some(signature => signature.is_client && isMissing(signature));
  return (isUnsigned || isChoiceAhead(seen)) && !hasClientSignedOrPaid(file);
}

/** When the file expires automatically; null if it doesn't. */
function endOf(file: SmartFile): string | null {
  const {state, started_on, unit_count = 0, unit_type = 'days'} = file.configuration.auto_expiration ?? {};
  if (state !== 'active' || !started_on || hasClientSignedOrPaid(file)) return null;
  return later(new Date(started_on), unit_count, unit_type).toISOString();
}

/** When the file expired or was canceled; null if clients can still act on it. */
export function expiredOn(file: SmartFile): string | null {
  if (file.canceled) return file.canceled.canceled_on;
  const end = endOf(file);
  return end && end <= new Date().toISOString() ? end : null;
}

/** The expiration date that clients see in advance, if the member has turned that on. */
export const announcedEnd = (file: SmartFile) =>
  (file.configuration.auto_expiration?.show_in_flow && !expiredOn(file) && endOf(file)) || undefined;

export const expirationMessage = (file: SmartFile) =>
  expiredOn(file)
    ? file.configuration.auto_expiration?.message || 'This file has expired. Please ask for a new one.'
    : undefined;
