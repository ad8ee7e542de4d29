import {notReady} from '@/src/routes/Binding';

export const tabsBindings = {
  ProjectsTabScreen: {
    load: () => import('./ProjectsTab/ProjectsTabScreen').then(module => module.ProjectsTabScreen),
  },
  ToolsTab: {load: () => import('./ToolsTab/ToolsTab').then(module => module.ToolsTab)},
  Notifications: {load: notReady},
  AppSettings: {load: () => import('./AppSettings/AppSettings').then(module => module.AppSettings)},
} as const;
