/**
 * Maps the names of search screens to loaders that import a component's module only when called.
 */
export const searchBindings = {
  SearchAll: {load: () => import('./SearchAll/SearchAllScreen').then(module => module.SearchAllScreen)},
  SearchContact: {
    load: () => import('./SearchContact/SearchContactScreen').then(module => module.SearchContactScreen),
  },
  SmartFieldPicker: {
    load: () => import('./SmartFieldPicker/SmartFieldPicker').then(module => module.SmartFieldPicker),
  },
} as const;
