export const workspaceBindings = {
  Project: {
    load: () => import('./ProjectScreenView').then(module => module.ProjectScreenView),
    hasGestureRoot: true,
  },
} as const;
