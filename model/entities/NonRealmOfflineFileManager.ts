import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmOfflineFile} from './NonRealmOfflineFile';

export class NonRealmOfflineFileManager extends NonRealmBaseManager<NonRealmOfflineFile> {
  static readonly instance = new NonRealmOfflineFileManager();
  readonly MODEL_NAME = 'NonRealmOfflineFile';

  getModelWrapper() {
    return NonRealmOfflineFile;
  }
}
