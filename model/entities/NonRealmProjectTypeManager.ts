import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmProjectType} from './NonRealmProjectType';

export class NonRealmProjectTypeManager extends NonRealmBaseManager<NonRealmProjectType> {
  static readonly instance = new NonRealmProjectTypeManager();
  readonly MODEL_NAME = 'NonRealmProjectType';

  getModelWrapper() {
    return NonRealmProjectType;
  }
}
