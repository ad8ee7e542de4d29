/*
 * Loads a project again and brings what depends on it up to date. `workspaceRefreshing` does so
 * step by step and lets failures through, while `refreshSpecificWorkspace` turns a failed load
 * into an action for the screen. Both share `refreshPipeline`, which updates the stages before it
 * announces them.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {WORKSPACE_ACTION} from '@/constants/AppConstants/WORKSPACE_ACTION';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import {AppEventBus} from '@/core/AppEventBus';
import type {RequestError} from '@/core/RequestError';
import {tryAndLog} from '@/core/tryAndLog';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {PipelineStagesController} from '../PipelineStagesController';
import {getWorkspace, isGone} from './fetching';
import {refreshQuietly} from './focus';
import {getWorkspaceModalData} from './screenData';

const REFUSED = 1001;

async function refreshPipeline() {
  await PipelineStagesController.updatePipelineStages();
  await AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
}

/** Reloads a project, its open screen and the pipeline. */
export async function workspaceRefreshing({id}: Pick<NonRealmWorkspace, 'id'>) {
  // A failure here rejects and leaves the screen and the pipeline untouched.
  await getWorkspace(id);
  refreshQuietly();
  await refreshPipeline();
}

type ScreenData = ReturnType<typeof getWorkspaceModalData> & {isLoadingCompleted: string};
type ScreenAction = {action: string; entity?: ScreenData};

/** Reloads a project, and returns what its screen must do then. */
export async function refreshSpecificWorkspace(
  workspace: NonRealmWorkspace | null | undefined,
  selectedView?: string,
  openedStageId?: string,
): Promise<ScreenAction[]> {
  // Stands before the `try`, so it rejects instead of becoming an action.
  if (!workspace) throw {error: 'workspace does not exist'};
  // Read before the load: if that updates the same object, a later comparison would see the new
  // value on both sides.
  const wasArchived = workspace.isArchived;
  const reload = (project: NonRealmWorkspace, isLoadingCompleted: string) => [
    {
      action: WORKSPACE_ACTION._RELOAD,
      entity: {...getWorkspaceModalData(project, {selectedView}), isLoadingCompleted},
    },
  ];
  try {
    const project = await getWorkspace(workspace.id);
    const actions = reload(project, SCREEN_STATES._IDLE);
    void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FILE_LIST_);
    // Without an `openedStageId`, a project that has a stage counts as moved, so the pipeline is
    // refreshed.
    if (wasArchived !== project.isArchived || openedStageId !== project.stageId) {
      void tryAndLog('The stages after a refreshed project', refreshPipeline);
    }
    return actions;
  } catch (failure) {
    if (isGone(failure)) return [{action: WORKSPACE_ACTION._DELETED}];
    if ((failure as RequestError)?.error === REFUSED) return [{action: WORKSPACE_ACTION._NONE}];
    // Any other failure shows the project as the caller passed it, in the error state.
    return reload(workspace, SCREEN_STATES._ERROR);
  }
}
