import type {Records} from '../storage/Records';
import {
  activeVersion,
  type ClassicFile,
  classicFiles,
  isBookedClassic,
  isBookedVersion,
  latestVersion,
  statusCode,
  type Version,
} from './classicFiles';
import {isOpen, type Payment} from './payments';

export const paymentsIn = ({content}: Version) => content.payments_container?.payments ?? [];

/**
 * Finds a payment by its id or its invoice number, in the version that clients have, or else in the latest version that
 * contains it.
 */
export const classicPayment = (file: ClassicFile, id: string) =>
  [...file.versions, activeVersion(file)]
    .flatMap(version => (version ? paymentsIn(version) : []))
    .findLast(({_id, invoice}) => _id === id || invoice === id);

export function progressOf({status_type, sent_on}: Version, payments: Payment[]): Version['status_type'] {
  if (!sent_on) return status_type;
  if (payments.every(({is_paid, amount}) => is_paid || amount === 0)) return 'payment_done';
  if (payments.some(({is_paid}) => is_paid)) return 'retainer_paid';
  return statusCode(status_type) >= statusCode('retainer_paid') ? 'payments_seen' : status_type;
}

/** Adds a payment to a plan again, at its old position. */
const withPayment = (payments: Payment[], payment: Payment) =>
  payments.toSpliced(payment.payment_index - 1, 0, payment).map((one, index) => ({...one, payment_index: index + 1}));

/**
 * Saves a payment's new state in every version that contains it. If it was made, it is also added to the latest
 * version, should that one lack it. The versions' status only changes if the payment was made or is open again.
 */
export function settleClassic(records: Records, file: ClassicFile, payment: Payment, changes: Partial<Payment>) {
  const settled = {...payment, ...changes};
  const isNews = settled.is_paid !== payment.is_paid;
  const versions = file.versions.map(version => {
    const {payments_container} = version.content;
    const isHeld = paymentsIn(version).some(({_id}) => _id === payment._id);
    const isMissing = !isHeld && !isOpen(settled) && version === latestVersion(file);
    if (!payments_container || !(isHeld || isMissing)) return version;
    const payments = isMissing
      ? withPayment(payments_container.payments, settled)
      : payments_container.payments.map(one => (one._id === payment._id ? {...one, ...changes} : one));
    const content = {...version.content, payments_container: {...payments_container, payments}};
    const is_booked = version.sent_on !== null && isBookedVersion({...version, content});
    return {...version, content, is_booked, ...(isNews && {status_type: progressOf(version, payments)})};
  });
  const booked_on = isBookedClassic({...file, versions}) ? (file.booked_on ?? new Date().toISOString()) : null;
  return records.change(classicFiles, file._id, {versions, booked_on});
}
