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

/** If the refresh fails, the old list stays on screen. So a notice informs the member about the failure. */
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

export function useStageProjects(stageId: string) {
  const loadState = stateOf(stageId);
  const projects = PipelineProjectsController.getProjectsByStageId(stageId);
  const hasFailed = loadState === LoadState.FAILED;

  useOnMount(() => void PipelineProjectsController.loadFirst());

  // The projects may have been removed by a new sort order, a change of company, or a reload of another stage. Or the
  // new number of projects shows that there are some to load.
  const areMissing = loadState === undefined && PipelineProjectsController.needsProjects(stageId);
  // Runs after every render, because the projects may have been requested and removed again since the last one.
  useEffect(() => {
    if (areMissing) void PipelineProjectsController.fetchIfNeeded(stageId);
  });

  // Loads the code of the project screen in advance, so that the first tap on a project opens it at once.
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
