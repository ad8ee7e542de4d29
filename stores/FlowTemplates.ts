/*
 * Holds the template folders, all templates and the recently sent flows, and derives the filtered
 * lists from them. Each of the three lists has its own loading flag, which its setter ends, so
 * they can arrive in any order.
 */
import {makeAutoObservable} from 'mobx';
import {LatestRequest} from '@/core/LatestRequest';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {reset} from './reset';

type Folder = {id?: string; path?: string};

export class FlowTemplates {
  folders: readonly Folder[] = [];
  allMyTemplates: readonly RawRecord[] = [];
  recentlySentFlows: readonly RawRecord[] = [];
  isLoading = true;
  isFolderListLoading = true;
  isRecentlySentFlowsLoading = true;

  /** Tells which responses are outdated because they belong to the previous company. */
  readonly requests = new LatestRequest();

  constructor() {
    makeAutoObservable(this, {requests: false}, {deep: false});
  }

  get isMainScreenLoading() {
    // Leaves out `isLoading`, so the main screen doesn't wait for the templates.
    return this.isRecentlySentFlowsLoading || this.isFolderListLoading;
  }

  /** The templates that aren't in a folder. */
  get myTemplates() {
    return this.allMyTemplates.filter(({path}) => path === '');
  }

  get favorites() {
    return this.allMyTemplates.filter(({starred}) => starred);
  }

  getFolderTemplates(folderId: string) {
    // Undefined means that the folder isn't known, also while the folders are still loading. A
    // known folder without templates gives an empty list.
    if (!this.folders.some(({id}) => id === folderId)) return undefined;
    return this.allMyTemplates.filter(({folder_id}) => folder_id === folderId);
  }

  /**
   * Without an argument, the list becomes empty and still counts as loaded.
   */
  setFolders(folders: readonly Folder[] = []) {
    this.folders = folders;
    this.isFolderListLoading = false;
  }

  setTemplates(templates: readonly RawRecord[]) {
    this.allMyTemplates = templates;
    this.isLoading = false;
  }

  setRecentlySentFlows(flows: readonly RawRecord[]) {
    this.recentlySentFlows = flows;
    this.isRecentlySentFlowsLoading = false;
  }

  dispose() {
    reset(this);
  }
}
