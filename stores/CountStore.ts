import {makeAutoObservable} from 'mobx';
import {kept} from './kept';

/** The tasks due today, for the badge on the tools. */
export class CountStore {
  static readonly kept = {tasksCount: kept.plain};

  tasksCount = 0;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setTasksCount(count: number) {
    this.tasksCount = count;
  }

  dispose() {
    this.tasksCount = 0;
  }
}
