import type {Payment} from './payments';
import type {Block, Page, Revision, Signature, SmartFile} from './smartFiles';

/** Somebody has still to sign here; others only may. */
export const isMissing = ({signed_on, required}: Signature) => !signed_on && required !== false;

export const isFullySigned = ({signatures = []}: Block) => !signatures.some(isMissing);

/** What a client has to do on a page, and whether it is done; pages without anything to do tell by themselves. */
const isDone: Record<string, (block: Block, payments: Payment[]) => boolean> = {
  charge_container_block: (_, payments) => payments.every(({is_paid}) => is_paid),
  contract_block: isFullySigned,
  invoice_container_block: (_, payments) => payments.every(({is_paid}) => is_paid),
  services_selection_block: ({chosen_on}) => Boolean(chosen_on),
  schedule_container_block: ({chosen_on}) => Boolean(chosen_on),
};

function isSubmitted({blocks, variables}: Revision, {page_id, is_submitted}: Page) {
  const own = blocks.filter(block => block.page_id === page_id);
  const tasks = own.filter(({type}) => Object.hasOwn(isDone, type));
  if (!tasks.length) return is_submitted;
  const connected = new Set(own.map(({connected_variable_id}) => connected_variable_id));
  const allPayments = variables.filter(({type}) => type === 'payment_variable');
  const ownPayments = allPayments.filter(({variable_id}) => connected.has(variable_id));
  // A page on which an invoice is only paid has no payments of its own.
  const payments = (ownPayments.length ? ownPayments : allPayments).map(({value}) => value as Payment);
  return tasks.every(block => isDone[block.type](block, payments));
}

/** Notes on each page of a revision whether its client is through with it. */
export function followProgress(revision: Revision) {
  for (const page of revision.pages) page.is_submitted = isSubmitted(revision, page);
}

/** A page that is only read holds nothing up. */
const isOpen = ({blocks}: Revision, {page_id, is_submitted}: Page) =>
  !is_submitted &&
  blocks.some(
    block => block.page_id === page_id && (block.type === 'question_block' || Object.hasOwn(isDone, block.type)),
  );

/** How far a file has come that clients have got. */
export function statusAfter(file: SmartFile): SmartFile['status'] {
  if (file.status === 'draft') return 'draft';
  const seen = file.published_revision ?? file;
  return seen.pages.some(page => isOpen(seen, page)) ? 'in_progress' : 'completed';
}
