import {useCallback, useEffect} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {LoadState} from '@/constants/LoadState';
import {showWorkspaceWithJsonData} from '@/controllers/Projects/openProject';
import {PipelineProjectsController} from '@/controllers/Projects/PipelineProjectsController';
import {showSortBy} from '@/controllers/Projects/projectSheets';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {UserController} from '@/model/controllers/UserController';
import {notices} from '@/navigation/notices';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {useOnMount} from '@/src/app/Components/useOnMount';
import type {PipelineProjectRow, SortParams} from '@/stores/ProjectsStore';
import {rootStore} from '@/stores/rootStore';
import {usePipelineStage} from './usePipelineStage';

const MS_UNTIL_THE_REST = 1000;
const MS_UNTIL_TRACKED = 500;

export const LOAD_FAILED = 'Projects could not be loaded';

const track = (action: string, properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, properties);

const onProjectPressed = (row: PipelineProjectRow) => void showWorkspaceWithJsonData(row, 'rowPress', {isRecord: true});

/** A list that is on screen stays there when its refresh fails, so a notice tells of it. */
async function refresh(stageId: string) {
  await PipelineProjectsController.reload(stageId);
  const {loadStates, projectsByStage} = rootStore.projectsStore;
  if (loadStates[stageId] === LoadState.FAILED && projectsByStage[stageId]?.length) {
    notices.failure(LOAD_FAILED, () => refresh(stageId));
  }
}

function loadMore(stageId: string) {
  if (PipelineProjectsController.didLoadAllStage(stageId)) return;
  Log.log('onEndOfListReach - fetching more projects');
  void PipelineProjectsController.fetchProjects(stageId, true);
}

/** What the member sees of the pipeline: the projects of one stage in the order of their choice. */
export function usePipelineViewController() {
  const {selectedStageId, setSelectedStageId, loadState, areMissing} = usePipelineStage();
  const {sortParams} = rootStore.projectsStore;
  const projects = PipelineProjectsController.getProjectsByStageId(selectedStageId);

  useOnMount(() => {
    const user = UserController.instance.getConnectedUser();
    const timer = setTimeout(() => UserController.instance.pipelineViewLoaded(user), MS_UNTIL_THE_REST);
    return () => clearTimeout(timer);
  });

  // The first tap on a project then waits for no script.
  const hasRows = projects.length > 0;
  useEffect(() => {
    if (hasRows) Navigation.prepare(PrivateRoutes.Project, PublicRoutes.NavBarMoveToStage);
  }, [hasRows]);

  const sort = (change: Partial<SortParams>) =>
    PipelineProjectsController.updateSortParams({...rootStore.projectsStore.sortParams, ...change});

  // The same function until another stage is selected: the stages do not redraw for every page of the list.
  const onStagePress = useCallback(
    async (stageId: string, stageName: string) => {
      Log.log(`onStagePress - currentStage: ${selectedStageId} newStage: ${stageId}`);
      if (stageId === selectedStageId) return;
      setSelectedStageId(stageId);
      await PipelineProjectsController.fetchIfNeeded(stageId);
      await wait(MS_UNTIL_TRACKED);
      track('choose_pipeline_sort_type', {stage_name: stageName});
    },
    [selectedStageId, setSelectedStageId],
  );

  const hasFailed = loadState === LoadState.FAILED;

  return {
    loadState,
    hasFailed,
    isWaiting: !projects.length && (areMissing || loadState === LoadState.FETCHING),
    selectedStageId,
    sortByTitle: sortParams.sortBy.displayName,
    sortIsAscending: sortParams.isAscending,
    projects,
    onProjectPressed,

    onStagePress,

    async onRefresh() {
      if (loadState === LoadState.FETCHING) return;
      Log.log('onRefresh - reloading pipeline data');
      await refresh(selectedStageId);
    },

    onEndOfListReach() {
      if (loadState === LoadState.IDLE) loadMore(selectedStageId);
    },
    onLoadMoreAgain:
      hasFailed && !PipelineProjectsController.didLoadAllStage(selectedStageId)
        ? () => loadMore(selectedStageId)
        : undefined,

    onSortByPressed: () =>
      void showSortBy(sortBy => {
        if (sortBy.key === sortParams.sortBy.key) return;
        sort({sortBy});
        track('pipeline_sort_type_selected', {sort_by: sortBy.selectorName});
      }),

    onSortOrderPressed() {
      const isAscending = !sortParams.isAscending;
      sort({isAscending});
      track('pipeline_sort_order_changed', {sort_by: isAscending});
    },
  };
}
