/*
 * Changes the payment schedule of an invoice: the commands add a payment or change its amount or
 * date, and deletePayment takes one away. They read the schedule as a plan of blocks, rules and
 * payments, refuse changes to payments that are no longer open, and write new rules into the
 * blocks' content through setRule. When a payment comes or goes, the rules of the other open
 * payments may be rewritten too, so that the schedule still covers the invoice's total. Limits and
 * shares are worked out from the plan as it was before the change, so the order of reading and
 * writing matters.
 */
import {badRequest, conflict, notFound} from '../../http/HttpError';
import type {Input} from '../../http/Input';
import {
  invoiceIn,
  invoiceTotals,
  isEqualPart,
  isExtra,
  leftFor,
  mostFor,
  noteReturned,
  overpaidIn,
  type PaymentRule,
  type PlannedPayment,
  plannedPayment,
  scheduleOf,
} from '../../records/invoices';
import {money} from '../../records/money';
import {isOpen} from '../../records/payments';
import {roundToCents} from '../../records/pricing';
import type {Revision} from '../../records/smartFiles';
import {blockIn, makeBlocks, removeBlock} from './blockTree';
import type {EditCommands} from './Edit';
import {updated} from './replies';

const AMOUNTS = ['fixed', 'percentage', 'divide_equally'] as const;
const DATES = ['date_sent', 'project_date', 'midway', 'smart_date', 'fixed', 'milestone'] as const;
const UNITS = ['day', 'week', 'month'] as const;
const RELATIONS = ['before_project', 'after_project', 'after_sent'] as const;

const EQUAL_PART: PaymentRule = {amount_calc_type: 'divide_equally'};

/**
 * Merges the rule into the block's content and leaves the plan's own rule field alone. Keys that
 * the new rule doesn't name stay in the content, so a value can be removed only by naming it as
 * undefined, as forgetSetAmounts does.
 */
export function setRule({block}: PlannedPayment, rule: PaymentRule) {
  block.content = {...block.content, ...rule};
}

/**
 * The limit in most applies to fixed amounts alone. A percentage is checked against 100, and
 * exactly 100 passes.
 */
function amountRule(sent: Input, most: number): PaymentRule {
  const amount_calc_type = sent.oneOf('amount_calc_type', AMOUNTS);
  if (amount_calc_type === 'divide_equally') return EQUAL_PART;
  if (amount_calc_type === 'percentage') {
    const percentage = sent.amount('percentage');
    if (percentage > 100) throw badRequest('A payment can be 100% of the total at most.');
    return {amount_calc_type, percentage};
  }
  // Rounded before the comparison, so the amount that is checked is the one that is stored.
  const fixed_amount = roundToCents(sent.amount('fixed_amount'));
  if (fixed_amount > most) {
    throw badRequest(`This payment can be ${money(most)} at most. The other payments cover the rest.`);
  }
  return {amount_calc_type, fixed_amount};
}

function dateRule(sent: Input): PaymentRule {
  const date_calc_type = sent.oneOf('date_calc_type', DATES);
  if (date_calc_type === 'fixed') {
    const fixed_date = sent.text('fixed_date');
    // Both checks are needed: the pattern refuses other notations that Date.parse would accept,
    // such as "2024", and Date.parse refuses "2024-13-01", which fits the pattern.
    const isDay = /^\d{4}-\d\d-\d\d$/.test(fixed_date) && !Number.isNaN(Date.parse(fixed_date));
    if (!isDay) throw badRequest(`"${fixed_date}" is no date.`);
    return {date_calc_type, fixed_date};
  }
  if (date_calc_type !== 'smart_date') return {date_calc_type};
  return {
    date_calc_type,
    smart_date_period: Math.round(sent.amount('smart_date_period')),
    smart_date_period_type: sent.oneOf('smart_date_period_type', UNITS),
    smart_date_period_relation: sent.oneOf('smart_date_period_relation', RELATIONS),
  };
}

/**
 * Payments that have been made keep their rules, as their amounts are settled.
 */
export const shareAll = (plan: PlannedPayment[]) => {
  for (const one of plan) if (isOpen(one.payment)) setRule(one, EQUAL_PART);
};

/** The member has changed the schedule, so the amounts from before a client's choice aren't restored any more. */
function forgetSetAmounts(plan: PlannedPayment[]) {
  for (const one of plan) if (one.rule.set_amount) setRule(one, {set_amount: undefined});
}

/** Amounts that are charged again after a refund stay due, however the payments are divided from now on. */
const keepChargedAgain = (revision: Revision) => noteReturned(revision, overpaidIn(revision, true));

/** The amount of a deleted payment goes to the equal parts or, without any, to the percentages, or else to all. */
function shareFreed(plan: PlannedPayment[], {rule, payment}: PlannedPayment, total: number) {
  if (plan.some(isEqualPart)) return;
  const percentages = plan.filter(one => isOpen(one.payment) && one.rule.amount_calc_type === 'percentage');
  if (!percentages.length) return shareAll(plan);
  // A share of a fixed or equal payment is first turned into percent. If 300 of 1,200 is deleted,
  // 25 is freed, and open payments of 30% and 45% become 42.5% and 57.5%. With a total of 0, the
  // left side of && yields 0, which avoids a division by zero.
  const freed =
    rule.amount_calc_type === 'percentage' ? (rule.percentage ?? 0) : total && (payment.amount / total) * 100;
  for (const one of percentages) {
    setRule(one, {percentage: (one.rule.percentage ?? 0) + freed / percentages.length});
  }
}

/** Returns false if the id doesn't belong to a payment. */
export function deletePayment(revision: Revision, id: string) {
  const plan = scheduleOf(revision);
  const gone = plan.find(({block}) => block.block_id === id);
  if (!gone) return false;
  // An unknown id gives false, but a payment that is found and may not go throws, so callers can
  // tell the two apart.
  if (!isOpen(gone.payment)) throw conflict('A payment that has been made cannot be deleted.');
  if (plan.length === 1) throw conflict('An invoice needs at least one payment.');
  const others = plan.filter(one => one !== gone);
  // Read before anything is removed, so both isExtra checks and the shared amount rest on the same
  // total.
  const total = invoiceTotals(revision).grand_total;
  // Has to run while the deleted payment is still in the revision, since overpaidIn reads the
  // schedule from there.
  if (!isExtra(plan, total, gone)) keepChargedAgain(revision);
  removeBlock(revision, gone.block);
  // While the total is still 0, the other payments have to be prepared for a later total.
  if (!isExtra(plan, total, gone)) shareFreed(others, gone, total);
  return true;
}

export const scheduleCommands: EditCommands = {
  create_payment_block: ({revision}) => {
    const {schedule} = invoiceIn(revision);
    if (schedule?.type !== 'payment_schedule_block') throw conflict('This file has no schedule to add a payment to.');
    const plan = scheduleOf(revision, schedule);
    forgetSetAmounts(plan);
    keepChargedAgain(revision);
    // If leftFor gives 0, a new equal part would have nothing to cover, so the open payments
    // become equal parts as well. Two open payments of 50% and the new one then share the total in
    // three.
    if (leftFor(plan, invoiceTotals(revision).grand_total) === 0) shareAll(plan);
    const content = {...EQUAL_PART, date_calc_type: 'date_sent'};
    const [block] = makeBlocks({type: 'payment_block', content}, schedule.page_id);
    // The block has to be in both lists: the schedule's children give its place, and the
    // revision's blocks hold its data.
    schedule.children.push(block.block_id);
    revision.blocks.push(block);
    return updated;
  },

  update_payment_block: ({revision, input}) => {
    const one = plannedPayment(revision, blockIn(revision, input.text('blockId')));
    if (!one) throw notFound('This payment');
    if (!isOpen(one.payment)) throw conflict('A payment that has been made cannot be changed.');
    const sent = input.within('blockData');
    const plan = scheduleOf(revision);
    // Taken before setRule changes the block, so the limit follows from the rules that are stored
    // so far.
    const most = mostFor(plan, invoiceTotals(revision).grand_total, one);
    if (sent.has('amount_calc_type')) {
      setRule(one, amountRule(sent, most));
      // A change of the date alone doesn't get here, so it leaves the set amounts in place.
      forgetSetAmounts(plan);
    }
    // A milestone that is set again hasn't been reached yet.
    if (sent.has('date_calc_type')) setRule(one, {...dateRule(sent), completed_on: undefined});
    return updated;
  },
};
