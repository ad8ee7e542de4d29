/**
 * Tells what happened to a workspace. 'none' is a non-empty string and therefore truthy, so
 * compare with _NONE instead of testing for a value.
 */
export const WORKSPACE_ACTION = {
  _RELOAD: 'reload',
  _MOVED: 'moved',
  _ARCHIVED: 'archived',
  _DELETED: 'deleted',
  _NONE: 'none',
} as const;
