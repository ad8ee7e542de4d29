import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmFileVersion} from './NonRealmFileVersion';

export class NonRealmFileVersionManager extends NonRealmBaseManager<NonRealmFileVersion> {
  static readonly instance = new NonRealmFileVersionManager();
  readonly MODEL_NAME = 'NonRealmFileVersion';

  getModelWrapper() {
    return NonRealmFileVersion;
  }
}
