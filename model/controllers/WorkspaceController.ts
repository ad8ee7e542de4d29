import {debounce} from 'es-toolkit/function/debounce';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {HANDLE_WORKSPACE} from '@/constants/AppConstants/HANDLE_WORKSPACE';
import {Log} from '@/core/Log';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {BaseController} from './BaseController';
import {features} from './features';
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

const SHORTEST_SEARCH = 3;
const BURST_IN_MS = 300;

/** Projects, which the server calls workspaces: their data, their way through the pipeline, their people and letters. */
export class WorkspaceController extends BaseController {
  private static _instance?: WorkspaceController;

  static get instance() {
    WorkspaceController._instance ??= new WorkspaceController();
    return WorkspaceController._instance;
  }

  _debounceCreateProject = debounce((creation: Creation) => void _createProject(creation), BURST_IN_MS);

  addListeners() {
    this.addListener(HANDLE_WORKSPACE, this._handleWorkspaceEvent);
    this.addListener(EVENT.WORKSPACE._LAST_ACTIVITY_DATE_UPDATED, this._updateLastActivityDate);
  }

  _handleWorkspaceEvent = (payload: WorkspaceRequest) => {
    const {_ARCHIVE, _SEND_MESSAGE, _SEND_MESSAGE_AND_ARCHIVE, _MOVE_TO_STAGE, _CREATE} = EVENT.HANDLE_WORKSPACE_EVENTS;
    switch (payload.type) {
      case _ARCHIVE:
        return _archiveWorkspace(payload);
      case _SEND_MESSAGE:
      case _SEND_MESSAGE_AND_ARCHIVE:
        return _sendMessageWrapper(payload);
      case _MOVE_TO_STAGE:
        return _moveWorkspaceToStage(payload);
      case _CREATE:
        return this._debounceCreateProject(payload);
    }
  };

  _updateLastActivityDate = (workspaceId: string) => {
    Log.log(`_updateLastActivityDate ${workspaceId}`);
    NonRealmWorkspaceManager.instance.updateWorkspaceLastActivityDate(workspaceId);
  };

  workspaceAddedToFocus = (workspaceId: string) => {
    workspacesInFocus.unshift(workspaceId);
  };
  workspaceRemovedFromFocus = () => {
    workspacesInFocus.shift();
  };
  isSomeWorkspaceInFocus = () => workspacesInFocus.length > 0;
  _refreshSomeWorkspace = refreshSomeWorkspace;

  static generateListenerName = generateListenerName;

  static getWorkspaceById(workspaceId?: string | null) {
    return NonRealmWorkspaceManager.instance.getById(workspaceId);
  }

  async getWorkspaceWrapper(workspaceId: string) {
    return WorkspaceController.getWorkspaceById(workspaceId) ?? getWorkspace(workspaceId);
  }

  getWorkspaceByEvent(eventId: string) {
    return NonRealmWorkspaceManager.instance.searchWorkspacesByEventId(eventId);
  }

  static getWorkspaceByEventId = getWorkspaceByEventId;

  getPrimaryClient(workspaceId: string) {
    return WorkspaceController.getWorkspaceById(workspaceId)?.getPrimaryClient(UserStoreAccessors.getConnectedUser());
  }

  static getEventName(workspaceId?: string | null) {
    return workspaceId ? WorkspaceController.getWorkspaceById(workspaceId)?.eventName : 'Draft';
  }

  isShowInquiryPage = isShowInquiryPage;

  static async getProjectsByString(text: string) {
    if (text.length < SHORTEST_SEARCH) return [];
    const hits = await WorkspaceService.getProjectsByString(text);
    return hits.map(({properties}) => ({
      eventName: properties.event_name,
      workspaceId: properties.workspace_id,
      eventId: properties.event_id,
    }));
  }

  getWorkspace = getWorkspace;
  getWorkspaceFeed = getWorkspaceFeed;
  getWorkspaceAttachments = getWorkspaceAttachments;
  getWorkspaceAndAttachments = getWorkspaceAndAttachments;
  refreshSpecificWorkspace = refreshSpecificWorkspace;

  static getWorkspaceModalData = getWorkspaceModalData;
  static getMoveWorkspaceToStageData = getMoveWorkspaceToStageData;
  static getSmallImage = getSmallImage;
  static getHighDefImage = getHighDefImage;

  /** The project must be in the model. */
  static async showWorkspaceById(
    componentId: string | undefined,
    workspaceId: string,
    appPath?: string,
    selectedView?: string,
    order?: string,
    isNewInquiry?: boolean,
  ) {
    const workspace = WorkspaceController.getWorkspaceById(workspaceId);
    if (!workspace) return;
    await features.projects.showWorkspaceModal({
      componentId,
      workspace,
      appPath,
      selectedView,
      order,
      isNewInquiry,
    });
  }

  static async sendFileEmailPreview(fileId: string) {
    await features.files.sendFileEmailPreview(fileId);
    await PipelineStagesController.updatePipelineStages();
  }

  createProject = createProject;

  _moveWorkspaceToStage = _moveWorkspaceToStage;
  static localMoveWorkspaceToStage = localMoveWorkspaceToStage;
  _archiveWorkspace = _archiveWorkspace;
  static archiveWorkspace = archiveWorkspace;
  static unArchiveWorkspace = unArchiveWorkspace;
  removeWorkspace = removeWorkspace;

  addMemberToWorkspace = addMemberToWorkspace;
  removeParticipantFromWorkspace = removeParticipantFromWorkspace;

  markSingleFeedItemAsSeen = markSingleFeedItemAsSeen;
  markFeedItemsAsSeen = markFeedItemsAsSeen;
  resetLocalCache = seenQueue.resetLocalCache;
}
