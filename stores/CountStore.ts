import {makeAutoObservable} from 'mobx';
import type {Kept} from './persistence';
import {reset} from './reset';

/** The tasks due today, for the badge on the tools. */
export class CountStore {
  static readonly kept: Kept<CountStore> = ['tasksCount'];

  tasksCount = 0;

  constructor() {
    makeAutoObservable(this);
  }

  setTasksCount(count: number) {
    this.tasksCount = count;
  }

  dispose() {
    reset(this);
  }
}
