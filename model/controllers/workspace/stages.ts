/*
 * Moves projects between stages and archives or restores them in the app. `_moveWorkspaceToStage`
 * asks the server first and then changes the stored project, while the other exported functions
 * for moving and archiving send no change to the server. After a project is changed, the stages
 * are updated before the pipeline event goes out, so that listeners find current stages.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {notices} from '@/navigation/notices';
import type {PipelineStage} from '@/stores/PipelineStagesStore';
import {features} from '../features';
import {notifyFailure} from '../notifyFailure';
import {PipelineStagesController} from '../PipelineStagesController';
import {getWorkspace} from './fetching';
import {isWorkspaceInFocus} from './focus';

export type StageMove = {
  workspace?: NonRealmWorkspace;
  newStage: Pick<PipelineStage, 'id'> & Partial<PipelineStage>;
  /**
   * Called after a move that didn't fail, but not if the move fails or the project is already
   * active in that stage.
   */
  onFinish?(): unknown;
};

/** The name of an event about a single project ends with the id of the project. */
export const generateListenerName = <Event extends string>(event: Event, workspaceId: string) =>
  `${event}_${workspaceId}` as const;

const announcePipeline = () => void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);

/** An archived project becomes active again. */
export async function _moveWorkspaceToStage(move: StageMove) {
  const {workspace, newStage, onFinish} = move;
  if (!workspace) {
    Log.log('stageId crash WorkspaceController _moveWorkspaceToStage');
    return;
  }
  const {id: stageId} = newStage;
  // An archived project passes this check even if the stage is the same, since the move also makes
  // it active.
  if (!workspace.getIsArchived() && workspace.stageId === stageId) return;
  if (!newStage.nameCaps) Log.log(`could not find stage with id ${stageId}`);
  const name = newStage.nameCaps || 'stage';

  const notice = notices.ongoing(`Moving to ${name}`);
  features.pushNotifications.ignorePushesForWorkspace(workspace.id);
  try {
    await _innerMoveWorkspaceToStage(workspace, stageId);
  } catch (error) {
    // The retry gets the same `move`, so its `onFinish` still runs if the second attempt works.
    notifyFailure(error, 'Failed to move project stage', () => _moveWorkspaceToStage(move));
    return;
  }
  onFinish?.();
  // If the project is open, its screen gets an event with its own name. Otherwise, a notice tells
  // the member about the move.
  if (isWorkspaceInFocus(workspace.id)) {
    notice.hide();
    const event = generateListenerName(EVENT.WORKSPACE._STAGE_UPDATED_REFRESH, workspace.id);
    void AppEventBus.asyncEmit(event, stageId);
  } else {
    notices.success(`Project moved to ${name}`);
  }
  announcePipeline();
}

/** Rejects only if the project wasn't moved. */
async function _innerMoveWorkspaceToStage(workspace: NonRealmWorkspace, stageId: string) {
  Log.debug('_innerMoveWorkspaceToStage', workspace.id, stageId);
  if (!stageId) return;
  // Comes before the local change, so a refused move leaves the stored project as it was.
  await WorkspaceService.moveWorkspaceToStage(workspace, stageId);
  NonRealmWorkspaceManager.instance.hardMoveToStage(workspace, stageId, false);
  // The project has already moved by now. If this failure got out, the member would be told that
  // the move failed and be offered a retry.
  await tryAndLog('The stages after a move', PipelineStagesController.updatePipelineStages);
}

/** Called for a push message about a project that was moved. The server already knows, so this only updates the app. */
export async function localMoveWorkspaceToStage(workspaceId: string, stageId: string) {
  if (!stageId) return;
  const held = NonRealmWorkspaceManager.instance.getById(workspaceId);
  if (held) {
    await changeLocally(held, stageId, false);
    return;
  }
  // The fetched project brings its own stage, so no local move follows. A different stage than the
  // push message named is only logged, and the fetched one stays.
  const fetched = await getWorkspace(workspaceId);
  if (!fetched.isArchived) announcePipeline();
  if (fetched.stageId !== stageId) {
    Log.log('Warning: inconsistency between expected workspace stage and actual saved stage', stageId, fetched.stageId);
  }
}

export const archiveWorkspace = (workspaceId: string) => setArchived(workspaceId, true);
export const unArchiveWorkspace = (workspaceId: string) => setArchived(workspaceId, false);

/**
 * A project that the app doesn't hold is ignored. One that it holds keeps its stage.
 */
async function setArchived(workspaceId: string, isArchived: boolean) {
  const held = NonRealmWorkspaceManager.instance.getById(workspaceId);
  if (held) await changeLocally(held, held.stageId, isArchived);
}

/**
 * Unlike in a move by the member, a failed update of the stages rejects here, and the pipeline
 * event isn't sent.
 */
async function changeLocally(workspace: NonRealmWorkspace, stageId: string | undefined, isArchived: boolean) {
  NonRealmWorkspaceManager.instance.hardMoveToStage(workspace, stageId, isArchived);
  await PipelineStagesController.updatePipelineStages();
  announcePipeline();
}
