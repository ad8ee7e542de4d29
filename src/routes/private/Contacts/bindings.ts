/**
 * Maps screen names to loaders. Each load imports its module on demand and resolves to the
 * component itself, picked from the named exports, so a screen's code isn't evaluated until its
 * loader is called. The paths are written out as literals because the bundler has to resolve them
 * at build time. With as const the names stay literal types.
 */
export const contactsBindings = {
  ClientWorkspace: {
    load: () => import('./ClientWorkspace/ClientWorkspaceScreen').then(module => module.ClientWorkspaceScreen),
  },
  AllProjects: {
    load: () => import('./ClientWorkspace/AllProjectsScreen').then(module => module.AllProjectsScreen),
  },
  AddTeamMember: {
    load: () => import('./AddParticipant/AddTeamMember').then(module => module.AddTeamMember),
  },
  UserActionSheet: {
    load: () => import('./UserActionSheet/UserActionSheetScreen').then(module => module.UserActionSheetScreen),
  },
  InteractWithUser: {
    load: () => import('./InteractWithUser/InteractWithUser').then(module => module.InteractWithUser),
  },
  ProjectUserRemoveActionSheet: {
    load: () =>
      import('./ProjectUserRemoveActionSheet/RemoveFromProjectActionSheetScreen').then(
        module => module.RemoveFromProjectActionSheetScreen,
      ),
  },
  AttachUser: {load: () => import('./AttachUser/AttachUser').then(module => module.AttachUser)},
  AddParticipantByType: {
    load: () => import('./AddParticipant/AddParticipantByType').then(module => module.AddParticipantByType),
  },
  NoTeamMembersActionSheet: {
    load: () => import('./AddParticipant/NoTeamMembersActionSheet').then(module => module.NoTeamMembersActionSheet),
  },
  ContactPickerActionSheet: {
    // The one loader with a path from the project root, because its component lives outside this
    // folder.
    load: () =>
      import('@/src/routes/private/New/FlowActionSheets/Invoice/Items/ContactPickerActionSheet').then(
        module => module.ContactPickerActionSheet,
      ),
  },
} as const;
