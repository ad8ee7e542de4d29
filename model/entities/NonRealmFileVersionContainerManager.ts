import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmFileVersionContainer} from './NonRealmFileVersionContainer';

export class NonRealmFileVersionContainerManager extends NonRealmBaseManager<NonRealmFileVersionContainer> {
  static readonly instance = new NonRealmFileVersionContainerManager();
  readonly MODEL_NAME = 'NonRealmFileVersionContainer';

  getModelWrapper() {
    return NonRealmFileVersionContainer;
  }
}
