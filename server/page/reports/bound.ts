import {isOpen, type Payment} from '../../records/payments';
import {type Block, paymentsOf, type Revision, revisionOf} from '../../records/smartFiles';
import type {Shown} from '../editing/Edit';

/**
 * Whether one of these blocks is signed or at least partly paid, so that it can't be deleted. `recurring` are payments
 * that the file stores outside of its blocks.
 */
export function isBound(revision: Revision, blocks: Block[], recurring: Payment[]) {
  const connected = new Set(blocks.map(({connected_variable_id}) => connected_variable_id));
  const variables = revision.variables.filter(({variable_id}) => connected.has(variable_id));
  return (
    blocks.some(({signatures = []}) => signatures.some(({signed_on}) => signed_on)) ||
    paymentsOf({...revision, variables}).some(payment => !isOpen(payment)) ||
    (blocks.some(({type}) => type === 'recurring_schedule_block') && recurring.some(payment => !isOpen(payment)))
  );
}

/** The same, also for the version that clients see, because the draft may have changed since. */
export function isBoundAnywhere({file, revision}: Shown, blocks: Block[]) {
  const ids = new Set(blocks.map(({block_id}) => block_id));
  const seen = revisionOf(file, true);
  const same = seen.blocks.filter(({block_id}) => ids.has(block_id));
  return isBound(revision, blocks, file.recurring_payments) || isBound(seen, same, file.recurring_payments);
}
