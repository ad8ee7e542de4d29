/*
 * Supplies the pipeline view with the stage from `usePipelineStage`, the sort order from the
 * projects store and the handlers that change them. A press on a stage moves the selection first
 * and then fetches, while a new sort order goes through the projects controller. Once the user is
 * fetched, a delayed call tells the user controller that the view was loaded.
 */
import {useEffect} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {PipelineProjectsController} from '@/controllers/Projects/PipelineProjectsController';
import {showSortBy} from '@/controllers/Projects/projectSheets';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {UserController} from '@/model/controllers/UserController';
import type {SortParams} from '@/stores/ProjectsStore';
import {rootStore} from '@/stores/rootStore';
import {usePipelineStage} from './usePipelineStage';

const MS_UNTIL_THE_REST = 1000;
const MS_UNTIL_TRACKED = 500;

const track = (action: string, properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, properties);

export function usePipelineViewController() {
  const {selectedStageId, setSelectedStageId} = usePipelineStage();
  const {sortParams} = rootStore.projectsStore;

  // `pipelineViewLoaded` stores its data in the record of the member, which has to be loaded first.
  const isMemberThere = rootStore.deepLinkingStore.isUserFetched;
  // Leaving the screen within the second cancels the timer, so `pipelineViewLoaded` isn't called
  // for a view that is gone.
  useEffect(() => {
    if (!isMemberThere) return;
    const load = () => UserController.pipelineViewLoaded(UserController.getConnectedUser());
    const timer = setTimeout(load, MS_UNTIL_THE_REST);
    return () => clearTimeout(timer);
  }, [isMemberThere]);

  // Merges one change into the parameters the store holds at the time of the call. So
  // `{isAscending: false}` keeps the current `sortBy`.
  const sort = (change: Partial<SortParams>) =>
    PipelineProjectsController.updateSortParams({...rootStore.projectsStore.sortParams, ...change});

  return {
    selectedStageId,
    sortByTitle: sortParams.sortBy.displayName,
    sortIsAscending: sortParams.isAscending,

    async onStagePress(stageId: string, stageName: string) {
      Log.log(`onStagePress - currentStage: ${selectedStageId} newStage: ${stageId}`);
      if (stageId === selectedStageId) return;
      setSelectedStageId(stageId);
      await PipelineProjectsController.fetchIfNeeded(stageId);
      // Tracking waits until the fetch is done and another 500 ms have passed. If the fetch
      // throws, nothing is tracked.
      await wait(MS_UNTIL_TRACKED);
      track('choose_pipeline_sort_type', {stage_name: stageName});
    },

    onSortByPressed: () =>
      void showSortBy(sortBy => {
        // Choosing the current order again neither sorts nor tracks.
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
