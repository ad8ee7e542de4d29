/**
 * Tells tasks created by hand from those created by a workflow.
 */
export const TASK_SOURCES = {
  _MANUAL: 'manual',
  _WORKFLOW: 'workflow',
} as const;
