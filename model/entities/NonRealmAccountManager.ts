import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmAccount} from './NonRealmAccount';

export class NonRealmAccountManager extends NonRealmBaseManager<NonRealmAccount> {
  static readonly instance = new NonRealmAccountManager();
  readonly MODEL_NAME = 'NonRealmAccount';

  getModelWrapper() {
    return NonRealmAccount;
  }
}
