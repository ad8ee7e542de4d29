/*
 * Builds the menu behind the three dots of a project's screen. Each option in the table decides by
 * itself whether it is offered and what it runs, and all of them receive the same menu context.
 * Opening the menu filters the table by the project and then runs the chosen option; an archived
 * project skips the table and gets a single restore option.
 */
import {TestIds} from '@/constants/TestIds';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {addParticipant} from './addParticipant';
import {deleteWorkspaceWithConfirmation} from './deleteProject';
import {
  addMeeting,
  goToWorkspaceTasks,
  openArchiveScreen,
  openEditProjectScreen,
  openMoveWorkspaceToStageScreen,
  openTrackTimeScreen,
} from './projectMenuActions';
import {openRelatedWorkspacesActionSheet} from './relatedWorkspaces';

/** The project of a screen. If it isn't an entity of the model, it lacks the entity's methods. */
type MenuProject = Pick<NonRealmWorkspace, 'id'> & Partial<NonRealmWorkspace>;

/**
 * `componentId` is needed for deletion, which closes that screen. `appPath`, `source` and
 * `isInquiry` are only passed on to the screen for moving to a stage.
 */
interface ProjectMenu {
  workspace: MenuProject;
  componentId: string;
  appPath?: string;
  source?: string;
  isInquiry?: boolean;
}

interface MenuOption {
  title: string;
  icon: string;
  isDestructive?: boolean;
  testID?: string;
  /**
   * An option without this check is offered for every project that isn't archived.
   */
  isOffered?(workspace: MenuProject): boolean;
  run(menu: ProjectMenu): unknown;
}

/**
 * The order of the entries is the order in the menu.
 */
export const ProjectMenuOptions: Record<string, MenuOption> = {
  ADD_PARTICIPANT: {
    title: 'Add participant to project',
    icon: 'person',
    run: ({workspace}) => addParticipant({workspaceId: workspace.id}),
  },
  EDIT_PROJECT: {
    title: 'Edit project details',
    icon: 'edit',
    // A project that isn't an entity can't answer this, so editing is hidden for it.
    isOffered: workspace => workspace.canEditEventDetails?.() ?? false,
    run: ({workspace}) => openEditProjectScreen(workspace),
  },
  GO_TO_TASKS: {title: 'View project tasks', icon: 'tasks', run: ({workspace}) => goToWorkspaceTasks(workspace)},
  TRACK_TIME: {
    title: 'Track time for this project',
    icon: 'time-tracker',
    run: ({workspace}) => openTrackTimeScreen(workspace),
  },
  ADD_MEETING: {
    title: 'Create a meeting for this project',
    icon: 'calendar',
    run: ({workspace}) => addMeeting(workspace),
  },
  MOVE_TO_STAGE: {
    title: 'Change pipeline stage',
    icon: 'switch',
    run: ({workspace, appPath, source, isInquiry}) =>
      openMoveWorkspaceToStageScreen(appPath, source, workspace, isInquiry),
  },
  SHOW_WORKSPACES: {
    title: 'Related workspaces',
    icon: 'projects',
    testID: TestIds.PROJECT.VIEW._RELATED_WORKSPACES,
    // Here the fallback is the opposite: if the project can't tell whether it has related
    // workspaces, the option is shown.
    isOffered: workspace => workspace.hasMultipleRelatedWorkspaces?.() ?? true,
    run: ({workspace}) => openRelatedWorkspacesActionSheet(workspace as NonRealmWorkspace),
  },
  ARCHIVE: {
    title: 'Archive this workspace',
    icon: 'archive',
    isDestructive: true,
    run: ({workspace}) => openArchiveScreen(workspace),
  },
  DELETE: {
    title: 'Delete this workspace',
    icon: 'trash',
    isDestructive: true,
    run: ({workspace, componentId}) => deleteWorkspaceWithConfirmation(workspace, componentId),
  },
};

/** An archived project can only be restored, by moving it to a stage. */
export function onThreeDotsClicked(menu: ProjectMenu) {
  // An unknown `isArchived` counts as not archived and leads to the full menu.
  const {workspace, source, isInquiry} = menu;
  if (workspace.isArchived) {
    return ActionSheetPresenter.showActionSheetWithOptions(
      {title: 'Would you like to Un-archive?', options: [{title: 'Un-archive Workspace', icon: 'undo'}]},
      () => openMoveWorkspaceToStageScreen('dots', source, workspace, isInquiry),
    );
  }
  // `isOffered` runs each time the menu opens, so the options follow the project's current state.
  const options = Object.values(ProjectMenuOptions).filter(({isOffered}) => isOffered?.(workspace) ?? true);
  // The sheet hands back the chosen option itself, so its `run` is called without any lookup by
  // index, and leaving out options can't shift the choice.
  return ActionSheetPresenter.showActionSheetWithOptions({title: workspace.eventName ?? '', options}, ({run}) =>
    run(menu),
  );
}
