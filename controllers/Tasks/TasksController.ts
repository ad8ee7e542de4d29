import {withInstance} from '@/core/withInstance';
import {NonRealmTaskManager} from '@/model/entities/NonRealmTaskManager';
import {rootStore} from '@/stores/rootStore';
import type {TaskFilter} from './TaskCounts';
import {TaskService} from './TaskService';
import {
  createTask,
  deleteTask,
  onTaskStatusToggle,
  taskUpdatedEvent,
  updateTask,
  updateTaskStatus,
} from './taskChanges';
import {DEFAULT_TASK_SORT, type TaskSort} from './taskSort';
import {today} from './today';
import {latestCounts, takeCount, updateCounts} from './updateCounts';

export type {TaskCounts} from './TaskCounts';

const MAX_FETCHED_AHEAD = 50;

/** One page, from 1. */
async function getTasks(filter_by: TaskFilter, page: number, perPage: number, {sortBy, isAscending}: TaskSort) {
  const order = {sort_by: sortBy.key, sort_desc: !isAscending};
  const counts = latestCounts();
  const response = await TaskService.getTasks({curr_date: today(), filter_by, page, perPage, ...order});
  if (page === 1 && response.length < perPage) takeCount(filter_by, response.length, counts);
  return NonRealmTaskManager.instance.createOrUpdateEntitiesNew(response);
}

/** The to-do items of the member's business. */
export const TasksController = withInstance({
  updateCounts,
  taskUpdatedEvent,

  /** Due today, as the server counted last. */
  get tasksCount() {
    return rootStore.countStore.tasksCount;
  },

  getTasksCount: latestCounts,
  /** Counts the tasks, and fetches those of today: their list then opens at once, also without a connection. */
  async initTasks() {
    await Promise.all([updateCounts(), getTasks('today', 1, MAX_FETCHED_AHEAD, DEFAULT_TASK_SORT)]);
  },

  getTasks,

  async getProjectTasks(workspaceId: string, filter_by: string) {
    const response = await TaskService.getProjectTasks(workspaceId, {filter_by, curr_date: today()});
    return NonRealmTaskManager.instance.createOrUpdateEntitiesNew(response);
  },

  getProjectTasksCounts: (workspaceId: string) => TaskService.getProjectTasksCounts(workspaceId, {curr_date: today()}),

  createTask,
  updateTask,
  onTaskStatusToggle,
  updateTaskStatus,
  deleteTask,
});
