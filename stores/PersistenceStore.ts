import {makeAutoObservable} from 'mobx';
import {LoadingStatus} from '@/constants/LoadingStatus';
import type {ValueOf} from '@/constants/ValueOf';
import {reset} from './reset';

interface UiPersistenceEntry {
  key: string;
  value: Record<string, unknown>;
}

/** Screens render again when the settings have loaded, but not when a single setting changes. */
export class PersistenceStore {
  loadingStatus: ValueOf<typeof LoadingStatus> = LoadingStatus._LOADING;
  private uiPersistence: UiPersistenceEntry[] = [];

  constructor() {
    makeAutoObservable<this, 'uiPersistence'>(this, {uiPersistence: false});
  }

  getUIPersistence() {
    return this.uiPersistence;
  }

  setUIPersistence(entries: readonly UiPersistenceEntry[]) {
    this.changeUIPersistence(entries);
    this.loadingStatus = LoadingStatus._IDLE;
  }

  /** Also works while the member's record is still loading. */
  changeUIPersistence(entries: readonly UiPersistenceEntry[]) {
    this.uiPersistence = [...entries];
  }

  setUiPersistenceStatus(status: ValueOf<typeof LoadingStatus>) {
    this.loadingStatus = status;
  }

  dispose() {
    reset(this);
  }
}
