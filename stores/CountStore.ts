import {makeAutoObservable} from 'mobx';
import type {TaskCounts} from '@/controllers/Tasks/TaskCounts';
import type {Kept} from './persistence';
import {reset} from './reset';

/** How many tasks the member has. */
export class CountStore {
  static readonly kept: Kept<CountStore> = ['tasksCount'];

  /** Due today, for the badge on the tools. */
  tasksCount = 0;
  /** For each filter, as the server counted last. */
  taskCounts?: TaskCounts = undefined;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  setTaskCounts(counts: TaskCounts) {
    this.taskCounts = counts;
    this.setTasksCount(counts.today);
  }

  setTasksCount(count: number) {
    this.tasksCount = count;
  }

  dispose() {
    reset(this);
  }
}
