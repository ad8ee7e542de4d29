import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmPayment} from './NonRealmPayment';

export class NonRealmPaymentManager extends NonRealmBaseManager<NonRealmPayment> {
  static readonly instance = new NonRealmPaymentManager();
  readonly MODEL_NAME = 'NonRealmPayment';

  getModelWrapper() {
    return NonRealmPayment;
  }
}
