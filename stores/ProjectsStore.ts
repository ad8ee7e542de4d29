import {compareStructural, makeAutoObservable, observableShallow} from 'mobx';
import {SORT_PROJECT_PROPERTIES} from '@/constants/DomainConstants/SORT_PROJECT_PROPERTIES';
import {LoadState} from '@/constants/LoadState';
import {reset} from './reset';

export interface SortParams {
  sortBy: (typeof SORT_PROJECT_PROPERTIES)[number];
  isAscending: boolean;
}

export interface PipelineProjectRow {
  id: string;
  untracked: boolean;
  stageId?: string;
  movedOn?: string;
  isArchived: boolean;
  event: {id: string; name?: string; date?: string; cloudinaryPublicId?: string};
  eventDate?: string;
  eventName?: string;
  eventLastActivityDate?: string;
}

/** The projects loaded for each stage of the pipeline, and for "active" and "archived", in the server's order. */
export class ProjectsStore {
  sortParams: SortParams = {sortBy: SORT_PROJECT_PROPERTIES[0], isAscending: false};
  projectsByStage: Record<string, readonly PipelineProjectRow[]> = {};
  didLoadAllStageProjects: Record<string, boolean> = {};
  /** Has no entry for stages whose projects haven't been requested. */
  loadStates: Record<string, LoadState | undefined> = {};
  companyId?: string;
  private lists: Record<string, object | undefined> = {};

  constructor() {
    makeAutoObservable<this, 'lists'>(
      this,
      {
        projectsByStage: observableShallow,
        didLoadAllStageProjects: observableShallow,
        loadStates: observableShallow,
        companyId: false,
        lists: false,
      },
      {deep: false},
    );
  }

  getProjectsByStageId(stageId: string) {
    return this.projectsByStage[stageId] ?? [];
  }

  didLoadAllStage(stageId: string) {
    return this.didLoadAllStageProjects[stageId] ?? false;
  }

  updateSortParams(params: SortParams) {
    this.sortParams = params;
  }

  /**
   * Call this when you request rows. The returned function tells whether the rows still belong to the stage's list when
   * they arrive. They don't if a new first page was requested or the list was cleared in the meantime.
   */
  askForRows(stageId: string, isFirstPage: boolean) {
    const list = isFirstPage ? {} : this.lists[stageId];
    this.lists[stageId] = list;
    this.loadStates[stageId] = isFirstPage ? LoadState.FETCHING : LoadState.LOADING_MORE;
    return () => this.lists[stageId] === list;
  }

  /** An unchanged row stays the same object, so that only changed rows render again. */
  updateProjects(stageId: string, rows: readonly PipelineProjectRow[]) {
    const held = new Map(this.getProjectsByStageId(stageId).map(row => [row.id, row]));
    this.projectsByStage[stageId] = rows.map(row => {
      const before = held.get(row.id);
      return before && compareStructural(before, row) ? before : row;
    });
  }

  setDidLoadAllStage(stageId: string, isLast: boolean) {
    this.didLoadAllStageProjects[stageId] = isLast;
  }

  /** Sets all loaded rows of a stage, including those of earlier pages. */
  setPage(stageId: string, rows: readonly PipelineProjectRow[], isLast = false) {
    this.updateProjects(stageId, rows);
    this.setDidLoadAllStage(stageId, isLast);
    this.setLoadState(stageId, LoadState.IDLE);
  }

  setLoadState(stageId: string, state: LoadState) {
    this.loadStates[stageId] = state;
  }

  /** Returns whether the projects of another business were removed. */
  enterCompany(companyId: string) {
    const isSwitch = !!this.companyId && this.companyId !== companyId;
    if (isSwitch) this.clearAllProjects();
    this.companyId = companyId;
    return isSwitch;
  }

  clearProjectsExcludingStage(stageId: string) {
    this.projectsByStage = only(this.projectsByStage, stageId);
    this.didLoadAllStageProjects = only(this.didLoadAllStageProjects, stageId);
    this.loadStates = only(this.loadStates, stageId);
    this.lists = only(this.lists, stageId);
  }

  clearAllProjects() {
    reset(this, {keep: ['sortParams', 'companyId']});
  }

  dispose() {
    reset(this);
  }
}

const only = <Entry>(entries: Record<string, Entry>, id: string): Record<string, Entry> =>
  id in entries ? {[id]: entries[id]} : {};
