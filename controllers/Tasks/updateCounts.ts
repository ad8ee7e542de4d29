/*
 * Loads the numbers of tasks into `rootStore.countStore` and announces them on the event bus.
 * `updateCounts` does both, `refreshTasksCount` only loads, and `takeCount` corrects one number
 * from a list.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {rootStore} from '@/stores/rootStore';
import type {TaskCounts, TaskFilter} from './TaskCounts';
import {TaskService} from './TaskService';
import {today} from './today';

export const latestCounts = () => rootStore.countStore.taskCounts;

const announce = () => void AppEventBus.asyncEmit(EVENT.TASKS._COUNTS_UPDATED, latestCounts());

/** After a failure, the old numbers stay. */
export async function refreshTasksCount() {
  try {
    rootStore.countStore.setTaskCounts(await TaskService.getTasksCount(today()));
  } catch (error) {
    Log.log("can't fetch tasks count, reverting to cached data", error);
  }
  return latestCounts();
}

export async function updateCounts() {
  // This handles its own failures, so the event is sent even then, with the old numbers.
  await refreshTasksCount();
  announce();
}

/** Ignored if newer numbers than `before` were loaded in the meantime. */
export function takeCount(filter: TaskFilter, count: number, before: TaskCounts | undefined) {
  // Compares objects, not contents: `before` must be the very result of `latestCounts()` from
  // before the list was requested.
  if (latestCounts() !== before || before?.[filter] === count) return;
  rootStore.countStore.setTaskCount(filter, count);
  announce();
}
