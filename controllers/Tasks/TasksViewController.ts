/*
 * Opens the screens and sheets around tasks: the list, the editor, the sort picker and the filter
 * box. It keeps no state of its own; the current sort and filter come in as arguments, and choices
 * go back through callbacks. A notification can lead either to the member's own list or to a
 * project with its tasks on top.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {SORT_TASK_PROPERTIES} from '@/constants/DomainConstants/SORT_TASK_PROPERTIES';
import {NotificationTypes} from '@/constants/NotificationTypes';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {showWorkspaceModal} from '@/controllers/Projects/openProject';
import {showTasksListModal} from '@/controllers/Projects/projectSheets';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {openCreateTaskModal, openEditTaskModal} from './openTaskEditor';
import type {TaskCounts} from './TaskCounts';
import type {TaskSort} from './taskSort';

export interface TasksFilterData {
  /** A key of the task filters. */
  selectedFilter: string;
  /**
   * May answer at once or with a promise; undefined means that there are no counts to show.
   */
  loadCounts(): TaskCounts | undefined | Promise<TaskCounts | undefined>;
  onFilterChanged?(filter: string, workspaceId?: string): void;
  workspaceId?: string;
}

/**
 * The title is a component instead of a text, and the plus button is known by its id only, so the
 * screen itself has to react to it.
 */
const openTasksModal = () =>
  openModal({
    name: PrivateRoutes.Tasks,
    closeId: Screens.TASKS.MAIN._CLOSE,
    options: {
      modalPresentationStyle: 'pageSheet',
      topBar: {
        noBorder: true,
        title: {component: {name: PublicRoutes.NavBarTasks, alignment: 'fill'}},
        rightButtons: [
          {
            id: Screens.TASKS.MAIN._CREATE,
            testID: TestIds.TASK._PLUS_BUTTON,
            icon: ICON_IMAGE.NAV_BAR._PLUS,
            accessibilityLabel: 'New task',
          },
        ],
      },
    },
  });

export const TasksViewController = {
  openCreateTaskModal,
  openEditTaskModal,
  openTasksModal,

  /** Opens the tasks of the project, or the member's own list. Rejects if the project can't be loaded. */
  async viewTasks(notificationType: string, workspaceId?: string) {
    // Both conditions are needed for the project route: another type of notification, or a project
    // task without an id, opens the member's own list.
    if (notificationType !== NotificationTypes.ProjectTask || !workspaceId) return openTasksModal();
    // Loaded before anything opens, so a failure rejects without leaving a half-opened project
    // behind.
    const workspace = await WorkspaceController.getWorkspace(workspaceId);
    // The project has to be open before its task list is shown, hence the two separate awaits.
    await showWorkspaceModal({workspace, appPath: notificationType});
    await showTasksListModal({workspaceId, workspaceName: workspace.eventName ?? undefined});
  },

  showTaskSortBy: (sortBy: TaskSort['sortBy'], onSelected: (sortBy: TaskSort['sortBy']) => void) =>
    ActionSheetPresenter.showListPicker({
      title: 'Sort tasks by',
      isBigHeader: false,
      noFixedHeight: true,
      analytics: {mainEvent: 'load', pageName: 'Select Tasks Sort Type Sheet Screen', eventName: 'tasks_sort_by'},
      // Rows are compared by key, so the current sort is marked even if `sortBy` is a different
      // object with the same key.
      getData: () =>
        SORT_TASK_PROPERTIES.map(property => ({
          title: property.selectorName,
          isSelected: property.key === sortBy.key,
          opensNothing: true,
          callBack: () => onSelected(property),
        })),
    }),

  // `loadCounts` is taken out and passed inside `data`, while the remaining values become direct
  // props of the screen.
  openTasksFilterView: ({loadCounts, ...passProps}: TasksFilterData) =>
    NavigationAdapter.showLightBox(
      {
        screen: PrivateRoutes.TasksFilter,
        passProps: {...passProps, data: {loadCounts}},
        style: {tapBackgroundToDismiss: true},
        statusBar: DESIGN.STATUS_BAR._DARK,
      },
      {animateIn: 'fadeInUp', animateOut: 'fadeOutDown'},
    ),
};
