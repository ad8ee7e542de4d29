/*
 * Checks which receipt and which bill a client sees for a given payment plan. Each case is turned
 * into a view with a schedule and a pay block, which then goes through `receiptFor` and
 * `paymentsFor`. Payments are identified by their position in the plan.
 */
import {expect, test} from 'vitest';
import {makeRevision} from '../../../records/smartFilePages';
import type {View} from '../../protocol';
import {type Payment, paymentsFor, receiptFor} from './payments';

/**
 * Without `isEditable`, a payment can't be chosen as the one that is due.
 */
const made = (paymentStatus: string, given: Partial<Payment> = {}): Partial<Payment> => ({paymentStatus, ...given});
const open = (paymentStatus: string, given: Partial<Payment> = {}) => made(paymentStatus, {isEditable: true, ...given});
/**
 * There is no `dateCalcType` here, so a payment without a day is sorted last.
 */
const on = (dueOn: string | null) => open('UNPAID', {dueOn});
const longAgo = made('PAID', {paidAt: '2026-01-05T12:00:00.000Z'});
/**
 * `isJustPaid` keeps the receipt on screen even if another payment is overdue.
 */
const justNow = made('PENDING', {paidAt: '2026-03-05T12:00:00.000Z', isJustPaid: true});

// `receipt` and `due` are positions in `plan`, and -1 stands for none. `early` is the id of the
// payment asked for, so '1' means the second one.
test.each([
  {case: 'a bill before anything is paid', plan: [open('UNPAID')], receipt: -1, due: 0},
  {case: 'what was paid until the next one is due', plan: [longAgo, open('UNPAID')], receipt: 0, due: 1},
  {case: 'the next bill once it is due', plan: [longAgo, open('DUE TODAY')], receipt: -1, due: 1},
  {case: 'the latest payment, even if more is late', plan: [justNow, longAgo, open('OVERDUE')], receipt: 0, due: 2},
  {case: 'the next bill when it is asked for', plan: [justNow, open('UNPAID')], early: '1', receipt: -1, due: 1},
  {
    case: 'what is late before what is not',
    plan: [open('UNPAID'), open('DUE TODAY'), open('OVERDUE')],
    receipt: -1,
    due: 2,
  },
  {
    case: 'what comes first, wherever it stands, and what has no day yet last',
    plan: [longAgo, on(null), on('2027-05-01'), on('2027-03-01')],
    receipt: 0,
    due: 3,
  },
  {
    case: 'first what was given no day, and waits for none',
    plan: [open('UNPAID', {dueOn: null, dateCalcType: 'fixed'}), on('2027-03-01')],
    receipt: -1,
    due: 0,
  },
  {
    case: 'the oldest of what is late',
    plan: [open('OVERDUE', {dueOn: '2026-05-01'}), open('OVERDUE', {dueOn: '2026-03-01'})],
    receipt: -1,
    due: 1,
  },
  {case: 'no bill for nothing', plan: [open('UNPAID', {amount: 0}), on(null)], receipt: -1, due: 1},
  {case: 'no bill for what was called off', plan: [longAgo, open('CANCELED')], receipt: 0, due: -1},
  {case: 'nothing as paid that went back', plan: [made('FULL REFUND')], receipt: -1, due: -1},
])('a client sees $case', ({plan, early, receipt, due}) => {
  // `amount` stays undefined unless a case sets it, and only an amount of exactly 0 keeps a
  // payment from being due.
  const paymentBlocks = plan.map((payment, index) => ({blockId: String(index), ...payment}));
  const pieces = [{type: 'payment_schedule_block'}, {type: 'charge_container_block'}];
  const {blocks} = makeRevision([{title: 'Payment', pieces}]);
  const [schedule, charge] = blocks;
  // The payments are in the schedule's report. The pay block's report is empty but has to exist,
  // because `settingsOf` looks for `chargeBlock` in it before it falls back to its defaults.
  const view = {blocks, reports: {[schedule.block_id]: {paymentBlocks}, [charge.block_id]: {}}} as unknown as View;
  const at = (payment?: Payment) => Number(payment?.blockId ?? -1);
  expect(at(receiptFor(view, charge, {entries: {[charge.block_id]: {early}}}))).toBe(receipt);
  expect(at(paymentsFor(view, charge).due)).toBe(due);
});
