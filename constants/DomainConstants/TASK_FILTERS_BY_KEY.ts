/*
 * Finds a task filter by key, such as 'this_week'.
 */
import {mapEnumToObject} from './mapEnumToObject';
import {TASK_FILTERS} from './TASK_FILTERS';

export const TASK_FILTERS_BY_KEY = mapEnumToObject(TASK_FILTERS, 'key');
