/**
 * Tells two modals apart by string; one value ends in 'Modal' and the other doesn't, so don't
 * build them from a pattern.
 */
export const MODAL_TYPE = {
  _DETAILS: 'detailsModal',
  _WORKSPACE_MOVE: 'workspaceMove',
} as const;
