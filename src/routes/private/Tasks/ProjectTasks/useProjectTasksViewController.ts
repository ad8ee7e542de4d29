/*
 * Connects the project's task sheet to the task controllers, the modals and analytics. The list
 * state comes from `useProjectTasks`, and the hook adds the handlers for rows, creation and
 * filtering. A change goes to the server first, and only a successful one reloads the list or
 * drops the row, apart from a declined task, which is dropped even though its update failed.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import {tryTaskChange} from '@/controllers/Tasks/tryTaskChange';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import type {TaskActions} from '../TaskRow/TaskActions';
import {useProjectTasks} from './useProjectTasks';

export interface ProjectTasksProps {
  componentId: string;
  data: {workspaceId: string; workspaceName?: string; type?: string};
}

const PAGE = 'tasks_sheet';

/**
 * `properties` is spread last, so a caller could override `page` or `source`.
 */
const track = (type: string, action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(type, action, {page: PAGE, source: 'project', ...properties});

const trackTap = (action: string, task: NonRealmTask, properties?: object) =>
  track(ANALYTICS_EVENT_NAMES._TAPPED, action, {is_workflow_task: task.isWorkflowTask(), ...properties});

export function useProjectTasksViewController({componentId, data}: ProjectTasksProps) {
  const {workspaceId, workspaceName} = data;
  // The three functions are taken out here, so `list` holds just the filter, the tasks, the total
  // and the status that are returned to the view.
  const {load, drop, chooseFilter, ...list} = useProjectTasks(workspaceId);
  const {wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'tasks sheet', pageName: PAGE},
    modalType: data.type,
  });
  // Both the edit and the create modal receive this, so that the task stays tied to the project.
  const project = {workspaceId, projectName: workspaceName};

  const actions: TaskActions = {
    /** Tasks that belong to an automation can't be edited. */
    edit(task) {
      if (task.isWorkflowTask()) return;
      trackTap('update_task', task);
      const {id, description, dueDate, assignee} = task;
      void TasksViewController.openEditTaskModal({id, description, dueDate, assignee, ...project}, load);
    },
    async toggle(task) {
      // Read before the request, because the update may change the task and the answer would then
      // be reversed.
      const isToComplete = !task.isComplete();
      trackTap('task_completed', task, {value: isToComplete});
      const change = () => TasksController.updateTaskStatus(task, isToComplete);
      const hasChanged = await tryTaskChange('Failed to update task', change);
      // The reload is awaited, so the row keeps showing its temporary tick until the new list has
      // arrived.
      if (hasChanged) await load();
      else if (task.isDeclined()) drop(task); // a colleague has declined it
      return hasChanged;
    },
    async remove(task) {
      trackTap('delete_task', task);
      // The row disappears only after the server has accepted the deletion. `drop` then also
      // reloads, which brings the counts up to date.
      if (await tryTaskChange('Failed to delete task', () => TasksController.deleteTask(task))) drop(task);
    },
  };

  return {
    ...list,
    wrapperProps,
    load,
    actions,
    onCreatePress() {
      track(ANALYTICS_EVENT_NAMES._TAPPED, 'createTask');
      void TasksViewController.openCreateTaskModal(() => {
        track(ANALYTICS_EVENT_NAMES._SUCCESS, 'createTask');
        void load();
      }, project);
    },
    // Choosing another filter changes a dependency of the loader in `useProjectTasks`, so the
    // tasks are fetched again without a call to `load`.
    onFilterPress: () =>
      void TasksViewController.openTasksFilterView({
        selectedFilter: list.filter,
        // Passed as a function, so the filter view can request the counts itself.
        loadCounts: () => TasksController.getProjectTasksCounts(workspaceId),
        onFilterChanged: filter => chooseFilter(filter as TaskFilter),
        workspaceId,
      }),
  };
}
