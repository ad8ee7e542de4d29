import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmAutoPayment} from './NonRealmAutoPayment';

export class NonRealmAutoPaymentManager extends NonRealmBaseManager<NonRealmAutoPayment> {
  static readonly instance = new NonRealmAutoPaymentManager();
  readonly MODEL_NAME = 'NonRealmAutoPayment';

  getModelWrapper() {
    return NonRealmAutoPayment;
  }
}
