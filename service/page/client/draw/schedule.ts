import {money} from '../../../records/money';
import type {Draw} from './Drawing';
import {element} from './element';

type Due = {blockId: string; paymentIndex: number; amount: number; dueDate: string; paymentStatus: string};

const QUIET = ['UNPAID', 'UPCOMING'];

/** When what is to be paid. */
export const schedule: Draw = ({block_id}, {view}) => {
  const report = view.reports[block_id];
  const {
    paymentBlocks,
    currency,
    isPaymentScheduleBlockDisabled: isDisabled,
  } = report as {
    paymentBlocks: Due[];
    currency: string;
    isPaymentScheduleBlockDisabled: boolean;
  };
  const isUnknown = isDisabled && paymentBlocks.every(({amount}) => amount === 0);
  return element(
    'div',
    {className: 'schedule'},
    element('h3', {}, paymentBlocks.length === 1 ? 'Payment' : `${paymentBlocks.length} payments`),
    ...paymentBlocks.map(({blockId, amount, dueDate, paymentStatus}) =>
      element(
        'div',
        {className: 'row', attributes: {'data-key': `due ${blockId}`}},
        element(
          'span',
          {},
          dueDate,
          !QUIET.includes(paymentStatus) &&
            element('small', {className: paymentStatus === 'PAID' ? 'done' : ''}, ` ${paymentStatus}`),
        ),
        element('span', {className: 'money'}, isUnknown ? 'TBD' : money(amount, currency)),
      ),
    ),
  );
};
