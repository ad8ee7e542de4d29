/*
 * Holds the state of a recurring payment. The raw isCanceled is stored as wasCanceled, since
 * isCanceled is a method here.
 */
import {entityWith} from './base/entityWith';
import {always} from './base/fields';

export class NonRealmRecurringPayment extends entityWith({
  isActive: always<boolean>(),
  wasCanceled: always<boolean>({from: 'isCanceled'}),
}) {
  isRecurringPaymentActive() {
    return Boolean(this.isActive);
  }

  isCanceled() {
    return Boolean(this.wasCanceled);
  }
}
