import {makeAutoObservable} from 'mobx';
import type {TaskCounts, TaskFilter} from '@/controllers/Tasks/TaskCounts';
import type {Kept} from './persistence';
import {reset} from './reset';

/** How many tasks the member has. */
export class CountStore {
  static readonly kept: Kept<CountStore> = ['tasksCount'];

  /** Due today, for the badge on the tools. */
  tasksCount = 0;
  /** For each filter, as the server counted last, or as its whole list has shown since. */
  taskCounts?: TaskCounts = undefined;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  setTaskCounts(counts: TaskCounts) {
    this.taskCounts = counts;
    if (counts.today !== undefined) this.setTasksCount(counts.today);
  }

  setTaskCount(filter: TaskFilter, count: number) {
    this.setTaskCounts({...this.taskCounts, [filter]: count});
  }

  setTasksCount(count: number) {
    this.tasksCount = count;
  }

  dispose() {
    reset(this);
  }
}
