/*
 * Models a payment plan with its list of payments and its automatic and recurring parts. When a
 * raw record arrives, its payments are marked, turned into shared payment entities by their
 * manager and stored here. The query methods then read that stored list.
 */
import {entityWith} from './base/entityWith';
import {always, derived, ownId, part, whenNotNull, whenPresent} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {NonRealmAutoPayment} from './NonRealmAutoPayment';
import {NonRealmAutoPaymentManager} from './NonRealmAutoPaymentManager';
import type {NonRealmPayment, PayableFile} from './NonRealmPayment';
import {NonRealmPaymentManager} from './NonRealmPaymentManager';
import type {NonRealmRecurringPayment} from './NonRealmRecurringPayment';
import {NonRealmRecurringPaymentManager} from './NonRealmRecurringPaymentManager';

export class NonRealmPaymentsContainer extends entityWith({
  id: ownId(),
  title: whenNotNull<string>(),
  payments: derived<NonRealmPayment[]>({initially: []}),
  autoPayment: part<NonRealmAutoPayment>(() => NonRealmAutoPaymentManager.instance, whenPresent),
  recurringPayment: part<NonRealmRecurringPayment>(() => NonRealmRecurringPaymentManager.instance, always),
  isRecurring: always({as: Boolean}),
}) {
  protected relate(raw: RawRecord) {
    // A record without an array of payments leaves the held list as it is.
    const payments = readRaw<RawRecord[]>(raw, 'payments');
    if (Array.isArray(payments)) {
      this.payments = NonRealmPaymentManager.instance.createOrUpdateEntitiesNew(withFirstUnpaid(payments));
    }
  }

  /** Returns the payment with the earliest due date first. This also sorts the stored list. */
  getPayments() {
    // Two payments without a date compare as 0, so they keep their relative order.
    return this.payments.sort((a, b) => dueTime(a) - dueTime(b));
  }

  getNumberOfPayments() {
    return this.payments.length;
  }

  isRecurringPaymentActive(file: Pick<PayableFile, 'isRecurringPayment'>) {
    // Both the file and its plan have to agree; a plan without a recurring part gives false.
    return file.isRecurringPayment() && Boolean(this.recurringPayment?.isRecurringPaymentActive());
  }
}

/** Payments without a due date come last. */
const dueTime = ({dueDate}: NonRealmPayment) => dueDate?.getTime() ?? Number.MAX_SAFE_INTEGER;

function withFirstUnpaid(payments: RawRecord[]): RawRecord[] {
  // "First" means the order in the record, not the due date.
  const firstUnpaid = payments.find(payment => !readRaw(payment, 'isPaid') && !readRaw(payment, 'isPending'));
  // For paid, pending, open, open, the third alone gets true. Comparing the original objects, not
  // the copies, makes this work.
  return payments.map(payment => ({...payment, first_unpaid: payment === firstUnpaid}));
}
