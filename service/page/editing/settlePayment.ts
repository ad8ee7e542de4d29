import {amountsOf, invoiceTotals, scheduleOf} from '../../records/invoices';
import {isOpen, type Payment} from '../../records/payments';
import {type Revision, revisionOf} from '../../records/smartFiles';
import {bringBackPaid} from './bringBack';
import type {Edit} from './Edit';
import {balancePlan} from './reckon';
import {setRule} from './schedule';

type Place = Pick<Edit, 'records' | 'file' | 'everywhere'>;

/** Owed again, a payment asks for what it did, also where its rule would make another sum of it by now. */
function keepAmount(revision: Revision, {_id, amount}: Payment) {
  const plan = scheduleOf(revision);
  const owed = plan.find(({payment}) => payment._id === _id);
  if (!owed || amountsOf(plan, invoiceTotals(revision).grand_total).get(owed.block) === amount) return;
  setRule(owed, {amount_calc_type: 'fixed', fixed_amount: amount});
}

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
  if (isOpen(payment) === isOpen(settled(payment))) return;
  if (!isOpen(payment)) return everywhere(revision => keepAmount(revision, payment));

  const seen = revisionOf(file, true);
  everywhere((revision, isSeen) => {
    if (isSeen) return;
    for (const source of [seen, file]) bringBackPaid(source, revision, file.recurring_payments);
    balancePlan({records, file, revision});
  });
}
