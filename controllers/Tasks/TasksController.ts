/*
 * Gathers the operations on tasks in one object: loading pages and counts here, with changes and
 * cached lists taken from neighbouring modules. A loaded page goes from the service into
 * `NonRealmTaskManager`, which yields the entities that callers receive. Along the way, page sizes
 * are used to keep the counts current without a further request where possible.
 */
import {withInstance} from '@/core/withInstance';
import {NonRealmTaskManager} from '@/model/entities/NonRealmTaskManager';
import {rootStore} from '@/stores/rootStore';
import type {TaskFilter} from './TaskCounts';
import {TaskService} from './TaskService';
import {
  createTask,
  deleteTask,
  deleteWorkflowTask,
  onMarkTaskAsComplete,
  onTaskStatusToggle,
  onWorkflowTaskStatusToggle,
  taskUpdatedEvent,
  updateTask,
  updateTaskStatus,
  updateWorkflowTask,
} from './taskChanges';
import {
  applyTaskSort,
  getLocalTasksByFilter,
  getLocalTasksByFilterPromise,
  getLocalTasksCount,
  taskSortOf,
  updateCachedCounts,
} from './taskLists';
import {DEFAULT_TASK_SORT, type TaskSort} from './taskSort';
import {today} from './today';
import {latestCounts, refreshTasksCount, takeCount, updateCounts} from './updateCounts';

export type {TaskCounts} from './TaskCounts';

/**
 * The page size for today's tasks in `initTasks`, larger than that of the visible lists.
 */
const MAX_FETCHED_AHEAD = 50;
const PAGE_SIZE = 30;

/** The first page is 1. */
async function getTasks(filter_by: TaskFilter, page: number, perPage: number, {sortBy, isAscending}: TaskSort) {
  const order = {sort_by: sortBy.key, sort_desc: !isAscending};
  // Read before the request, so that `takeCount` learns which counts were current when it started,
  // even if others arrive meanwhile.
  const counts = latestCounts();
  const response = await TaskService.getTasks({curr_date: today(), filter_by, page, perPage, ...order});
  // A short first page is the whole list, so its length is the count: 12 tasks with a `perPage` of
  // 30 mean 12. A full page only proves that there are at least 30.
  if (page === 1 && response.length < perPage) takeCount(filter_by, response.length, counts);
  return NonRealmTaskManager.instance.createOrUpdateEntitiesNew(response);
}

async function getTasksByFilter(
  filterBy: TaskFilter,
  sortBy: TaskSort['sortBy']['key'],
  isSortDescending: boolean,
  lastPage = 0,
) {
  // `lastPage` is the page already loaded, so the default of 0 asks for page 1.
  const page = lastPage + 1;
  const tasks = await getTasks(filterBy, page, PAGE_SIZE, taskSortOf(sortBy, isSortDescending));
  // A full page can't tell the total, so the counts are requested. The list doesn't wait for them.
  if (tasks.length === PAGE_SIZE) void updateCounts();
  return {filterBy, sortBy, isSortDescending, page, taskIds: tasks.map(({id}) => id)};
}

/** Loads the numbers of tasks, and today's tasks, so that their list opens at once, even without a connection. */
async function initTasks() {
  // Both requests run side by side, and a failure of either rejects the whole call.
  await Promise.all([updateCounts(), getTasks('today', 1, MAX_FETCHED_AHEAD, DEFAULT_TASK_SORT)]);
}

interface TaskPage {
  selectedFilter: TaskFilter;
  sortingParam: TaskSort['sortBy'];
  /** Despite its name, true means the descending order. */
  isAscending: boolean;
  lastPage?: number;
}

export const TasksController = withInstance({
  updateCounts,
  taskUpdatedEvent,

  /** The number of tasks that are due today, as the server has returned it last. */
  get tasksCount() {
    return rootStore.countStore.tasksCount;
  },

  getTasksCount: latestCounts,
  initTasks,

  async refreshTasks({selectedFilter, sortingParam, isAscending, lastPage}: TaskPage) {
    // Without any counts yet, the first load has to finish before the requested page is fetched.
    if (!latestCounts()) await initTasks();
    // `isAscending` is passed unchanged as `isSortDescending`, because true already means
    // descending here.
    return getTasksByFilter(selectedFilter, sortingParam.key, isAscending, lastPage);
  },

  getTasks,
  getTasksByFilter,
  getLocalTasksByFilter,
  getLocalTasksByFilterPromise,
  getLocalTasksCount,
  applyTaskSort,
  refreshTasksCount,
  updateCachedCounts,

  async getProjectTasks(workspaceId: string, filter_by: string) {
    const response = await TaskService.getProjectTasks(workspaceId, {filter_by, curr_date: today()});
    return NonRealmTaskManager.instance.createOrUpdateEntitiesNew(response);
  },

  getProjectTasksCounts: (workspaceId: string) => TaskService.getProjectTasksCounts(workspaceId, {curr_date: today()}),

  createTask,
  updateTask,
  onTaskStatusToggle,
  updateTaskStatus,
  updateWorkflowTask,
  onWorkflowTaskStatusToggle,
  onMarkTaskAsComplete,
  deleteTask,
  onDeleteTask: deleteTask,
  deleteWorkflowTask,
});
