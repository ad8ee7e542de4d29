/**
 * Loads the code of the project screen only when it's needed.
 */
export const workspaceBindings = {
  Project: {
    load: () => import('./ProjectScreenView').then(module => module.ProjectScreenView),
  },
} as const;
