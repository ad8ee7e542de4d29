import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {NotificationTypes} from '@/constants/NotificationTypes';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {showWorkspaceModal} from '@/controllers/Projects/openProject';
import {showTasksListModal} from '@/controllers/Projects/projectSheets';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {openCreateTaskModal, openEditTaskModal} from './openTaskEditor';
import type {TaskCounts} from './TaskCounts';
import {latestCounts} from './updateCounts';

export interface TasksFilterData {
  /** A key of the task filters. */
  selectedFilter: string;
  loadCounts(): TaskCounts | undefined | Promise<TaskCounts | undefined>;
  onFilterChanged?(filter: string, workspaceId?: string): void;
  workspaceId?: string;
}

const openTasksModal = () =>
  openModal({
    name: PrivateRoutes.Tasks,
    passProps: {counts: latestCounts()},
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

  /** What a notification or a push message about a task opens. Rejects when its project cannot be fetched. */
  async viewTasks(notificationType: string, workspaceId?: string) {
    if (notificationType !== NotificationTypes.ProjectTask || !workspaceId) return openTasksModal();
    const workspace = await WorkspaceController.instance.getWorkspace(workspaceId);
    await showWorkspaceModal({workspace, appPath: notificationType});
    await showTasksListModal({workspaceId, workspaceName: workspace.eventName ?? undefined});
  },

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
