/**
 * Maps screen names to loaders that import a screen's module when called and resolve to its
 * component.
 */
export const setupGuideBindings = {
  SetupGuide: {load: () => import('./SetupGuide/SetupGuide').then(module => module.SetupGuide)},
  SetupGuideDesktop: {
    load: () => import('./SetupGuideDesktop/SetupGuideDesktop').then(module => module.SetupGuideDesktop),
  },
} as const;
