/**
 * Maps the guide's two screens to loaders that import a component only when called.
 */
export const newSetupGuideBindings = {
  NewSetupGuide: {load: () => import('./NewSetupGuide').then(module => module.NewSetupGuide)},
  DesktopEmailSuccessActionSheet: {
    load: () => import('./DesktopEmailSuccessActionSheet').then(module => module.DesktopEmailSuccessActionSheet),
  },
} as const;
