import {billedTo, clientNamedIn} from '../../records/clients';
import {amountsOf, bill, billedIdIn, invoiceTotals, noteReturned, overpaidIn, scheduleOf} from '../../records/invoices';
import {isOpen, type Payment} from '../../records/payments';
import {type Revision, revisionOf} from '../../records/smartFiles';
import {isPaidAtAll} from '../reports/invoiceReports';
import {bringBackPaid} from './bringBack';
import type {Edit} from './Edit';
import {balancePlan, recalculate} from './recalculate';
import {setRule} from './schedule';

type Place = Pick<Edit, 'records' | 'file' | 'everywhere'>;

/** A payment that is open again keeps its amount, even if its rule would result in another one by now. */
function keepAmount(revision: Revision, {_id, amount}: Payment) {
  const plan = scheduleOf(revision);
  const owed = plan.find(({payment}) => payment._id === _id);
  if (!owed || amountsOf(plan, invoiceTotals(revision).grand_total).get(owed.block) === amount) return;
  setRule(owed, {amount_calc_type: 'fixed', fixed_amount: amount});
}

/** If an overpaid amount was refunded in the version that clients see, it can be charged for something new. */
function followRefund({records, file, everywhere}: Place) {
  const overpaid = overpaidIn(revisionOf(file, true), !file.first_published_at);
  everywhere((revision, isSeen) => {
    if (isSeen) return void noteReturned(revision, overpaid);
    const isNoted = noteReturned(revision, Math.max(overpaid, overpaidIn(revision, true)));
    if (isNoted) recalculate({records, file, revision});
  });
}

/** After a payment, the invoice keeps the person that it bills, even if people leave or join the project. */
const keepBilled = ({everywhere}: Place, id: string | undefined) =>
  everywhere(revision => {
    if (!billedIdIn(revision)) bill(revision, id);
  });

/** When nothing is paid any more, the invoice again bills the project's client, unless it bills someone else. */
function freeBilled({records, file, everywhere}: Place) {
  const shown = {records, file, revision: revisionOf(file, true)};
  if (isPaidAtAll(shown)) return;
  const client = clientNamedIn(shown);
  everywhere(revision => {
    if (client && billedIdIn(revision) === client._id) bill(revision, undefined);
  });
}

/** If the draft has deleted a payment that was made, or changed its amount, the draft is corrected. */
export function settlePayment({records, file, everywhere}: Place, payment: Payment, changes: Partial<Payment>) {
  const {refund_data} = changes;
  const isMade = isOpen(payment) && !isOpen({...payment, ...changes});
  const billed_id = isMade ? billedTo({records, file, revision: revisionOf(file, true)})?._id : undefined;
  const settled = (one: Payment) =>
    one._id === payment._id
      ? {
          ...one,
          ...changes,
          ...(isMade && {billed_id}),
          ...(refund_data && {refund_data: {...one.refund_data, ...refund_data}}),
        }
      : one;
  everywhere(({variables}) => {
    for (const variable of variables) {
      if (variable.type === 'payment_variable') variable.value = settled(variable.value as Payment);
    }
  });
  file.recurring_payments = file.recurring_payments.map(settled);
  if (refund_data) return followRefund({records, file, everywhere});
  if (isOpen(payment) === isOpen(settled(payment))) return;
  if (!isMade) {
    everywhere(revision => keepAmount(revision, settled(payment)));
    return freeBilled({records, file, everywhere});
  }

  keepBilled({records, file, everywhere}, billed_id);
  const seen = revisionOf(file, true);
  everywhere((revision, isSeen) => {
    if (isSeen) return;
    for (const source of [seen, file]) bringBackPaid(source, revision, file.recurring_payments);
    balancePlan({records, file, revision});
  });
}
