/**
 * Maps screen names to loaders that import a screen's module only when `load` is called and
 * resolve to the component itself, not to the module. `as const` keeps the exact keys and loader
 * types.
 */
export const onboardingBindings = {
  SendTestFlow: {
    load: () =>
      import('@/src/routes/public/AltenrateOnboarding/SendTestFlow/SendTestFlow').then(module => module.SendTestFlow),
  },
  SendTestSuccessActionSheet: {
    load: () =>
      import('@/src/routes/public/AltenrateOnboarding/SendTestFlow/SendTestSuccessActionSheet').then(
        module => module.SendTestSuccessActionSheet,
      ),
  },
  Services: {
    load: () =>
      import('@/src/routes/public/AltenrateOnboarding/Services/ServicesScreen').then(module => module.ServicesScreen),
  },
  EditServiceView: {
    load: () =>
      import('@/src/routes/public/AltenrateOnboarding/Services/EditServiceView').then(module => module.EditServiceView),
  },
} as const;
