import {useEffect} from 'react';
import {LoadState} from '@/constants/LoadState';
import {showWorkspaceWithJsonData} from '@/controllers/Projects/openProject';
import {PipelineProjectsController} from '@/controllers/Projects/PipelineProjectsController';
import {Log} from '@/core/Log';
import {notices} from '@/navigation/notices';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {PipelineProjectRow} from '@/stores/ProjectsStore';
import {rootStore} from '@/stores/rootStore';

export const LOAD_FAILED = 'Projects could not be loaded';

const onPress = (row: PipelineProjectRow) => void showWorkspaceWithJsonData(row, 'rowPress', {isRecord: true});

/** A list that is on screen stays there when its refresh fails, so a notice tells of it. */
async function refresh(stageId: string) {
  await PipelineProjectsController.reload(stageId);
  const {loadStates, projectsByStage} = rootStore.projectsStore;
  if (loadStates[stageId] === LoadState.FAILED && projectsByStage[stageId]?.length) {
    notices.failure(LOAD_FAILED, () => refresh(stageId));
  }
}

const stateOf = (stageId: string) => rootStore.projectsStore.loadStates[stageId];

function loadMore(stageId: string) {
  if (PipelineProjectsController.didLoadAllStage(stageId)) return;
  Log.log('onEndOfListReach - fetching more projects');
  void PipelineProjectsController.fetchProjects(stageId, true);
}

/** The projects of a stage, which are asked for whenever they are missing. */
export function useStageProjects(stageId: string) {
  const loadState = stateOf(stageId);
  const projects = PipelineProjectsController.getProjectsByStageId(stageId);
  const hasFailed = loadState === LoadState.FAILED;

  useOnMount(() => void PipelineProjectsController.loadFirst());

  // A new order, another business or a reload of another stage have dropped them; or the new counts tell of some.
  const areMissing = loadState === undefined && PipelineProjectsController.needsProjects(stageId);
  // After every draw: they may have been asked for and dropped again since the last one.
  useEffect(() => {
    if (areMissing) void PipelineProjectsController.fetchIfNeeded(stageId);
  });

  // The first tap on a project then waits for no script.
  const hasRows = projects.length > 0;
  useEffect(() => {
    if (hasRows) Navigation.prepare(PrivateRoutes.Project, PublicRoutes.NavBarMoveToStage);
  }, [hasRows]);

  return {
    projects,
    hasFailed,
    isWaiting: !hasRows && (areMissing || loadState === LoadState.FETCHING),
    isLoadingMore: loadState === LoadState.LOADING_MORE,
    onPress,

    async onRefresh() {
      if (stateOf(stageId) === LoadState.FETCHING) return;
      Log.log('onRefresh - reloading pipeline data');
      await refresh(stageId);
    },

    onEndReached() {
      if (stateOf(stageId) === LoadState.IDLE) loadMore(stageId);
    },
    onLoadMoreAgain:
      hasFailed && !PipelineProjectsController.didLoadAllStage(stageId) ? () => loadMore(stageId) : undefined,
  };
}
