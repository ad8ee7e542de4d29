import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmRecurringPayment} from './NonRealmRecurringPayment';

export class NonRealmRecurringPaymentManager extends NonRealmBaseManager<NonRealmRecurringPayment> {
  static readonly instance = new NonRealmRecurringPaymentManager();
  readonly MODEL_NAME = 'NonRealmRecurringPayment';

  getModelWrapper() {
    return NonRealmRecurringPayment;
  }
}
