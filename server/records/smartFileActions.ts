/*
 * Lists what clients have to do in a smart file and how far they are. `actionsOf` goes through the
 * pages in order, picks the blocks that are tasks, counts the payments that belong to them and
 * lets `progressOf` turn the counts into a status. `actionBlockTypesOf` gives just the distinct
 * types of such blocks.
 */
import {invoiceIn, itemsOf} from './invoices';
import type {Payment} from './payments';
import {isMissing, settledIn} from './progress';
import {type Block, type Page, paymentsOf, type Revision} from './smartFiles';

/**
 * Zero is checked first, so 0 of 0 is pending and not completed. 1 of 3 is in progress, 3 of 3 is
 * completed.
 */
const statusOf = (done: number, total: number): Progress['status'] => {
  if (done === 0) return 'pending';
  return done < total ? 'in_progress' : 'completed';
};

type Progress = {type: string; status: 'pending' | 'in_progress' | 'completed'; [facts: string]: unknown};

/**
 * The keys also define which types of blocks can be tasks, so a new type needs an entry here to
 * appear at all.
 */
const progressOf: Record<string, (block: Block, payments_paid: number, total_payments: number) => Progress> = {
  contract_block: ({signatures = []}) => {
    const signed = signatures.filter(({signed_on}) => signed_on).length;
    const missing = signatures.filter(isMissing).length;
    const contract = {signatures_signed: signed, total_signatures: signed + missing};
    // With one signature made and one missing, the status comes from 1 of 2. If none is missing
    // the contract is completed, even without any signatures, for which `statusOf` would say
    // pending.
    return {type: 'Contract', status: missing ? statusOf(signed, signed + missing) : 'completed', contract};
  },
  invoice_container_block: (_, payments_paid, total_payments) => ({
    type: 'Invoice',
    status: statusOf(payments_paid, total_payments),
    invoice: {payments_paid, total_payments},
  }),
  recurring_schedule_block: (_, paid, total) => ({type: 'Recurring Invoice', status: statusOf(paid, total)}),
  charge_container_block: (_, paid, total) => ({type: 'Payment', status: statusOf(paid, total)}),
  services_selection_block: ({chosen_on}) => ({
    type: 'Services',
    status: chosen_on ? 'completed' : 'pending',
    service: {},
  }),
  schedule_container_block: ({chosen_on}) => ({
    type: 'Scheduler',
    status: chosen_on ? 'completed' : 'pending',
    schedule: {},
  }),
};

/**
 * Variables don't name their page. The way to a page's payments goes through its blocks, whose
 * `connected_variable_id` points to the variables.
 */
const paymentsOn = (revision: Revision, {page_id}: Page) => {
  const connected = revision.blocks
    .filter(block => block.page_id === page_id)
    .map(block => block.connected_variable_id);
  const variables = revision.variables.filter(({variable_id}) => connected.includes(variable_id));
  return paymentsOf({...revision, variables});
};

/** The payment form of an invoice isn't a task, because the invoice itself is one. */
const isAction = ({blocks}: Revision, block: Block) =>
  block.type in progressOf &&
  (block.type !== 'charge_container_block' ||
    blocks.some(({block_id, type}) => block.children.includes(block_id) && type === 'payment_block'));

/** In an invoice without items, payments of $0 aren't done yet. */
function isDoneIn(revision: Revision): (payment: Payment) => boolean {
  // A revision without any services block is judged by `settledIn`, like one that has items.
  const {services} = invoiceIn(revision);
  return services && !itemsOf(services).length ? ({is_paid}) => is_paid : settledIn(revision);
}

/**
 * `toSorted` makes a copy, so the revision keeps its own order. The page number is the position
 * after sorting: pages with the orders 2 and 5 become 1 and 2.
 */
export const actionsOf = (revision: Revision, recurring: Payment[] = []) =>
  revision.pages
    .toSorted((one, other) => one.order - other.order)
    .flatMap((page, index) =>
      revision.blocks
        .filter(block => block.page_id === page.page_id && isAction(revision, block))
        .map(block => {
          // Recurring payments aren't among the revision's variables, so the caller has to pass
          // them. Without them a recurring block counts 0 of 0.
          const payments = block.recurring_schedule ? recurring : paymentsOn(revision, page);
          const paid = payments.filter(isDoneIn(revision)).length;
          return {...progressOf[block.type](block, paid, payments.length), page_number: index + 1};
        }),
    );

const NAMES_IN_APP: Record<string, string> = {services_selection_block: 'service_selection_block'};

/**
 * Several blocks of a type give one entry. The names are translated last, because `progressOf`
 * knows the types by their stored names.
 */
export const actionBlockTypesOf = ({blocks}: Revision) =>
  [...new Set(blocks.map(({type}) => type).filter(type => type in progressOf))].map(type => NAMES_IN_APP[type] ?? type);
