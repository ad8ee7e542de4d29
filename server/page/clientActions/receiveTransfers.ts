import {sortBy} from 'es-toolkit';
import {later, noonInUtc} from '../../days';
import {clientsOf} from '../../records/clients';
import {dayLater} from '../../records/dueDates';
import {type Payment, paymentStatus} from '../../records/payments';
import {followProgress} from '../../records/progress';
import {paymentsOf, revisionOf, type SmartFile, smartFiles} from '../../records/smartFiles';
import type {Records} from '../../storage/Records';
import {everywhereIn} from '../editing/history';
import {settlePayment} from '../editing/settlePayment';
import {DAYS_TO_PAYOUT} from './pay';
import {type Teller, tellMember} from './tellMember';

/** Clients are told of "3 to 5 days" when they choose how to pay. */
const DAYS_ON_THE_WAY = 5;

/** Whether a transfer that nothing else has become of is here by now. Nobody knows when those without a date began. */
const hasArrived = (payment: Payment) =>
  paymentStatus(payment) === 'PENDING' &&
  !!payment.charge_date &&
  later(new Date(payment.charge_date), DAYS_ON_THE_WAY, 'days') <= new Date();

const arrivedIn = (file: SmartFile) =>
  sortBy([...paymentsOf(revisionOf(file, true)), ...file.recurring_payments].filter(hasArrived), ['charge_date']);

/** Who has paid; a client who has left the project since is known by name alone. */
function payerOf(records: Records, file: SmartFile, {payment_payer_name}: Payment): Teller {
  const full_name = payment_payer_name ?? 'A client';
  const client = clientsOf(records, file).find(one => one.full_name === full_name);
  return client ?? {_id: '', full_name, first_name: full_name};
}

/** Counts bank transfers as paid once they have had their time, and answers the file as it is then. */
export function receiveTransfers(records: Records, opened: SmartFile): SmartFile {
  if (!arrivedIn(opened).length) return opened;
  return records.together(() => {
    // Somebody else may have opened it at the same moment.
    const file = records.get(smartFiles, opened._id);
    const arrived = file ? arrivedIn(file) : [];
    if (!file || !arrived.length) return file ?? opened;
    const place = {records, file, everywhere: everywhereIn(records, file)};
    for (const payment of arrived) {
      const payoutDay = dayLater(String(payment.charge_date), DAYS_ON_THE_WAY + DAYS_TO_PAYOUT, 'days');
      const estimated_payout_date = noonInUtc(payoutDay);
      settlePayment(place, payment, {is_pending: false, is_paid: true, estimated_payout_date});
    }
    const before = file.status;
    followProgress(place);
    if (file.status === 'completed' && before !== 'completed') {
      const facts = {recompleted: file.was_completed === true};
      const payer = payerOf(records, file, arrived[arrived.length - 1]);
      tellMember(records, file, payer, {type: 'flow_completed', activity: facts, notice: facts});
    }
    return records.put(smartFiles, file);
  });
}
