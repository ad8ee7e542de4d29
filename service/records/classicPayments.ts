import type {Records} from '../storage/Records';
import {
  type ClassicFile,
  classicFiles,
  isBookedClassic,
  isBookedVersion,
  statusCode,
  type Version,
} from './classicFiles';
import type {Payment} from './payments';

const paymentsIn = ({content}: Version) => content.payments_container?.payments ?? [];

/** A payment of the latest version that holds it: one under work may have dropped it while the client still owes it. */
export const classicPayment = ({versions}: ClassicFile, id: string) =>
  versions.flatMap(paymentsIn).findLast(({_id, invoice}) => _id === id || invoice === id);

/** How far a file has come by its payments. */
function progressOf({status_type, sent_on}: Version, payments: Payment[]): Version['status_type'] {
  if (!sent_on) return status_type;
  if (payments.every(({is_paid}) => is_paid)) return 'payment_done';
  if (payments.some(({is_paid}) => is_paid)) return 'retainer_paid';
  return statusCode(status_type) >= statusCode('retainer_paid') ? 'payments_seen' : status_type;
}

/** Writes down what became of a payment, in every version that asks for it. */
export function settleClassic(records: Records, file: ClassicFile, id: string, changes: Partial<Payment>) {
  const versions = file.versions.map(version => {
    const {payments_container} = version.content;
    if (!payments_container?.payments.some(({_id}) => _id === id)) return version;
    const payments = payments_container.payments.map(payment =>
      payment._id === id ? {...payment, ...changes} : payment,
    );
    const content = {...version.content, payments_container: {...payments_container, payments}};
    const is_booked = version.sent_on !== null && isBookedVersion({...version, content});
    return {...version, content, is_booked, status_type: progressOf(version, payments)};
  });
  const booked_on = isBookedClassic({...file, versions}) ? (file.booked_on ?? new Date().toISOString()) : null;
  return records.change(classicFiles, file._id, {versions, booked_on});
}
