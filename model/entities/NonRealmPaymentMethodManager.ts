import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmPaymentMethod} from './NonRealmPaymentMethod';

export class NonRealmPaymentMethodManager extends NonRealmBaseManager<NonRealmPaymentMethod> {
  static readonly instance = new NonRealmPaymentMethodManager();
  readonly MODEL_NAME = 'NonRealmPaymentMethod';

  getModelWrapper() {
    return NonRealmPaymentMethod;
  }
}
