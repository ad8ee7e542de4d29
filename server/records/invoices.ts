import {day, dayOf} from '../days';
import {type Dates, dueDay} from './dueDates';
import type {Item} from './items';
import {isOffer} from './offers';
import {coveredBy, isOpen, MIN_PAYMENT, newPayment, type Payment, returnedOf, withAmount} from './payments';
import {amountOf, type Measure, roundToCents} from './pricing';
import {unitPrice} from './quantityWords';
import type {Block, Revision, Variable} from './smartFiles';

export const TAX_IDS = ['tax_1', 'tax_2', 'tax_3'] as const;
export type TaxId = (typeof TAX_IDS)[number];
export type Tax = {label: string; type: Measure; value: number | null; active: boolean};
export type InvoiceSummary = {discount: number | null; discount_type: Measure | null} & Record<TaxId, Tax>;

type AmountRule = {
  amount_calc_type?: 'fixed' | 'percentage' | 'divide_equally';
  fixed_amount?: number;
  percentage?: number;
};

/** How a payment's amount and due date are calculated. This is the `content` of the payment's block. */
export type PaymentRule = AmountRule & {
  /** The member's own rule. It is kept here while it doesn't fit the services that a client chose. */
  set_amount?: AmountRule;
  date_calc_type?: 'date_sent' | 'project_date' | 'midway' | 'smart_date' | 'fixed' | 'milestone';
  fixed_date?: string;
  smart_date_period?: number;
  smart_date_period_type?: 'day' | 'week' | 'month';
  smart_date_period_relation?: 'before_project' | 'after_project' | 'after_sent';
  milestone_title?: string;
  completed_on?: string | null;
};

export type PlannedPayment = {block: Block; rule: PaymentRule; payment: Payment};

const NO_TAX: Tax = {label: '', type: 'relative', value: null, active: false};

/** The blocks of a file's invoice. Some files have only a few of them. */
export function invoiceIn({blocks}: Revision) {
  const find = (...types: string[]) => blocks.find(({type}) => types.includes(type));
  return {
    container: find('invoice_container_block'),
    header: find('invoice_header_block'),
    services: find('services_block'),
    summary: find('invoice_summary_block'),
    schedule: find('payment_schedule_block', 'recurring_schedule_block'),
    charge: find('charge_container_block'),
  };
}

/** The id of the person whom an invoice names. Without one, the invoice is for the file's client. */
export const billedIdIn = (revision: Revision) => invoiceIn(revision).header?.content?.bill_to_id as string | undefined;

export function bill(revision: Revision, bill_to_id: string | undefined) {
  const {header} = invoiceIn(revision);
  if (header) header.content = {...header.content, bill_to_id};
}

export const itemsOf = (services: Block | undefined) => (services?.content?.items ?? []) as Item[];

export function changeOffers({blocks}: Revision, change: (service: Item) => Item) {
  for (const block of blocks) {
    if (!isOffer(block)) continue;
    block.content = {...block.content, items: itemsOf(block).map(change)};
  }
}

export function summaryOf(summary: Block | undefined): InvoiceSummary {
  const kept = summary?.content?.invoice_summary as Partial<InvoiceSummary> | undefined;
  return {discount: null, discount_type: null, tax_1: NO_TAX, tax_2: NO_TAX, tax_3: NO_TAX, ...kept};
}

export const taxName = ({label}: Tax) => label || 'Tax';

export const isTaxed = ({taxes, taxable}: Item, id: TaxId) => (taxes ? taxes[id] === true : taxable);

export const priceOf = (item: Item) => roundToCents(item.quantity * unitPrice(item));

const priced = (item: Item): Item => ({
  ...item,
  price: priceOf(item),
  ...(item.children && {children: item.children.map(priced)}),
});

/** The totals of an invoice. A discount lowers the taxable amount in the same proportion. */
function totalsOf(items: Item[], summary: InvoiceSummary) {
  const sumOf = (some: Item[]) => some.reduce((sum, item) => sum + priceOf(item), 0);
  const sub_total = roundToCents(sumOf(items));
  const discount_absolute = Math.min(
    sub_total,
    amountOf(summary.discount, summary.discount_type ?? 'relative', sub_total),
  );
  const share = sub_total ? (sub_total - discount_absolute) / sub_total : 0;
  const taxOf = (id: TaxId) => {
    const {active, value, type} = summary[id];
    return active && items.length ? amountOf(value, type, sumOf(items.filter(item => isTaxed(item, id))) * share) : 0;
  };
  const taxes = {tax_1: taxOf('tax_1'), tax_2: taxOf('tax_2'), tax_3: taxOf('tax_3')};
  const total_tax = roundToCents(taxes.tax_1 + taxes.tax_2 + taxes.tax_3);
  return {
    sub_total,
    discount_absolute,
    taxes,
    total_tax,
    grand_total: roundToCents(sub_total - discount_absolute + total_tax),
  };
}

export function invoiceTotals(revision: Revision) {
  const {services, summary} = invoiceIn(revision);
  return totalsOf(itemsOf(services), summaryOf(summary));
}

const variableOf = ({variables}: Revision, {connected_variable_id}: Block) =>
  variables.find(({variable_id}) => variable_id === connected_variable_id);

export function plannedPayment(revision: Revision, block: Block | undefined): PlannedPayment | undefined {
  const variable = block && variableOf(revision, block);
  if (block?.type !== 'payment_block' || !variable) return undefined;
  return {block, rule: (block.content ?? {}) as PaymentRule, payment: variable.value as Payment};
}

export const scheduleOf = (revision: Revision, schedule = invoiceIn(revision).schedule) =>
  (schedule?.children ?? []).flatMap(
    id =>
      plannedPayment(
        revision,
        revision.blocks.find(({block_id}) => block_id === id),
      ) ?? [],
  );

export const sumOf = (plan: PlannedPayment[]) =>
  roundToCents(plan.reduce((sum, {payment}) => sum + coveredBy(payment), 0));

/** The refunded part of a payment that still counts as paid, like a discount. */
const discountOn = (payment: Payment) =>
  payment.refund_data ? roundToCents(coveredBy(payment) - Math.max(0, payment.amount - returnedOf(payment))) : 0;

const discountsIn = (plan: PlannedPayment[]) =>
  roundToCents(plan.reduce((sum, {payment}) => sum + discountOn(payment), 0));

/**
 * Whether the payments add up to the total, with or without their refunds. Once no payment is open, any part of the
 * refunds may have been a discount, so every total in between fits.
 */
export function addsUp(plan: PlannedPayment[], total: number) {
  const agreed = sumOf(plan);
  const kept = roundToCents(agreed - discountsIn(plan));
  if (plan.some(({payment}) => isOpen(payment))) return total === agreed || total === kept;
  return kept <= total && total <= agreed;
}

/** Whether the other payments already add up to the total. Then this one can be deleted without changing them. */
export const isExtra = (plan: PlannedPayment[], total: number, one: PlannedPayment) =>
  total > 0 &&
  addsUp(
    plan.filter(({block}) => block !== one.block),
    total,
  );

/**
 * The amount that was paid above the total, or that is still asked for in place of a refund. A draft may still change,
 * so there it only counts once it has been refunded completely.
 */
export function overpaidIn(revision: Revision, isDraft = false) {
  const {schedule} = invoiceIn(revision);
  if (schedule?.type !== 'payment_schedule_block') return 0;
  const plan = scheduleOf(revision, schedule);
  const total = invoiceTotals(revision).grand_total;
  const made = plan.filter(({payment}) => !isOpen(payment));
  const overpaid = Math.max(0, roundToCents(sumOf(addsUp(plan, total) ? plan : made) - total));
  return isDraft && discountsIn(made) < overpaid ? 0 : overpaid;
}

/** Marks refunds of what was paid above the total, which then no longer count as paid. */
export function noteReturned(revision: Revision, overpaid = overpaidIn(revision)) {
  let left = overpaid;
  for (const {payment} of scheduleOf(revision)) {
    const {refund_data} = payment;
    const returned = Math.min(left, discountOn(payment));
    if (!refund_data || returned <= 0) continue;
    const overpaid_amount = roundToCents((refund_data.overpaid_amount ?? 0) + returned);
    payment.refund_data = {...refund_data, overpaid_amount};
    left = roundToCents(left - returned);
  }
  return left < overpaid;
}

export const isEqualPart = ({rule, payment}: PlannedPayment) =>
  isOpen(payment) && rule.amount_calc_type === 'divide_equally';

function ownAmount({rule, payment}: PlannedPayment, total: number) {
  if (!isOpen(payment)) return coveredBy(payment);
  return rule.amount_calc_type === 'percentage'
    ? amountOf(rule.percentage ?? 0, 'relative', total)
    : (rule.fixed_amount ?? payment.amount);
}

/** What the other payments leave of the total, for this payment or for all equal parts together. */
export const leftFor = (plan: PlannedPayment[], total: number, one?: PlannedPayment) =>
  Math.max(
    0,
    roundToCents(
      plan
        .filter(other => other.block !== one?.block && !isEqualPart(other))
        .reduce((left, {payment}) => left - coveredBy(payment), total),
    ),
  );

/**
 * The highest amount that the member can set for a payment. Refunded amounts may be asked for again, and each other
 * equal part needs at least the smallest amount that can be charged.
 */
export function mostFor(plan: PlannedPayment[], total: number, one: PlannedPayment) {
  const others = plan.filter(other => other.block !== one.block && isEqualPart(other));
  const most = roundToCents(leftFor(plan, total + discountsIn(plan), one) - others.length * MIN_PAYMENT);
  return most < MIN_PAYMENT ? 0 : most;
}

const isPercentage = ({rule, payment}: PlannedPayment) => isOpen(payment) && rule.amount_calc_type === 'percentage';

/** Cents left over by rounding go to the last equal part, or without equal parts to the last percentage. */
export function amountsOf(plan: PlannedPayment[], total: number): Map<Block, number> {
  const amounts = new Map(plan.map(one => [one.block, isEqualPart(one) ? 0 : ownAmount(one, total)]));
  const left = Math.round([...amounts.values()].reduce((rest, amount) => rest - amount, total) * 100);
  const add = ({block}: PlannedPayment, cents: number) =>
    amounts.set(block, roundToCents((amounts.get(block) ?? 0) + cents / 100));

  const equal = plan.filter(isEqualPart);
  if (equal.length) {
    const part = Math.floor(Math.max(0, left) / equal.length);
    for (const one of equal) add(one, part);
    add(equal[equal.length - 1], Math.max(0, left) - part * equal.length);
    return amounts;
  }
  const last = plan.findLast(isPercentage);
  // Rounding changes each payment by half a cent at most. A larger difference has another cause and stays.
  if (last && Math.abs(left) <= plan.length / 2) add(last, left);
  return amounts;
}

/** For a payment that was added later, the time counts from the day when clients got that payment. */
function dueOn({rule, payment}: PlannedPayment, {sentOn, projectDay}: Dates) {
  const {sent_on = sentOn, due_from} = payment;
  const dates = {sentOn: sent_on, projectDay, askedOn: due_from};
  const {date_calc_type, smart_date_period: count = 0, smart_date_period_type: unit, smart_date_period_relation} = rule;
  if (date_calc_type === 'date_sent') return dueDay({from: 'sent'}, dates);
  if (date_calc_type === 'project_date') return dueDay({from: 'project'}, dates);
  if (date_calc_type === 'midway') return dueDay({from: 'midway'}, dates);
  if (date_calc_type === 'milestone') return rule.completed_on ? dayOf(rule.completed_on) : null;
  if (date_calc_type !== 'smart_date') return rule.fixed_date ?? payment.due_date;
  if (smart_date_period_relation === 'after_sent') return dueDay({from: 'sent', count, unit}, dates);
  return dueDay(
    {from: 'project', count: smart_date_period_relation === 'before_project' ? -count : count, unit},
    dates,
  );
}

/**
 * For invoices that clients can only pay from now on, because they had to choose services first. Payments that would
 * already be overdue count as if clients had got them today.
 */
export function restartDueDates(revision: Revision) {
  for (const {payment} of scheduleOf(revision)) {
    if (!isOpen(payment) || !payment.due_date || payment.due_date >= day(0)) continue;
    Object.assign(payment, {sent_on: new Date().toISOString(), due_from: undefined});
  }
}

function connectPayments(revision: Revision, schedule: Block) {
  for (const block of revision.blocks) {
    if (!schedule.children.includes(block.block_id) || variableOf(revision, block)) continue;
    const payment = newPayment({amount: 0, due_date: null, sent_on: null});
    const variable: Variable = {variable_id: `payment-${payment._id}`, type: 'payment_variable', value: payment};
    block.connected_variable_id = variable.variable_id;
    revision.variables.push(variable);
  }
}

/** Recalculates an invoice in place: its lines, and the amounts and due dates of open payments. */
export function recalculateInvoice(revision: Revision, dates: Dates) {
  const {services, schedule} = invoiceIn(revision);
  if (services) {
    const items = itemsOf(services).map(priced);
    services.content = {...services.content, items};
    // The services take over the changes of their invoice lines, so clients see the price that they will pay.
    changeOffers(revision, service => {
      const line = items.find(({_id}) => _id === service._id);
      return line ? {...line, order: service.order} : service;
    });
  }
  if (schedule?.type !== 'payment_schedule_block') return;
  connectPayments(revision, schedule);
  const plan = scheduleOf(revision, schedule);
  const amounts = amountsOf(plan, invoiceTotals(revision).grand_total);
  for (const [index, one] of plan.entries()) {
    const variable = variableOf(revision, one.block) as Variable;
    const payment = {...one.payment, payment_index: index + 1};
    variable.value = isOpen(payment)
      ? {...withAmount(payment, amounts.get(one.block) ?? 0), due_date: dueOn(one, dates)}
      : payment;
  }
}
