/*
 * Connects the task list screen to the task controllers and reports the member's taps to
 * analytics. The rows come from useTasks for the current filter and sort, and the create modal is
 * given add from the same hook. Changes to a task go through tryTaskChange, whose result decides
 * whether its row may be dropped from the list.
 */
import type {Dispatch, SetStateAction} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import type {TaskSort} from '@/controllers/Tasks/taskSort';
import {tryTaskChange} from '@/controllers/Tasks/tryTaskChange';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import type {TaskActions} from '../TaskRow/TaskActions';
import {useTasks} from './useTasks';

/** The time in which the member can untick a task before its row disappears. */
const MS_UNTIL_GONE = 2500;

/**
 * The properties are spread last, so a caller could replace the page.
 */
const tapped = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {page: 'tasks', ...properties});

export interface TaskListProps {
  componentId: string;
  filter: TaskFilter;
  sort: TaskSort;
  setSort: Dispatch<SetStateAction<TaskSort>>;
}

export function useTasksViewController({componentId, filter, sort, setSort}: TaskListProps) {
  const {add, drop, reload, ...list} = useTasks(filter, sort);

  const create = (app_path: string) => {
    tapped('create task modal opened', {app_path});
    void TasksViewController.openCreateTaskModal(add);
  };

  // The callbacks refer to close before it is assigned, so they may run only once the hook has
  // returned.
  const [close] = useNavigationScreen(
    componentId,
    {},
    () => close(),
    buttonId => {
      if (buttonId === Screens.TASKS.MAIN._CLOSE) close();
      if (buttonId === Screens.TASKS.MAIN._CREATE) create('tasks_screen_navigator');
    },
  );

  const actions: TaskActions = {
    edit(task) {
      tapped('edit task opened');
      void TasksViewController.openEditTaskModal(task);
    },
    async toggle(task) {
      // Read before the change, since isComplete can answer differently afterwards.
      const isToComplete = !task.isComplete();
      tapped(isToComplete ? 'task status checked' : 'task status unchecked');
      const change = () => TasksController.onTaskStatusToggle(task, isToComplete);
      const hasChanged = await tryTaskChange('Failed to update task', change);
      if (hasChanged) {
        tapped(task.isWorkflowTask() ? 'workflow: mark task as approved' : 'task mgmt: mark task as complete', {
          to_status_complete: isToComplete,
          origin: ANALYTICS_PAGES.TASKS.PARAMS._ORIGIN,
        });
      }
      // The row leaves if the new state no longer fits the filter. Ticking outside the completed
      // list gives true !== false, and unticking inside it gives false !== true.
      const isLeaving = hasChanged && isToComplete !== (filter === 'completed');
      if (task.isDeclined()) drop(task); // a colleague has declined it
      // The state is compared again after the wait. If the member has undone the tick in the
      // meantime, it no longer equals isToComplete and the row stays.
      if (isLeaving) void wait(MS_UNTIL_GONE).then(() => task.isComplete() === isToComplete && drop(task));
      return hasChanged;
    },
    async remove(task) {
      tapped('task deleted');
      if (await tryTaskChange('Failed to delete task', () => TasksController.deleteTask(task))) drop(task);
    },
  };

  return {
    list: {
      ...list,
      // The counts are refreshed without waiting for them, so the promise settles with the list
      // alone.
      async reload() {
        void TasksController.updateCounts();
        await reload();
      },
    },
    actions,
    onAddPress: () => create('tasks_screen_empty_state'),
    onSortPropertyPress() {
      tapped('task sort options opened');
      void TasksViewController.showTaskSortBy(sort.sortBy, sortBy => {
        tapped('task list sort selected', {sort_by: sortBy.key});
        // The updater starts from the sort held at that moment, so an order reversed in the
        // meantime is kept.
        setSort(held => ({...held, sortBy}));
      });
    },
    onSortOrderPress() {
      tapped('task list order reversed');
      setSort(held => ({...held, isAscending: !held.isAscending}));
    },
  };
}
