import {isOpen, type Payment} from '../../records/payments';
import {revisionOf} from '../../records/smartFiles';
import {bringBack} from './bringBack';
import type {Edit} from './Edit';
import {balancePlan} from './reckon';

type Place = Pick<Edit, 'records' | 'file' | 'everywhere'>;

/**
 * Writes down what became of a payment, for members and clients alike. Once it is made, a draft that had dropped it or
 * asked for another sum goes on from there.
 */
export function settlePayment({records, file, everywhere}: Place, payment: Payment, changes: Partial<Payment>) {
  const settled = (one: Payment) => (one._id === payment._id ? {...one, ...changes} : one);
  everywhere(({variables}) => {
    for (const variable of variables) {
      if (variable.type === 'payment_variable') variable.value = settled(variable.value as Payment);
    }
  });
  file.recurring_payments = file.recurring_payments.map(settled);
  if (!isOpen(payment) || isOpen(settled(payment))) return;

  const seen = revisionOf(file, true);
  everywhere((revision, isSeen) => {
    if (isSeen) return;
    for (const source of [seen, file]) bringBack(source, revision, file.recurring_payments);
    balancePlan({records, file, revision});
  });
}
