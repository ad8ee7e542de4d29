import {makeAutoObservable, observableShallow} from 'mobx';
import {SORT_PROJECT_PROPERTIES} from '@/constants/DomainConstants/SORT_PROJECT_PROPERTIES';
import {reset} from './reset';

export interface SortParams {
  sortBy: (typeof SORT_PROJECT_PROPERTIES)[number];
  isAscending: boolean;
}

/** A project in the list of a pipeline stage. */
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
  /** The server had no further page. */
  didLoadAllStageProjects: Record<string, boolean> = {};
  private lists: Record<string, object | undefined> = {};

  constructor() {
    makeAutoObservable<this, 'lists'>(
      this,
      {projectsByStage: observableShallow, didLoadAllStageProjects: observableShallow, lists: false},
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
   * Call it when asking for rows. The function it returns tells whether they still belong to the stage's list when
   * they come: a first page begins a new list, a clear ends it.
   */
  askForRows(stageId: string, isFirstPage: boolean) {
    const list = isFirstPage ? {} : this.lists[stageId];
    this.lists[stageId] = list;
    return () => this.lists[stageId] === list;
  }

  updateProjects(stageId: string, rows: readonly PipelineProjectRow[]) {
    this.projectsByStage[stageId] = [...rows];
  }

  setDidLoadAllStage(stageId: string, isLast: boolean) {
    this.didLoadAllStageProjects[stageId] = isLast;
  }

  clearProjectsExcludingStage(stageId: string) {
    this.projectsByStage = only(this.projectsByStage, stageId);
    this.didLoadAllStageProjects = only(this.didLoadAllStageProjects, stageId);
    this.lists = only(this.lists, stageId);
  }

  clearAllProjects() {
    reset(this, {keep: ['sortParams']});
  }

  dispose() {
    reset(this);
  }
}

const only = <Entry>(entries: Record<string, Entry>, id: string): Record<string, Entry> =>
  id in entries ? {[id]: entries[id]} : {};
