import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmWorkspaceFile} from './NonRealmWorkspaceFile';

export class NonRealmWorkspaceFileManager extends NonRealmBaseManager<NonRealmWorkspaceFile> {
  static readonly instance = new NonRealmWorkspaceFileManager();
  readonly MODEL_NAME = 'NonRealmWorkspaceFile';

  getModelWrapper() {
    return NonRealmWorkspaceFile;
  }
}
