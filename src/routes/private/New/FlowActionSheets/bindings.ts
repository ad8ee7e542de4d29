export const builderBindings = {
  PagesReorder: {
    load: () => import('./Pages/Reorder/PagesReorderActionSheet').then(module => module.PagesReorderActionSheet),
    hasGestureRoot: true,
  },
  GeneralErrorActionSheet: {
    load: () => import('./Messages/GeneralErrorActionSheet').then(module => module.GeneralErrorActionSheet),
    hasGestureRoot: true,
  },
  CantPublishWithoutChanges: {
    load: () => import('./Messages/infoSheets').then(module => module.CantPublishWithoutChanges),
    hasGestureRoot: true,
  },
  HiddenPressedActionSheet: {
    load: () => import('./HiddenPressedActionSheet').then(module => module.HiddenPressedActionSheet),
  },
} as const;
