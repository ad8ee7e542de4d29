import {SORT_TASK_PROPERTIES} from '@/constants/DomainConstants/SORT_TASK_PROPERTIES';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';

export interface TaskSort {
  sortBy: (typeof SORT_TASK_PROPERTIES)[number];
  isAscending: boolean;
}

/** By due date, the earliest first. */
export const DEFAULT_TASK_SORT: TaskSort = {sortBy: SORT_TASK_PROPERTIES[1], isAscending: true};

const KEYS = {
  description: ({description}: NonRealmTask) => description,
  due_date: ({dueDate}: NonRealmTask) => dueDate,
  project_name: ({projectName}: NonRealmTask) => projectName,
};

/** Returns a new, sorted list. Tasks without a date are always last. Tasks with equal values keep their order. */
export function sortTasks(tasks: readonly NonRealmTask[], {sortBy, isAscending}: TaskSort) {
  const textOf = (task: NonRealmTask) => KEYS[sortBy.key](task)?.toLowerCase() ?? '';
  return [...tasks].sort((a, b) => {
    const [one, other] = [textOf(a), textOf(b)];
    if (sortBy.key === 'due_date' && !(one && other)) return Number(!one) - Number(!other);
    return isAscending ? one.localeCompare(other) : other.localeCompare(one);
  });
}
