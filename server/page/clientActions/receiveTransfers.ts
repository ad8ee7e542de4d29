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
import {notifyMember, type Sender} from './notifyMember';
import {DAYS_TO_PAYOUT} from './pay';

/** When clients choose how to pay, they read "3 to 5 days". */
const DAYS_ON_THE_WAY = 5;

/** Without a date, nobody knows when the transfer began, so it stays pending. */
const hasArrived = (payment: Payment) =>
  paymentStatus(payment) === 'PENDING' &&
  !!payment.charge_date &&
  later(new Date(payment.charge_date), DAYS_ON_THE_WAY, 'days') <= new Date();

const arrivedIn = (file: SmartFile) =>
  sortBy([...paymentsOf(revisionOf(file, true)), ...file.recurring_payments].filter(hasArrived), ['charge_date']);

/** If the client has left the project since, only the name is known. */
function payerOf(records: Records, file: SmartFile, {payment_payer_name}: Payment): Sender {
  const full_name = payment_payer_name ?? 'A client';
  const client = clientsOf(records, file).find(one => one.full_name === full_name);
  return client ?? {_id: '', full_name, first_name: full_name};
}

/** Marks bank transfers as paid after the usual time. Returns the file with these changes. */
export function receiveTransfers(records: Records, opened: SmartFile): SmartFile {
  if (!arrivedIn(opened).length) return opened;
  return records.together(() => {
    // Another request may have done this at the same moment.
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
      notifyMember(records, file, payer, {type: 'flow_completed', activity: facts, notice: facts});
    }
    return records.put(smartFiles, file);
  });
}
