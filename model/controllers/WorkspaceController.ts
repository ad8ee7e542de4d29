/*
 * Gathers the project operations of the modules under workspace into one object, and connects the
 * app's event bus to them. Once addListeners has run, a HANDLE_WORKSPACE event brings a request
 * whose type picks the handler, while a last-activity event goes straight to
 * NonRealmWorkspaceManager. Lookups by id read what that manager holds, and a project that isn't
 * loaded comes back as a missing value. The focus methods change the workspacesInFocus list, which
 * belongs to the focus module, so its order depends on screens entering and leaving in pairs.
 */
import {debounce} from 'es-toolkit/function/debounce';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {HANDLE_WORKSPACE} from '@/constants/AppConstants/HANDLE_WORKSPACE';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {withInstance} from '@/core/withInstance';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {features, type ShowWorkspace} from './features';
import {PipelineStagesController} from './PipelineStagesController';
import {UserStoreAccessors} from './UserStoreAccessors';
import {_createProject, type Creation, createProject} from './workspace/createProject';
import {_archiveWorkspace, removeWorkspace} from './workspace/ending';
import {
  getWorkspace,
  getWorkspaceAndAttachments,
  getWorkspaceAttachments,
  getWorkspaceFeed,
} from './workspace/fetching';
import {refreshSomeWorkspace, workspacesInFocus} from './workspace/focus';
import {getWorkspaceByEventId} from './workspace/getWorkspaceByEventId';
import {getHighDefImage, getSmallImage} from './workspace/headerImages';
import {addMemberToWorkspace, removeParticipantFromWorkspace} from './workspace/members';
import {_sendMessageWrapper} from './workspace/messages/sending';
import {refreshSpecificWorkspace} from './workspace/refreshing';
import {getMoveWorkspaceToStageData, getWorkspaceModalData, isShowInquiryPage} from './workspace/screenData';
import {markFeedItemsAsSeen, markSingleFeedItemAsSeen} from './workspace/seenMarks';
import {seenQueue} from './workspace/seenQueue';
import {
  _moveWorkspaceToStage,
  archiveWorkspace,
  generateListenerName,
  localMoveWorkspaceToStage,
  unArchiveWorkspace,
} from './workspace/stages';
import type {WorkspaceRequest} from './workspace/WorkspaceRequest';

export {checkIsDeletableWorkspace} from './workspace/ending';
export {deleteWorkspaceFeedItem} from './workspace/messages/deleteWorkspaceFeedItem';
export {getWorkspaceParams} from './workspace/screenData';

/**
 * Counted in characters as typed: 'ab' gives an empty result without a request, 'abc' is sent to
 * the server.
 */
const MIN_SEARCH_LENGTH = 3;
const BURST_IN_MS = 300;

const getWorkspaceById = (workspaceId?: string | null) => NonRealmWorkspaceManager.instance.getById(workspaceId);

/**
 * All creations share this one timer, which starts again with each call. Requests at 0, 100 and
 * 200 ms lead to a single _createProject at about 500 ms, with the last request; the earlier ones
 * are dropped, even if their content differs.
 */
const _debounceCreateProject = debounce((creation: Creation) => void _createProject(creation), BURST_IN_MS);

/**
 * Passes on what the handler returns, except that a creation returns before it has started,
 * because it waits for the debounce. A request of another type does nothing.
 */
function _handleWorkspaceEvent(request: WorkspaceRequest) {
  const {_ARCHIVE, _SEND_MESSAGE, _SEND_MESSAGE_AND_ARCHIVE, _MOVE_TO_STAGE, _CREATE} = EVENT.HANDLE_WORKSPACE_EVENTS;
  switch (request.type) {
    case _ARCHIVE:
      return _archiveWorkspace(request);
    case _SEND_MESSAGE:
    // Both types share a handler. It gets the whole request, so the type is still there to tell
    // whether to archive as well.
    case _SEND_MESSAGE_AND_ARCHIVE:
      return _sendMessageWrapper(request);
    case _MOVE_TO_STAGE:
      return _moveWorkspaceToStage(request);
    case _CREATE:
      return _debounceCreateProject(request);
  }
}

function _updateLastActivityDate(workspaceId: string) {
  Log.log(`_updateLastActivityDate ${workspaceId}`);
  NonRealmWorkspaceManager.instance.updateWorkspaceLastActivityDate(workspaceId);
}

/** Projects, which the server calls workspaces. */
export const WorkspaceController = withInstance({
  // Until this has run, neither event reaches the handlers in this module.
  addListeners() {
    AppEventBus.instance.addListener(HANDLE_WORKSPACE, _handleWorkspaceEvent);
    AppEventBus.instance.addListener(EVENT.WORKSPACE._LAST_ACTIVITY_DATE_UPDATED, _updateLastActivityDate);
  },

  // The newest project goes to the front: entering p1 and then p2 gives p2, p1.
  workspaceAddedToFocus(workspaceId: string) {
    workspacesInFocus.unshift(workspaceId);
  },
  // Takes no id and drops the front entry, so the project that came into focus last has to leave
  // first. On an empty list it does nothing.
  workspaceRemovedFromFocus() {
    workspacesInFocus.shift();
  },
  isSomeWorkspaceInFocus: () => workspacesInFocus.length > 0,
  _refreshSomeWorkspace: refreshSomeWorkspace,

  generateListenerName,
  getWorkspaceById,

  // A loaded project is returned as it is, without asking for a newer state. Callers get a promise
  // in both cases.
  async getWorkspaceWrapper(workspaceId: string) {
    return getWorkspaceById(workspaceId) ?? getWorkspace(workspaceId);
  },

  getWorkspaceByEvent: (eventId: string) => NonRealmWorkspaceManager.instance.searchWorkspacesByEventId(eventId),
  getWorkspaceByEventId,

  getPrimaryClient: (workspaceId: string) =>
    getWorkspaceById(workspaceId)?.getPrimaryClient(UserStoreAccessors.getConnectedUser()),

  // 'Draft' stands for a missing or empty id only. The id of a project that isn't loaded gives
  // undefined.
  getEventName: (workspaceId?: string | null) => (workspaceId ? getWorkspaceById(workspaceId)?.eventName : 'Draft'),

  isShowInquiryPage,

  async getProjectsByString(text: string) {
    if (text.length < MIN_SEARCH_LENGTH) return [];
    const hits = await WorkspaceService.getProjectsByString(text);
    // The hits become plain objects and aren't put into the manager, so a found project may still
    // be unknown to getWorkspaceById.
    return hits.map(({properties}) => ({
      eventName: properties.event_name,
      workspaceId: properties.workspace_id,
      eventId: properties.event_id,
    }));
  },

  getWorkspace,
  getWorkspaceFeed,
  getWorkspaceAttachments,
  getWorkspaceAndAttachments,
  refreshSpecificWorkspace,

  getWorkspaceModalData,
  getMoveWorkspaceToStageData,
  getSmallImage,
  getHighDefImage,

  /** Does nothing if the project isn't loaded. */
  async showWorkspaceById(workspaceId: string, options: Omit<ShowWorkspace, 'workspace'>) {
    const workspace = getWorkspaceById(workspaceId);
    // The project is spread last, so nothing in the options can replace it.
    if (workspace) await features.projects.showWorkspaceModal({...options, workspace});
  },

  async showShowCase() {
    // Imported on demand, so that the gallery's code isn't loaded before someone opens it.
    const {showShowCase} = await import('@/src/gallery/showShowCase');
    await showShowCase();
  },

  async sendFileEmailPreview(fileId: string) {
    await features.files.sendFileEmailPreview(fileId);
    // Runs only after the file was sent, since a failed sending rejects first. The method is
    // passed without its object, so it mustn't rely on `this`.
    await tryAndLog('Refreshing the stages', PipelineStagesController.updatePipelineStages);
  },

  createProject,

  _moveWorkspaceToStage,
  localMoveWorkspaceToStage,
  _archiveWorkspace,
  archiveWorkspace,
  unArchiveWorkspace,
  removeWorkspace,

  addMemberToWorkspace,
  removeParticipantFromWorkspace,

  markSingleFeedItemAsSeen,
  markFeedItemsAsSeen,
  resetLocalCache: seenQueue.resetLocalCache,
});
