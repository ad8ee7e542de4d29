/*
 * Draws a payment schedule from the block's report: a heading that counts the payments, then a row
 * for each with its due date, status and sum. The sum is handed to the row as finished text, so
 * the caller decides between an amount and a placeholder.
 */
import {money} from '../../../records/money';
import {toneOf} from '../../reports/words';
import type {Draw} from './Drawing';
import {element} from './element';
import type {Payment} from './payments';

/**
 * These two statuses add no words to a row; any other is shown beside the date.
 */
const QUIET = ['UNPAID', 'UPCOMING'];

/** What became of a payment, if there is anything to tell. */
export const statusOf = ({paymentStatus}: Payment) =>
  !QUIET.includes(paymentStatus) && element('small', {className: toneOf(paymentStatus)}, ` ${paymentStatus}`);

/** When what is to be paid. */
export const paymentRow = (payment: Payment, sum: string) =>
  element(
    'div',
    {className: 'row', attributes: {'data-key': `due ${payment.blockId}`}},
    element('span', {}, payment.dueDate, statusOf(payment)),
    element('span', {className: 'money'}, sum),
  );

export const schedule: Draw = ({block_id}, {view}) => {
  const {
    paymentBlocks,
    currency,
    isPaymentScheduleBlockDisabled: isDisabled,
  } = view.reports[block_id] as {
    paymentBlocks: Payment[];
    currency: string;
    isPaymentScheduleBlockDisabled: boolean;
  };
  // Disabled with amounts 0 and 0 reads TBD in both rows. With 0 and 500 the real sums are shown,
  // because one amount is already known.
  const isUnknown = isDisabled && paymentBlocks.every(({amount}) => amount === 0);
  return element(
    'div',
    {className: 'schedule'},
    element('h3', {}, paymentBlocks.length === 1 ? 'Payment' : `${paymentBlocks.length} payments`),
    ...paymentBlocks.map(payment => paymentRow(payment, isUnknown ? 'TBD' : money(payment.amount, currency))),
  );
};
