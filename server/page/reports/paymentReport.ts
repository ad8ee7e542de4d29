/*
 * Turns the stored payments of a smart file into what the page shows about them: a whole schedule,
 * one receipt, or the details of one payment. The common form is a plan, which ties each payment
 * to its block and to the rule for its amount and date. A schedule block becomes a plan first, and
 * the plan then gives the total, the fault message and the reports of its payments. Receipts and
 * details take one payment together with its plan, as the lookup by block id returns them.
 */
import {dayOf, formatDay} from '../../days';
import {billedTo} from '../../records/clients';
import {companies} from '../../records/companies';
import {
  addsUp,
  invoiceIn,
  invoiceTotals,
  isEqualPart,
  isExtra,
  mostFor,
  type PaymentRule,
  type PlannedPayment,
  scheduleOf,
  sumOf,
} from '../../records/invoices';
import {money} from '../../records/money';
import {
  isOpen,
  isOwed,
  isRefundable,
  MIN_PAYMENT,
  type Payment,
  paymentResponse,
  paymentStatus,
  returnedOf,
} from '../../records/payments';
import {roundToCents} from '../../records/pricing';
import {isChoiceAhead, isPlanAhead} from '../../records/progress';
import {projects} from '../../records/projects';
import {type Block, paymentsOf, revisionOf} from '../../records/smartFiles';
import {users} from '../../records/users';
import type {Shown} from '../editing/Edit';
import type {Report} from '../protocol';
import {formatPaymentMethod} from './words';

const MS_PER_DAY = 24 * 3600_000;

/** A recurring invoice stores its payments outside of its blocks. Others are in their schedule or pay block. */
export function planOf({file, revision}: Shown, schedule: Block): PlannedPayment[] {
  if (schedule.type !== 'recurring_schedule_block') return scheduleOf(revision, schedule);
  return file.recurring_payments.map((payment, index) => {
    // Children and payments are matched by position. A payment beyond the last child goes by its
    // own _id: with two children, the third payment has its _id as block_id.
    const block_id = schedule.children[index] ?? payment._id;
    // If the revision has no block with this id, a copy of the schedule takes its place. Its
    // children are emptied, because they are the blocks of the payments and not of this one.
    const block = revision.blocks.find(one => one.block_id === block_id) ?? {...schedule, block_id, children: []};
    return {block, rule: {amount_calc_type: 'fixed', fixed_amount: payment.amount}, payment};
  });
}

/**
 * Finds the payment of a block in whichever schedule holds it, and adds the whole plan, which
 * receipts and details need for their counts. Callers have to expect undefined, for an id that no
 * schedule holds.
 */
export function paymentAt(shown: Shown, block_id: string) {
  for (const schedule of shown.revision.blocks) {
    if (!['payment_schedule_block', 'recurring_schedule_block', 'charge_container_block'].includes(schedule.type)) {
      continue;
    }
    const plan = planOf(shown, schedule);
    const one = plan.find(({block}) => block.block_id === block_id);
    if (one) return {...one, plan};
  }
  return undefined;
}

const inUnits = (count = 0, unit = 'day') => `${count} ${unit}${count === 1 ? '' : 's'}`;

const relations = {before_project: 'before project', after_project: 'after project', after_sent: 'after invoice'};

/**
 * Describes a due date that isn't known yet. All other kinds return early, so the last two lines
 * deal with smart dates only: a period of 2, the type week and before_project give “2 weeks before
 * project (TBD)”.
 */
function unknownDate(rule: PaymentRule) {
  const {date_calc_type, smart_date_period, smart_date_period_type, smart_date_period_relation} = rule;
  if (date_calc_type === 'project_date') return 'Project date (TBD)';
  if (date_calc_type === 'midway') return 'Midway (TBD)';
  if (date_calc_type === 'milestone') {
    return rule.milestone_title ? `After “${rule.milestone_title}” (TBD)` : 'Milestone (TBD)';
  }
  if (date_calc_type !== 'smart_date') return 'TBD';
  const relation = relations[smart_date_period_relation ?? 'after_project'];
  return `${inUnits(smart_date_period, smart_date_period_type)} ${relation} (TBD)`;
}

/**
 * A stored date wins. The rule is put into words only if formatDay has nothing to show.
 */
export const formatDueDate = ({rule, payment}: PlannedPayment) => formatDay(payment.due_date) || unknownDate(rule);

/**
 * Returns the first fault as a sentence, or an empty text. The sum is checked before the sizes, so
 * a plan with both faults reports only the sum.
 */
function scheduleFault(plan: PlannedPayment[], total: number) {
  if (!addsUp(plan, total)) return `Payments add up to ${money(sumOf(plan))}, but the total is ${money(total)}.`;
  // Only open payments can still be edited, so a small one that isn't open is no fault. A total of
  // 0 is exempt, or a free invoice could never pass.
  const isTooSmall = total > 0 && plan.some(({payment}) => isOpen(payment) && payment.amount < MIN_PAYMENT);
  return isTooSmall ? 'Each payment has to be at least $0.50.' : '';
}

/**
 * Undoing is offered only for a manual payment without a refunded amount. Reminders depend on
 * isAsked, which the caller sets to false for an unpublished file or a plan that is still ahead.
 */
function actionsFor(payment: Payment, isAsked: boolean) {
  const {allow_send_reminder} = paymentResponse(payment, isAsked);
  return {
    isEditable: isOpen(payment),
    isDeletable: isOpen(payment),
    shouldShowViewReceipt: payment.is_paid,
    shouldShowUndoMarkAsPaid: payment.is_paid && payment.is_manual && !payment.refund_data?.refunded_amount,
    shouldShowMarkAsRefunded: isRefundable(payment),
    shouldShowSendReminder: allow_send_reminder,
  };
}

type Around = {plan: PlannedPayment[]; total: number; isAhead: boolean; shown: Shown};

function paymentReport(
  one: PlannedPayment,
  index: number,
  {plan, total, isAhead, shown: {revision, file, records}}: Around,
) {
  const {block, rule, payment} = one;
  const {charge} = invoiceIn(revision);
  const client = billedTo({records, file, revision});
  // The same payment in the revision that revisionOf(file, true) returns, where its amount can
  // differ from the one shown here. If it isn't found there, the shown payment is used instead.
  const asked = paymentsOf(revisionOf(file, true)).find(({_id}) => _id === payment._id);
  // While the plan is ahead, an open payment reads UNPAID whatever paymentStatus would say.
  // Without a charge date, isJustPaid is false, because Date.parse('') is NaN and comparing with
  // NaN is false.
  return {
    blockId: block.block_id,
    paymentId: payment.invoice_id,
    paymentIndex: index + 1,
    paymentStatus: isAhead && isOpen(payment) ? 'UNPAID' : paymentStatus(payment),
    amount: payment.amount,
    askedAmount: asked?.amount ?? payment.amount,
    amountCalcType: isEqualPart(one) ? 'divide_equally' : (rule.amount_calc_type ?? 'fixed'),
    percentage: rule.amount_calc_type === 'percentage' ? rule.percentage : shareOf(payment.amount, total),
    remainedMaxCustom: mostFor(plan, total, one),
    isExtra: isExtra(plan, total, one),
    refundedAmount: returnedOf(payment),
    gratuity: payment.tip_paid,
    methodType: methodOf(payment),
    paidAt: payment.charge_date,
    paidOn: payment.charge_date && dayOf(payment.charge_date),
    isJustPaid: Date.now() - Date.parse(payment.charge_date ?? '') < MS_PER_DAY,
    dueDate: formatDueDate(one),
    dueOn: payment.due_date,
    dateCalcType: rule.date_calc_type ?? 'fixed',
    smartDatePeriod: rule.smart_date_period,
    smartDatePeriodType: rule.smart_date_period_type,
    smartDatePeriodRelation: rule.smart_date_period_relation,
    isMilestone: rule.date_calc_type === 'milestone',
    milestoneDetails: {completedDate: rule.completed_on ?? null, remindersList: payment.reminders ?? []},
    isAutoPay: charge?.content?.allow_autopay === true && isOpen(payment),
    autoPay: {
      title: 'Autopay is on',
      description: `${client?.first_name ?? 'Your client'} is charged on the due date.`,
    },
    bottomText: '',
    // A payment of 0 can be marked as paid, but only once the client has chosen services.
    shouldShowMarkAsPaid: isOwed(asked ?? payment) || (isOpen(payment) && !payment.amount && !isChoiceAhead(revision)),
    ...actionsFor(payment, file.first_published_at !== null && !isAhead),
  };
}

/**
 * Gives a percentage to payments whose rule has none: 250 of 1,000 is 25. A total of 0 gives 0,
 * since dividing by it would yield NaN or Infinity.
 */
const shareOf = (amount: number, total: number) => (total ? roundToCents((amount / total) * 100) : 0);

export function scheduleReport(block: Block, shown: Shown): Report {
  const {revision, file, records} = shown;
  const plan = planOf(shown, block);
  const isRecurring = block.type === 'recurring_schedule_block';
  // A disabled schedule also reports no fault.
  const isDisabled = isRecurring || isChoiceAhead(revision);
  // Only a payment schedule is measured against the invoice. Any other block is its own total, so
  // a single payment of 80 has a share of 100.
  const total = block.type === 'payment_schedule_block' ? invoiceTotals(revision).grand_total : sumOf(plan);
  const isAhead = block.type === 'payment_schedule_block' && isPlanAhead(revision);
  return {
    isPaymentScheduleBlockDisabled: isDisabled,
    isPlanAhead: isAhead,
    isPublished: file.first_published_at !== null,
    currency: records.get(companies, file.company_id)?.currency ?? 'USD',
    chargeBlockId: invoiceIn(revision).charge?.block_id,
    grandTotal: total,
    errorMessage: isDisabled ? '' : scheduleFault(plan, total),
    paymentBlocks: plan.map((one, index) => paymentReport(one, index, {plan, total, isAhead, shown})),
  };
}

/**
 * The payer's name that is stored with the payment comes first, so a receipt keeps it even if the
 * invoice bills someone else by now.
 */
function partiesOf({records, file, revision}: Shown, payment: Payment) {
  const company = records.get(companies, file.company_id);
  const client = billedTo({records, file, revision});
  return {
    company,
    owner: records.get(users, company?.owner_id),
    payer: payment.payment_payer_name ?? client?.full_name ?? '',
    event: records.get(projects, file.workspace_id ?? undefined)?.event,
  };
}

/**
 * For a manual payment, the method is what charge_description says. For others, the field on the
 * payment itself wins over the nested one.
 */
const methodOf = ({is_manual, charge_description, payment_method_type, payment_method}: Payment) =>
  formatPaymentMethod(is_manual ? charge_description : (payment_method_type ?? payment_method?.payment_method_type));

export function receiptOf(shown: Shown, {payment, plan}: {payment: Payment; plan: PlannedPayment[]}): Report {
  const {company, owner, payer, event} = partiesOf(shown, payment);
  return {
    fullName: owner?.full_name ?? '',
    companyName: company?.company_name ?? '',
    companyTypeName: company?.company_type_name ?? '',
    email: owner?.email ?? '',
    billTo: payer,
    projectName: event?.event_name ?? '',
    type: event?.event_type ?? '',
    date: formatDay(event?.event_date),
    time: event?.event_time_start ?? '',
    location: event?.event_location ?? '',
    title: shown.file.title,
    invoiceId: payment.invoice_id,
    chargeDate: formatDay(payment.charge_date),
    dueDate: formatDay(payment.due_date),
    paymentMethodType: methodOf(payment),
    numberOfPaymentsPaid: plan.filter(one => one.payment.is_paid).length,
    invoiceAmount: payment.amount,
    gratuity: payment.tip_paid,
    total: payment.grand_total,
    refundedAmount: returnedOf(payment),
  };
}

/**
 * Being unpaid is checked first, because only a paid payment has a method or a fee to speak of.
 */
function chargeInWords({is_paid, is_manual, qn_transaction_fee_amount: fee}: Payment) {
  if (!is_paid) return 'Nothing has been charged yet.';
  return is_manual ? 'Paid to you directly, without a fee.' : `A fee of ${money(fee)} is taken from the deposit.`;
}

export function detailsOf(shown: Shown, {payment, plan}: {payment: Payment; plan: PlannedPayment[]}): Report {
  return {
    paymentIndex: payment.payment_index,
    numOfPaymentsOfTotal: plan.length,
    paymentAmount: payment.amount,
    gratuity: payment.tip_paid,
    isPaid: payment.is_paid,
    paymentStatus: paymentStatus(payment),
    paymentId: payment.invoice_id,
    payerName: partiesOf(shown, payment).payer,
    methodType: methodOf(payment),
    dueDate: formatDay(payment.due_date),
    chargeDate: formatDay(payment.charge_date),
    depositDate: formatDay(payment.estimated_payout_date?.slice(0, 10)),
    reminders: payment.reminders ?? [],
    chargeText: chargeInWords(payment),
    chargeNotes: payment.charge_notes ?? '',
  };
}
