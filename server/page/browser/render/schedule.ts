/*
 * Lists the payments of a schedule, each with its day, status, refund and sum. `paymentRow` puts a
 * row together from the small helpers above it, and `payForm` uses the same row and the same
 * `statusOf`, so a change here shows in both places.
 */
import {formatDay} from '../../../days';
import {money} from '../../../records/money';
import {toneOf} from '../../reports/words';
import {element} from './element';
import type {Payment} from './payments';
import type {BlockRenderer} from './RenderContext';

/**
 * These statuses say no more than the date beside them does.
 */
const QUIET = ['UNPAID', 'UPCOMING'];

/** The status of a payment, unless it is just not due yet. */
export const statusOf = ({paymentStatus}: Payment) =>
  !QUIET.includes(paymentStatus) &&
  element('small', {className: toneOf(paymentStatus)}, ` ${paymentStatus.replaceAll('_', ' ')}`);

/**
 * A closed payment shows the day it was paid. An open one, or one without such a day, shows when
 * it is due.
 */
export const dayOfPayment = ({isEditable, paidOn, dueDate}: Pick<Payment, 'isEditable' | 'paidOn' | 'dueDate'>) =>
  (!isEditable && formatDay(paidOn)) || dueDate;

export const refundOf = ({refundedAmount}: Pick<Payment, 'refundedAmount'>, currency: string) =>
  refundedAmount > 0 && element('small', {}, ` ${money(refundedAmount, currency)}`);

/**
 * The "due " before the id keeps this key apart from the one that `renderBlock` gives a block.
 * `sum` can be replaced by words such as "TBD"; if it is undefined, the amount is used.
 */
export const paymentRow = (payment: Payment, currency: string, sum = money(payment.amount, currency)) =>
  element(
    'div',
    {className: 'row', attributes: {'data-key': `due ${payment.blockId}`}},
    element('span', {}, dayOfPayment(payment), statusOf(payment), refundOf(payment, currency)),
    element('span', {className: 'money'}, sum),
  );

export const schedule: BlockRenderer = ({block_id}, {view}) => {
  // The report has to be complete, as there are no defaults here like those in `paymentsFor`.
  const {paymentBlocks, currency, isPlanAhead} = view.reports[block_id] as {
    paymentBlocks: Payment[];
    currency: string;
    isPlanAhead: boolean;
  };
  // When the plan is made ahead, the sums of open payments aren't known yet and show "TBD". Closed
  // payments keep their amounts.
  return element(
    'div',
    {className: 'schedule'},
    element('h3', {}, paymentBlocks.length === 1 ? 'Payment' : `${paymentBlocks.length} payments`),
    ...paymentBlocks.map(payment =>
      paymentRow(payment, currency, isPlanAhead && payment.isEditable ? 'TBD' : undefined),
    ),
  );
};
