/*
 * Finds a budget range by its exact label, punctuation included.
 */
import {BUDGET} from './BUDGET';
import {mapEnumToObject} from './mapEnumToObject';

export const BUDGET_MAP = mapEnumToObject(BUDGET, 'text');
