/**
 * Pairs each pipeline view's key with its title in capitals; the active view's key is 'active',
 * shorter than its name here.
 */
export const PIPELINE = {
  ACTIVE_PROJECTS: {
    _KEY: 'active',
    _TITLE: 'ACTIVE PROJECTS',
  },
  ARCHIVED: {
    _KEY: 'archived',
    _TITLE: 'ARCHIVED',
  },
} as const;
