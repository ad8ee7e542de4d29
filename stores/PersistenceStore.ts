import {makeAutoObservable} from 'mobx';
import {LoadingStatus} from '@/constants/LoadingStatus';
import type {ValueOf} from '@/constants/ValueOf';
import {reset} from './reset';

interface UiPersistenceEntry {
  key: string;
  value: Record<string, unknown>;
}

/** Settings of the interface that the server keeps for the member. Screens redraw when they have arrived, not for each. */
export class PersistenceStore {
  loadingStatus: ValueOf<typeof LoadingStatus> = LoadingStatus._LOADING;
  private uiPersistence: UiPersistenceEntry[] = [];

  constructor() {
    makeAutoObservable<this, 'uiPersistence'>(this, {uiPersistence: false});
  }

  getUIPersistence() {
    return this.uiPersistence;
  }

  /** What the member's record holds. */
  setUIPersistence(entries: readonly UiPersistenceEntry[]) {
    this.changeUIPersistence(entries);
    this.loadingStatus = LoadingStatus._IDLE;
  }

  /** The record may still be on its way. */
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
