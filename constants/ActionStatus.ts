/*
 * Lists the three progress states of an action and derives a union type of the same name from
 * them, so a state added to the object reaches the type too.
 */
import type {ValueOf} from './ValueOf';

export const ActionStatus = {
  COMPLETED: 'completed',
  IN_PROGRESS: 'in_progress',
  PENDING: 'pending',
} as const;

export type ActionStatus = ValueOf<typeof ActionStatus>;
