import type {Records} from '../storage/Records';
import {clientsOf} from './clients';
import {isOpen} from './payments';
import {isMissing, settledIn} from './progress';
import {paymentsOf, revisionOf, type SmartFile} from './smartFiles';

/** Clients can open the file, but it asks for a signature or a payment, and its project has no client to give them. */
export function lacksClient(records: Records, file: SmartFile) {
  if (!file.first_published_at || file.flow_type !== 'flow') return false;
  const revision = revisionOf(file, true);
  const isSettled = settledIn(revision);
  const signatures = revision.blocks.flatMap(block => block.signatures ?? []);
  const payments = [...paymentsOf(revision), ...file.recurring_payments];
  const isAsked =
    signatures.some(signature => signature.is_client && isMissing(signature)) ||
    payments.some(payment => isOpen(payment) && !isSettled(payment));
  return isAsked && clientsOf(records, file).length === 0;
}
