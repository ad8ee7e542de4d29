import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmAction} from './NonRealmAction';

export class NonRealmActionManager extends NonRealmBaseManager<NonRealmAction> {
  static readonly instance = new NonRealmActionManager();
  readonly MODEL_NAME = 'NonRealmAction';

  getModelWrapper() {
    return NonRealmAction;
  }
}
