import type {Everywhere} from '../page/editing/history';
import {invoiceIn, invoiceTotals, scheduleOf, sumOf} from './invoices';
import {isOffer} from './offers';
import {isOpen as isPaymentOpen, type Payment} from './payments';
import {isSignedByClient} from './signers';
import {type Block, type Page, paymentsOf, type Revision, type Signature, type SmartFile} from './smartFiles';

/** Whether a required signature is still missing. Optional ones are never missing. */
export const isMissing = ({signed_on, required}: Signature) => !signed_on && required !== false;

export const isFullySigned = ({signatures = []}: Block) => !signatures.some(isMissing);

/** Whether clients still have to choose the services that they pay for. */
export const isChoiceAhead = ({blocks}: Revision) => blocks.some(block => isOffer(block) && !block.chosen_on);

/** Nobody owes payments for services that clients still have to choose. */
export function isPlanAhead(revision: Revision) {
  const {schedule} = invoiceIn(revision);
  if (!isChoiceAhead(revision) || schedule?.type !== 'payment_schedule_block') return false;
  const total = invoiceTotals(revision).grand_total;
  const plan = scheduleOf(revision, schedule);
  const isAgreed =
    isSignedByClient(revision) || plan.some(({payment}) => !isPaymentOpen(payment) && !payment.is_manual);
  return total === 0 || (!isAgreed && sumOf(plan) > total);
}

/** While clients still have to choose services, a payment of $0 may get another amount and isn't settled. */
export function settledIn(revision: Revision) {
  const isKnown = !isChoiceAhead(revision);
  return ({is_paid, amount}: Payment) => is_paid || (isKnown && amount === 0);
}

const areAllPaid = (_: Block, isPaid: boolean) => isPaid;

/** The blocks with a task for the client, and whether it is done. Pages without one use `is_submitted`. */
const isDone: Record<string, (block: Block, isPaid: boolean) => boolean> = {
  charge_container_block: areAllPaid,
  contract_block: isFullySigned,
  invoice_container_block: areAllPaid,
  recurring_schedule_block: areAllPaid,
  services_selection_block: ({chosen_on}) => Boolean(chosen_on),
  schedule_container_block: ({chosen_on}) => Boolean(chosen_on),
};

const blocksOn = ({blocks}: Revision, page: Page) => blocks.filter(({page_id}) => page_id === page.page_id);
const isTask = ({type}: Block) => Object.hasOwn(isDone, type);

/** If the page has other tasks, too, one answer is enough, because `is_submitted` then only depends on these. */
export function isAnswered(revision: Revision, page: Page) {
  const own = blocksOn(revision, page);
  const asked = own.filter(({type}) => type === 'question_block').map(block => block.connected_variable_id);
  const isThere = revision.variables.some(({variable_id, value}) => value && asked.includes(variable_id));
  return page.is_submitted || (isThere && own.some(isTask));
}

function isSubmitted(revision: Revision, page: Page, recurring: Payment[]) {
  const own = blocksOn(revision, page);
  const tasks = own.filter(isTask);
  if (!tasks.length) return page.is_submitted;
  const connected = new Set(own.map(({connected_variable_id}) => connected_variable_id));
  const variables = revision.variables.filter(({variable_id}) => connected.has(variable_id));
  const ownPayments = paymentsOf({...revision, variables});
  // A page that only has an invoice's payment form has no payments of its own, so all payments of the file count.
  const payments = ownPayments.length ? ownPayments : [...paymentsOf(revision), ...recurring];
  const isPaid = payments.every(settledIn(revision));
  return tasks.every(block => isDone[block.type](block, isPaid));
}

/** Whether a client still has something to do on a page. Pages that are only read are never open. */
export const isOpen = ({blocks}: Revision, {page_id, is_submitted}: Page) =>
  !is_submitted &&
  blocks.some(
    block => block.page_id === page_id && (block.type === 'question_block' || Object.hasOwn(isDone, block.type)),
  );

/** The status that follows from what clients have done. A draft stays a draft. */
function statusAfter(file: SmartFile): SmartFile['status'] {
  if (file.status === 'draft') return 'draft';
  const seen = file.published_revision ?? file;
  return seen.pages.some(page => isOpen(seen, page)) ? 'in_progress' : 'completed';
}

/** Updates which pages clients have completed, and the status of the file. */
export function followProgress({file, everywhere}: {file: SmartFile; everywhere: Everywhere}) {
  everywhere(revision => {
    for (const page of revision.pages) page.is_submitted = isSubmitted(revision, page, file.recurring_payments);
  });
  if (file.status === 'completed') file.was_completed = true;
  file.status = statusAfter(file);
}
