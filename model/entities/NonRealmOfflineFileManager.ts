/*
 * Stores the HTML of a file as an offline entity, under an id derived from the file's own.
 */
import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmOfflineFile} from './NonRealmOfflineFile';

type File = {id: string};

export class NonRealmOfflineFileManager extends NonRealmBaseManager<NonRealmOfflineFile> {
  static readonly instance = new NonRealmOfflineFileManager();
  readonly MODEL_NAME = 'NonRealmOfflineFile';

  getModelWrapper() {
    return NonRealmOfflineFile;
  }

  generateIdFromWorkspaceFile({id}: File) {
    // File `f1` gives `f1-offline`, the same on each call, so saving again addresses the same
    // entity.
    return `${id}-offline`;
  }

  createEntityFromWorkspaceFile(file: File, html: string) {
    const id = this.generateIdFromWorkspaceFile(file);
    return this.createOrUpdateEntityNew(id, {id, offline_file: html});
  }
}
