/**
 * Names the event for a changed title in the view of workspace files.
 */
export const WORKSPACE_FILES_VIEW = {
  _TITLE_UPDATED: 'workspace.files.view.title.updated',
} as const;
