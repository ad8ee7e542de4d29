/*
 * Opens one editor modal for both new and existing tasks, which differ in the title and in the
 * task passed along. A new task starts from an empty object or from given values; an existing one
 * is copied first. The callback travels with the task in `data`.
 */
import {FONTS} from '@/constants/AppConstants/FONTS';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {EveryKey} from '@/core/EveryKey';
import type {NonRealmTask, TaskPerson} from '@/model/entities/NonRealmTask';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {IS_IPHONE} from '@/platform/device';

interface EditedTask {
  /** Undefined for a new task. */
  id?: string;
  description?: string;
  dueDate?: string | null;
  assignee?: TaskPerson | null;
  workspaceId?: string | null;
  projectName?: string | null;
}

export interface TaskEditorData {
  task: EditedTask;
  onFinished?(task: NonRealmTask): void;
}

const {_CLOSE, _CREATE} = Screens.TASKS.CREATE;

/**
 * `_CLOSE` is both the modal's `closeId` and the id of the left button, so the two must stay the
 * same.
 */
const openEditor = (title: string, data: TaskEditorData) =>
  openModal({
    name: PrivateRoutes.CreateTask,
    passProps: {data},
    title,
    closeId: _CLOSE,
    options: {
      modalPresentationStyle: 'pageSheet',
      topBar: {
        noBorder: true,
        leftButtons: [
          {
            id: _CLOSE,
            icon: IS_IPHONE ? ICON_IMAGE.NAV_BAR._CANCEL : ICON_IMAGE.NAV_BAR._BACK,
            testID: 'e2e_rules',
            color: Colors.GREY._TWO,
          },
        ],
        rightButtons: [
          {id: _CREATE, text: 'SAVE', color: Colors.BLUE._THREE, fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD},
        ],
      },
    },
  });

/**
 * The optional `task` lets a caller fill in values beforehand, such as the project; without an id
 * it is still a new task.
 */
export const openCreateTaskModal = (onFinished?: TaskEditorData['onFinished'], task: EditedTask = {}) =>
  openEditor('Create task', {task, onFinished});

/** Copies the task's values, because the editor must know what the member saw when it opened. */
export function openEditTaskModal(task: EditedTask, onFinished?: TaskEditorData['onFinished']) {
  // Later loads can update the original while the editor is open, but the copy keeps its values.
  // It is shallow: `assignee` remains the same object.
  const {id, description, dueDate, assignee, workspaceId, projectName} = task;
  const found = {id, description, dueDate, assignee, workspaceId, projectName} satisfies EveryKey<EditedTask>;
  return openEditor('Edit task', {task: found, onFinished});
}
