/*
 * Names the cohorts that decide between flows and files. `_UNDEFINED` is the text 'UNDEFINED', not
 * the value undefined, so it is truthy and a check for a missing value doesn't catch it.
 */
import type {ValueOf} from './ValueOf';

export const UserFlowsCohorts = {
  _UNDEFINED: 'UNDEFINED',
  _BETA: 'BETA_FLOWS_AND_FILES',
  _T1: 'T1_FLOWS_ONLY',
  _NONE: 'NONE_FILES_ONLY',
} as const;

export type UserFlowsCohorts = ValueOf<typeof UserFlowsCohorts>;
