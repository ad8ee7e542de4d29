import type {ValueOf} from './ValueOf';

/** The state of the newest request for the projects of a stage. */
export const LoadState = {
  IDLE: 0,
  /** The first page is loading. */
  FETCHING: 1,
  /** A further page is loading. */
  LOADING_MORE: 2,
  FAILED: 3,
} as const;

export type LoadState = ValueOf<typeof LoadState>;
