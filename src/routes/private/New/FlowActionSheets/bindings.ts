/**
 * Maps the names of four builder sheets to their loaders. Each `load` imports its module only when
 * called, and resolves to the component itself instead of the module.
 */
export const builderBindings = {
  PagesReorder: {
    load: () => import('./Pages/Reorder/PagesReorderActionSheet').then(module => module.PagesReorderActionSheet),
  },
  GeneralErrorActionSheet: {
    load: () => import('./Messages/GeneralErrorActionSheet').then(module => module.GeneralErrorActionSheet),
  },
  CantPublishWithoutChanges: {
    load: () => import('./Messages/infoSheets').then(module => module.CantPublishWithoutChanges),
  },
  HiddenPressedActionSheet: {
    load: () => import('./HiddenPressedActionSheet').then(module => module.HiddenPressedActionSheet),
  },
} as const;
