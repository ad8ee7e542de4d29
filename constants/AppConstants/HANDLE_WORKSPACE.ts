/**
 * A shared name kept as a constant, so that a misspelt use fails to compile instead of silently
 * matching nothing.
 */
export const HANDLE_WORKSPACE = 'handleWorkspace';
