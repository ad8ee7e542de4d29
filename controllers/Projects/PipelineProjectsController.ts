/*
 * Loads the projects of a pipeline stage page by page and keeps them in `rootStore.projectsStore`,
 * which also holds the sort order and a load state for each stage. A fetch reads the order from
 * the store, asks the service for a page, parses the rows and puts the whole list back. Every
 * fetch first gets a check from the store, and drops its result if the check says that the request
 * is outdated. The sort order must therefore be in the store before a fetch starts.
 */
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {LoadState} from '@/constants/LoadState';
import {DatadogLogger} from '@/core/DatadogLogger';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {PipelineService} from '@/model/services/PipelineService';
import type {PipelineProjectRow, SortParams} from '@/stores/ProjectsStore';
import {rootStore} from '@/stores/rootStore';
import {parseProjectsData} from './parseProjectsData';
import {keepSortParams, readSortParams, SERVER_SORT_KEYS} from './projectsSort';

const PAGE = 25;
/** A reload requests as many rows as the list had before, but not more than this. */
const MAX_AT_ONCE = 200;

const {ACTIVE_PROJECTS, ARCHIVED} = PIPELINE;
const PSEUDO_STAGES: string[] = [ACTIVE_PROJECTS._KEY, ARCHIVED._KEY];

/** Undefined until the stages are loaded. */
const countOf = (stageId: string) =>
  PipelineStagesController.getStages().length ? PipelineStagesController.projectsCountByStageId(stageId) : undefined;

/**
 * Rounds up, so a page that lost a row in parsing still counts: 24 rows are 1 page, and the next
 * request asks for page 2.
 */
const pagesOf = (rows: readonly PipelineProjectRow[]) => Math.ceil(rows.length / PAGE);

/**
 * The two pseudo stages have no id on the server, so `stage_id` is left out for them. The archive
 * is chosen by `show_archive` instead.
 */
function paramsOf(stageId: string, page: number, perPage: number) {
  const {sortBy, isAscending} = rootStore.projectsStore.sortParams;
  return {
    page,
    perPage,
    sort_by: SERVER_SORT_KEYS[sortBy.key],
    sort_desc: isAscending, // despite its name, `true` reverses the usual order, as the arrow up does
    show_archive: stageId === ARCHIVED._KEY,
    extended_results: true,
    mobile_lean_format: true,
    show_untracked: false,
    ...(!PSEUDO_STAGES.includes(stageId) && {stage_id: stageId}),
  };
}

/**
 * Rows can move to a later page when the server's list changes between two requests. Those that
 * are already held are dropped here, so that an id isn't listed twice.
 */
function withoutHeld(rows: PipelineProjectRow[], held: readonly PipelineProjectRow[]) {
  const ids = new Set(held.map(({id}) => id));
  return rows.filter(({id}) => !ids.has(id));
}

export const PipelineProjectsController = {
  getProjectsByStageId: (stageId: string) => rootStore.projectsStore.getProjectsByStageId(stageId),

  didLoadAllStage(stageId: string) {
    const {projectsStore} = rootStore;
    // The counts can show that a stage is complete before the store knows it: with a count of 0,
    // an empty list is complete. An unknown count is undefined and equals no length.
    return (
      projectsStore.didLoadAllStage(stageId) || projectsStore.getProjectsByStageId(stageId).length === countOf(stageId)
    );
  },

  hasLoadedProjects: (stageId: string) =>
    rootStore.projectsStore.getProjectsByStageId(stageId).length >= PAGE ||
    PipelineProjectsController.didLoadAllStage(stageId),

  // An unknown count doesn't prevent the fetch, only a count of 0 does. A stage whose first load
  // failed has no rows, so it is asked for again.
  needsProjects: (stageId: string) =>
    rootStore.projectsStore.loadStates[stageId] !== LoadState.FETCHING &&
    countOf(stageId) !== 0 &&
    !PipelineProjectsController.hasLoadedProjects(stageId),

  async fetchIfNeeded(stageId: string) {
    if (PipelineProjectsController.needsProjects(stageId))
      await PipelineProjectsController.fetchProjects(stageId, false);
  },

  /** Never rejects. After a failure, the store's load state is `FAILED`. */
  async fetchProjects(stageId: string, loadMore: boolean, perPage = PAGE) {
    const {projectsStore} = rootStore;
    // With 50 rows held, the next request is for page 3. Without `loadMore` nothing is held, so
    // page 1 replaces the list.
    const held = loadMore ? projectsStore.getProjectsByStageId(stageId) : [];
    const isCurrent = projectsStore.askForRows(stageId, !loadMore);
    try {
      Log.log('fetchProjects - Starting API call');
      const params = paramsOf(stageId, pagesOf(held) + 1, perPage);
      const {data, last_page} = await PipelineService.getPipelineNetwork(params);
      const rows = parseProjectsData(data);
      // The order or the company may have changed during the request. Without this check, old rows
      // would overwrite the new list.
      if (!isCurrent()) return;
      Log.log('fetchProjects - API call completed successfully');
      projectsStore.setPage(stageId, [...held, ...withoutHeld(rows, held)], last_page);
    } catch (error) {
      DatadogLogger.log('fetchProjects API call failed', DatadogLogger.LogType._E, {error});
      Log.error('fetchProjects - API call failed with error: ', error);
      // An outdated request that fails mustn't mark the newer one as failed.
      if (isCurrent()) projectsStore.setLoadState(stageId, LoadState.FAILED);
    }
  },

  /** The member sees the old rows until the new ones have arrived. */
  async reload(stageId: string) {
    // 60 rows are 3 pages, so 75 are requested at once. An empty list gives 0, which is raised to
    // 25, and 250 rows are cut to 200. The limit is a multiple of `PAGE`, so loading more
    // afterwards continues at the right page.
    const rows = pagesOf(rootStore.projectsStore.getProjectsByStageId(stageId)) * PAGE;
    PipelineProjectsController.clearInMemoryProjects(stageId);
    await Promise.all([
      tryAndLog('The stages of the pipeline', PipelineStagesController.updatePipelineStages),
      PipelineProjectsController.fetchProjects(stageId, false, Math.min(Math.max(rows, PAGE), MAX_AT_ONCE)),
    ]);
  },

  /** Loads the first rows of the projects tab. The splash screen calls this, so that the tab shows them sooner. */
  async loadFirst() {
    const {projectsStore, userStore} = rootStore;
    // Comes before the load state is read, since entering another company resets that state.
    if (userStore.companyId) projectsStore.enterCompany(userStore.companyId);
    const state = projectsStore.loadStates[ACTIVE_PROJECTS._KEY];
    // Rows that are loading or loaded are left alone, so a second call costs nothing. Only a
    // failure is tried again.
    if (state !== undefined && state !== LoadState.FAILED) return;

    PipelineProjectsController.initProjectsSortParams();
    await PipelineProjectsController.reload(ACTIVE_PROJECTS._KEY);
  },

  initProjectsSortParams() {
    const params = readSortParams();
    if (params) rootStore.projectsStore.updateSortParams(params);
  },

  getProjectsSortParams: () => rootStore.projectsStore.sortParams,

  // Clears the rows of all stages, because pages in different orders can't be joined. Nothing is
  // fetched here, that is left to the caller.
  updateSortParams(params: SortParams) {
    rootStore.projectsStore.clearAllProjects();
    rootStore.projectsStore.updateSortParams(params);
    void keepSortParams(params);
  },

  clearInMemoryProjects(exceptStageId?: string) {
    if (exceptStageId) rootStore.projectsStore.clearProjectsExcludingStage(exceptStageId);
    else rootStore.projectsStore.clearAllProjects();
  },
};
