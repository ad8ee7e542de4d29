import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {rootStore} from '@/stores/rootStore';
import {TaskService} from './TaskService';
import {today} from './today';

/** What the server counted last. */
export const latestCounts = () => rootStore.countStore.taskCounts;

/** Counts the member's tasks anew and tells the screens. When that fails the old counts stay. */
export async function updateCounts() {
  try {
    rootStore.countStore.setTaskCounts(await TaskService.getTasksCount(today()));
  } catch (error) {
    Log.log("can't fetch tasks count, reverting to cached data", error);
  }
  void AppEventBus.asyncEmit(EVENT.TASKS._COUNTS_UPDATED, latestCounts());
}
