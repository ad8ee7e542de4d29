/*
 * Maps kinds of action to their strings and derives the matching type. Keys and strings differ in
 * places: SERVICE is the plural 'Services' and SCHEDULE is 'Scheduler', so a string can't be
 * worked out from its key.
 */
import type {ValueOf} from './ValueOf';

export const ActionTypes = {
  INVOICE: 'Invoice',
  RECURRING_INVOICE: 'Recurring Invoice',
  CONTRACT: 'Contract',
  SERVICE: 'Services',
  SCHEDULE: 'Scheduler',
  PAYMENT: 'Payment',
} as const;

export type ActionTypes = ValueOf<typeof ActionTypes>;
