import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmPaymentsContainer} from './NonRealmPaymentsContainer';

export class NonRealmPaymentsContainerManager extends NonRealmBaseManager<NonRealmPaymentsContainer> {
  static readonly instance = new NonRealmPaymentsContainerManager();
  readonly MODEL_NAME = 'NonRealmPaymentsContainer';

  getModelWrapper() {
    return NonRealmPaymentsContainer;
  }
}
