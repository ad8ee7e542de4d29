/**
 * Maps the name of each tab to a function that imports its module on demand and resolves to the
 * component itself, so this map doesn't load a tab's code before `load` is called.
 */
export const tabsBindings = {
  ProjectsTabScreen: {
    load: () => import('./ProjectsTab/ProjectsTabScreen').then(module => module.ProjectsTabScreen),
  },
  ToolsTab: {load: () => import('./ToolsTab/ToolsTab').then(module => module.ToolsTab)},
  Notifications: {
    load: () => import('./Notifications/NotificationsTab').then(module => module.NotificationsTab),
  },
  AppSettings: {load: () => import('./AppSettings/AppSettings').then(module => module.AppSettings)},
} as const;
