/*
 * Filters the tasks that the app already holds, using one rule for each task filter. The rules
 * about dates compare days as text, counted from the device's current day.
 */
import {formatWithPattern} from '@/core/date/formatWithPattern';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {NonRealmTaskManager} from '@/model/entities/NonRealmTaskManager';
import type {TaskFilter} from './TaskCounts';

/**
 * `setDate` rolls over the end of a month: 6 days after 29 January is 4 February.
 */
function dayKey(daysAhead: number) {
  const day = new Date();
  day.setDate(day.getDate() + daysAhead);
  return formatWithPattern(day, 'YYYY-MM-DD');
}

/**
 * Text in the form YYYY-MM-DD sorts like the dates themselves. Overdue tasks and tasks without a
 * date also count as due.
 */
const isDueWithin = ({dueDate}: NonRealmTask, days: number) => !dueDate || dueDate.slice(0, 10) <= dayKey(days);

/** These rules must match the server's. */
export const taskRules: Record<TaskFilter, (task: NonRealmTask) => boolean> = {
  all: task => task.isPending(),
  today: task => task.isPending() && isDueWithin(task, 0),
  // Today and the six days after it, so seven days in all.
  this_week: task => task.isPending() && isDueWithin(task, 6),
  overdue: task => task.isPending() && task.isOverdue(),
  approvals: task => task.isPending() && task.isApprovalTask(),
  tasks: task => task.isPending() && !task.isApprovalTask(),
  completed: task => task.isComplete(),
};

/** The lists show these tasks until the server has responded, or if it can't be reached. */
export const cachedTasks = (filter: TaskFilter) => NonRealmTaskManager.instance.getFilteredEntities(taskRules[filter]);
