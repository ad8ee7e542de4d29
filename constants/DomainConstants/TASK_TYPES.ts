/**
 * Tells plain tasks from those about a file or an email.
 */
export const TASK_TYPES = {
  _TASK: 'task',
  _FILE: 'file',
  _EMAIL: 'email',
} as const;
