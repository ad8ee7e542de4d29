/**
 * Maps screen names to functions that load their components. A module is imported only when its
 * `load` is called, and the promise then gives the named export instead of the whole module. `as
 * const` keeps the exact keys and loader types, so code that uses this map can derive types from
 * it.
 */
export const projectsBindings = {
  CreateProject: {
    load: () => import('./CreateProject/CreateProjectScreen').then(module => module.CreateProjectScreen),
  },
  EditProject: {
    load: () => import('./EditProject/EditProjectScreen').then(module => module.EditProjectScreen),
  },
  MoveToStage: {load: () => import('./MoveToStage/MoveToStage').then(module => module.MoveToStage)},
  AttachProject: {
    load: () => import('./AttachProject/AttachProject').then(module => module.AttachProject),
  },
  EventNoteEditor: {
    load: () => import('./EventNoteEditor/EventNoteEditor').then(module => module.EventNoteEditor),
  },
  NotInterestedContainer: {
    // The key differs from the export it loads, so a search for the component's name alone won't
    // find the key.
    load: () => import('./NotInterested/NotInterestedContainerView').then(module => module.NotInterestedContainerView),
  },
  RelatedWorkspacesActionSheet: {
    load: () =>
      import('./RelatedWorkspacesActionSheet/RelatedWorkspacesActionSheet').then(
        module => module.RelatedWorkspacesActionSheet,
      ),
  },
  WorkspaceDeleteConfirmation: {
    // This one comes from the shared components and not from a folder beside this file.
    load: () =>
      import('@/src/app/Components/domain/WorkspaceDeleteConfirmation').then(
        module => module.WorkspaceDeleteConfirmation,
      ),
  },
  SelectLocation: {
    load: () => import('./SelectLocation/SelectLocation').then(module => module.SelectLocation),
  },
} as const;
