/*
 * Builds task lists and numbers from `cachedTasks`, and puts lists into the order that the member
 * chose. A sort key and a direction first become a `TaskSort` in `taskSortOf`, which `sortTasks`
 * then applies. The only thing written to the store here is a single number, in
 * `updateCachedCounts`.
 */
import {SORT_TASK_PROPERTIES} from '@/constants/DomainConstants/SORT_TASK_PROPERTIES';
import {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {rootStore} from '@/stores/rootStore';
import {cachedTasks} from './cachedTasks';
import type {TaskCounts, TaskFilter} from './TaskCounts';
import {sortTasks, type TaskSort} from './taskSort';
import {latestCounts} from './updateCounts';

type SortKey = TaskSort['sortBy']['key'];

export function taskSortOf(key: SortKey, isDescending: boolean): TaskSort {
  // A key that isn't in the list falls back to the first property, so `sortTasks` has a property
  // to sort by.
  const sortBy = SORT_TASK_PROPERTIES.find(property => property.key === key) ?? SORT_TASK_PROPERTIES[0];
  return {sortBy, isAscending: !isDescending};
}

/** Sorts the list in place. */
export function applyTaskSort(tasks: NonRealmTask[], sortBy: SortKey, isSortDescending: boolean) {
  // `sortTasks` returns a new array, so its result is copied back for callers that hold on to
  // `tasks` itself.
  tasks.splice(0, tasks.length, ...sortTasks(tasks, taskSortOf(sortBy, isSortDescending)));
  return tasks;
}

export const getLocalTasksByFilter = (filterBy: TaskFilter, sortBy: SortKey, isSortDescending: boolean) =>
  sortTasks(cachedTasks(filterBy), taskSortOf(sortBy, isSortDescending));

export async function getLocalTasksByFilterPromise(filterBy: TaskFilter, sortBy: SortKey, isSortDescending: boolean) {
  const taskIds = getLocalTasksByFilter(filterBy, sortBy, isSortDescending).map(({id}) => id);
  return {filterBy, sortBy, isSortDescending, isLocalData: true, taskIds};
}

export const getLocalTasksCount = () =>
  Object.fromEntries(TASK_FILTERS.map(({key}) => [key, cachedTasks(key).length])) as Required<TaskCounts>;

/** Returns whether the number has changed. */
export function updateCachedCounts(filterBy: TaskFilter, count: number) {
  // Before any numbers are loaded, the left side is undefined, so even a count of 0 is stored and
  // reported as a change.
  if (latestCounts()?.[filterBy] === count) return false;
  rootStore.countStore.setTaskCount(filterBy, count);
  return true;
}
