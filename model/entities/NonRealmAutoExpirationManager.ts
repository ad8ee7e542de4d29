import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmAutoExpiration} from './NonRealmAutoExpiration';

export class NonRealmAutoExpirationManager extends NonRealmBaseManager<NonRealmAutoExpiration> {
  static readonly instance = new NonRealmAutoExpirationManager();
  readonly MODEL_NAME = 'NonRealmAutoExpiration';

  getModelWrapper() {
    return NonRealmAutoExpiration;
  }
}
