/*
 * Keeps the projects in one shared manager and adds local changes, a search by event and the
 * removal of their offline pages.
 */
import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import type {RawRecord} from './base/RawRecord';
import {NonRealmOfflineFileManager} from './NonRealmOfflineFileManager';
import {NonRealmWorkspace} from './NonRealmWorkspace';

export class NonRealmWorkspaceManager extends NonRealmBaseManager<NonRealmWorkspace> {
  static readonly instance = new NonRealmWorkspaceManager();
  readonly MODEL_NAME = 'NonRealmWorkspace';

  getModelWrapper() {
    return NonRealmWorkspace;
  }

  _createMembers(target: NonRealmWorkspace, people: RawRecord[] | undefined, field: 'members' | 'deletedMembers') {
    target._createMembers(target, people, field);
  }

  /** Changes the project only on this device, and not on the server. */
  hardMoveToStage(workspace: NonRealmWorkspace, stageId = '', isArchived = false) {
    // Omitted arguments are written too, so a call without `isArchived` takes the project out of
    // the archive.
    this.updateProperties(workspace, {stageId, isArchived, eventLastActivityDate: new Date()});
    return workspace;
  }

  updateWorkspaceLastActivityDate(workspaceId: string) {
    const workspace = this.getById(workspaceId);
    // An id that isn't found is ignored.
    if (workspace) workspace.eventLastActivityDate = new Date();
  }

  searchWorkspacesByEventId(eventId: string) {
    return this.getFilteredAll(({event}) => event?.id === eventId);
  }

  deleteWorkspacesOfflineData(workspaces: NonRealmWorkspace[]) {
    const files = workspaces.flatMap(({workspaceFiles = []}) => workspaceFiles);
    // Projects without a file list and files without an offline page add nothing here. The
    // projects and files themselves aren't deleted.
    NonRealmOfflineFileManager.instance.deleteEntities(files.flatMap(({offlineFile}) => offlineFile ?? []));
  }
}
