import {withInstance} from '@/core/withInstance';
import {NonRealmTaskManager} from '@/model/entities/NonRealmTaskManager';
import {rootStore} from '@/stores/rootStore';
import {TaskService} from './TaskService';
import {
  createTask,
  deleteTask,
  onTaskStatusToggle,
  taskUpdatedEvent,
  updateTask,
  updateTaskStatus,
} from './taskChanges';
import {today} from './today';
import {latestCounts, updateCounts} from './updateCounts';

export type {TaskCounts} from './TaskCounts';

/** The to-do items of the member's business. */
export const TasksController = withInstance({
  updateCounts,
  taskUpdatedEvent,

  /** Due today, as the server counted last. */
  get tasksCount() {
    return rootStore.countStore.tasksCount;
  },

  getTasksCount: latestCounts,
  initTasks: updateCounts,

  async getProjectTasks(workspaceId: string, filter_by: string) {
    const answer = await TaskService.getProjectTasks(workspaceId, {filter_by, curr_date: today()});
    return NonRealmTaskManager.instance.createOrUpdateEntitiesNew(answer);
  },

  getProjectTasksCounts: (workspaceId: string) => TaskService.getProjectTasksCounts(workspaceId, {curr_date: today()}),

  createTask,
  updateTask,
  onTaskStatusToggle,
  updateTaskStatus,
  deleteTask,
});
