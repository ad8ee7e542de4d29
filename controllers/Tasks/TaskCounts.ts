import type {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';

export type TaskFilter = (typeof TASK_FILTERS)[number]['key'];

/** How many tasks each filter shows, as far as that is known. */
export type TaskCounts = Partial<Record<TaskFilter, number>>;
