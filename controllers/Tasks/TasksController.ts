import {EVENT} from '@/constants/AppConstants/EVENT';
import type {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';
import {AppEventBus} from '@/core/AppEventBus';
import {api} from '@/core/api';
import {printDate} from '@/core/date/printDate';
import {BaseController} from '@/model/controllers/BaseController';
import {rootStore} from '@/stores/rootStore';

/** How many tasks each filter shows. */
export type TaskCounts = Record<(typeof TASK_FILTERS)[number]['key'], number>;

export class TasksController extends BaseController {
  static readonly instance = new TasksController();

  private cachedCount?: TaskCounts;

  /** Due today, as the server counted last. */
  get tasksCount() {
    return rootStore.countStore.tasksCount;
  }

  getTasksCount() {
    return this.cachedCount && {...this.cachedCount};
  }

  async initTasks() {
    this.cachedCount = await api.get<TaskCounts>('tasks/user/counts', {curr_date: printDate(new Date(), 'MM/DD/YYYY')});
    rootStore.countStore.setTasksCount(this.cachedCount.today);
    void AppEventBus.asyncEmit(EVENT.TASKS._COUNTS_UPDATED, this.getTasksCount());
  }
}
