import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmFlow} from './NonRealmFlow';

export class NonRealmFlowsManager extends NonRealmBaseManager<NonRealmFlow> {
  static readonly instance = new NonRealmFlowsManager();
  readonly MODEL_NAME = 'NonRealmFlow';

  getModelWrapper() {
    return NonRealmFlow;
  }
}
