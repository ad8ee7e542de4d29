import type {ValueOf} from './ValueOf';

/** How the newest request for the projects of a stage stands. */
export const LoadState = {
  IDLE: 0,
  /** A first page is on its way. */
  FETCHING: 1,
  /** A further page is on its way. */
  LOADING_MORE: 2,
  FAILED: 3,
} as const;

export type LoadState = ValueOf<typeof LoadState>;
