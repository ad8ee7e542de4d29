import type {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';

/** How many tasks each filter shows. */
export type TaskCounts = Record<(typeof TASK_FILTERS)[number]['key'], number>;
