/**
 * Names the states of a task: pending, completed or declined.
 */
export const TASK_STATUSES = {
  _PENDING: 'pending',
  _COMPLETED: 'completed',
  _DECLINED: 'declined',
} as const;
