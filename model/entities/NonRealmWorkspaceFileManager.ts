import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {NonRealmWorkspaceFile} from './NonRealmWorkspaceFile';

export class NonRealmWorkspaceFileManager extends NonRealmBaseManager<NonRealmWorkspaceFile> {
  static readonly instance = new NonRealmWorkspaceFileManager();
  readonly MODEL_NAME = 'NonRealmWorkspaceFile';

  getModelWrapper() {
    return NonRealmWorkspaceFile;
  }

  updatePaymentMethodSetting(file: NonRealmWorkspaceFile, answer: RawRecord) {
    file.acceptedPaymentMethod = readRaw(answer, 'acceptedPaymentMethod');
  }

  updateGratuitySetting(file: NonRealmWorkspaceFile, answer: RawRecord) {
    file.allowGratuity = readRaw(answer, 'allowGratuity');
    this._getEntities().set(file.id, file);
  }
}
