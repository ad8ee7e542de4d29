/*
 * Holds the workspace files in one shared manager and copies payment settings from server
 * responses onto a file.
 */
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

  updatePaymentMethodSetting(file: NonRealmWorkspaceFile, response: RawRecord) {
    file.acceptedPaymentMethod = readRaw(response, 'acceptedPaymentMethod');
  }

  updateGratuitySetting(file: NonRealmWorkspaceFile, response: RawRecord) {
    file.allowGratuity = readRaw(response, 'allowGratuity');
    // Puts this object into the map under its id, so that lookups by id find the changed file.
    this._getEntities().set(file.id, file);
  }
}
