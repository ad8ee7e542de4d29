import type {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';

export type TaskFilter = (typeof TASK_FILTERS)[number]['key'];

/** The number of tasks for each filter. Numbers that aren't loaded yet are missing. */
export type TaskCounts = Partial<Record<TaskFilter, number>>;
