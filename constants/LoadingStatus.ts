/*
 * Names the states of a load as texts, with a union type of the same name. They aren't
 * interchangeable with LoadState, which uses numbers.
 */
import type {ValueOf} from './ValueOf';

export const LoadingStatus = {
  _LOADING: 'loading',
  _IDLE: 'idle',
  _ERROR: 'error',
  _UNSET: 'unset',
} as const;

export type LoadingStatus = ValueOf<typeof LoadingStatus>;
