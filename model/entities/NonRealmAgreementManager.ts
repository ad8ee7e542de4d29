import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmAgreement} from './NonRealmAgreement';

export class NonRealmAgreementManager extends NonRealmBaseManager<NonRealmAgreement> {
  static readonly instance = new NonRealmAgreementManager();
  readonly MODEL_NAME = 'NonRealmAgreement';

  getModelWrapper() {
    return NonRealmAgreement;
  }
}
