import {makeAutoObservable} from 'mobx';
import type {TaskCounts, TaskFilter} from '@/controllers/Tasks/TaskCounts';
import type {Kept} from './persistence';
import {reset} from './reset';

export class CountStore {
  static readonly kept: Kept<CountStore> = ['tasksCount'];

  /** The tasks that are due today, for the badge in the list of tools. */
  tasksCount = 0;
  /** The number of tasks for each filter, as last counted by the server or by a list that has loaded completely. */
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
