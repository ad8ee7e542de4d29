import type {ValueOf} from './ValueOf';

export const LoadState = {
  IDLE: 0,
  /** The first page is loading. */
  FETCHING: 1,
  LOADING_MORE: 2,
  FAILED: 3,
} as const;

export type LoadState = ValueOf<typeof LoadState>;
