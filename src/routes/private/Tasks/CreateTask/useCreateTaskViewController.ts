/*
 * Runs the form for a new or existing task, from its initial values to the saved task. Entries
 * live in the form state, which also keeps a draft, and `useTaskConnections` changes the project
 * and assignee in it. The buttons of the navigation bar lead to `save` or `close`. Both can end in
 * `finish`, while a failed save leaves the form open for another attempt.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openMomentMenu} from '@/controllers/Projects/openMomentMenu';
import {openEditTaskModal, type TaskEditorData} from '@/controllers/Tasks/openTaskEditor';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {AppEventBus} from '@/core/AppEventBus';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {askToDiscard} from '@/navigation/askToDiscard';
import {InAppNotification} from '@/navigation/InAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {candidates, me} from './candidates';
import {type TaskForm, useTaskConnections} from './useTaskConnections';

export interface CreateTaskProps {
  componentId: string;
  data: TaskEditorData;
}

/**
 * The date picker answers with this event instead of a return value, so the emitting and the
 * listening side have to use the same name.
 */
const DUE_DATE = 'task.due.date';
const {_CREATE, _EDIT, PARAMS} = ANALYTICS_PAGES.TASKS;

/**
 * Cuts the time off the due date, so "2024-03-05T10:00:00" becomes "2024-03-05". A task without an
 * assignee starts with the member.
 */
const entriesOf = (task: TaskEditorData['task']): TaskForm => ({
  description: task.description ?? '',
  dueDate: task.dueDate?.slice(0, 10) ?? '',
  assignee: task.assignee ?? me(),
  project: task.workspaceId ? {id: task.workspaceId, name: task.projectName ?? ''} : undefined,
});

export function useCreateTaskViewController({componentId, data: {task, onFinished}}: CreateTaskProps) {
  const isNew = !task.id;
  const page = isNew ? _CREATE : _EDIT;
  const track = (type: string, action: string, properties?: object) =>
    QNAnalyticsController.newTrackWithProperties(type, action, {page, ...properties});
  const tapped = (action: string) => track(ANALYTICS_EVENT_NAMES._TAPPED, action);

  // The draft's key separates tasks and projects: "task.7" for the task with id 7, "task.new.12"
  // for a new one in project 12 and "task.new." for a new one without a project.
  const form = useFormState({
    initialValues: entriesOf(task),
    draft: `task.${task.id ?? `new.${task.workspaceId ?? ''}`}`,
  });
  const {values, setFieldValue} = form;
  const connections = useTaskConnections(form, page);
  const [isSaving, setSaving] = useState(false);
  // A ref changes at once, whereas `isSaving` changes only with the next render. So a second tap
  // right after the first already finds it true.
  const isBusy = useRef(false);
  // The fields of the attempts so far, including failed ones. After a failure, an existing task is
  // therefore sent again even if the form is back at its initial values.
  const sent = useRef<Parameters<typeof TasksController.updateTask>[1][]>([]);

  useOnMount(() => {
    const subscription = AppEventBus.instance.addListener(DUE_DATE, (text: string) => {
      const date = parseDate(text);
      if (date) setFieldValue('dueDate', formatWithPattern(date, 'YYYY-MM-DD'));
    });
    return () => subscription.remove();
  });

  // The draft has to go as well, or the next opening of this task could start from entries that
  // were already saved or discarded.
  const finish = () => {
    form.forgetDraft();
    NavigationAdapter.dismissModal(componentId, 'task');
  };

  const save = async (entries: TaskForm) => {
    if (isBusy.current) return;
    tapped('task saved');
    // A task without an assignee is shown as the member's own. So it has to be saved even if the member hasn't changed
    // anything.
    if (!isNew && !form.isChanged && !sent.current.length && task.assignee) return finish();

    isBusy.current = true;
    setSaving(true);
    notices.ongoing('Saving task...');
    try {
      const {description, dueDate, project, assignee} = entries;
      const fields = {
        description,
        dueDate,
        workspaceId: project?.id,
        projectName: project?.name,
        assigneeId: assignee?.id,
      };
      const {createTask, updateTask} = TasksController;
      const earlier = sent.current;
      // `earlier` keeps the old list, so a third attempt hands `updateTask` the fields of the
      // first two and not its own.
      sent.current = [...earlier, fields];
      const saved = await (task.id ? updateTask({...task, id: task.id}, fields, earlier) : createTask(fields));
      track(ANALYTICS_EVENT_NAMES._ACTION, isNew ? 'add new task' : 'update task', {origin: PARAMS._ORIGIN});
      tellSaved(saved);
      onFinished?.(saved);
      finish();
    } catch (error) {
      Log.log('A task was not saved', error);
      notices.error('Error saving task');
      setSaving(false);
    }
    isBusy.current = false;
  };

  const close = () => {
    // A running save blocks closing, since it dismisses the modal itself when it succeeds.
    if (isBusy.current) return;
    askToDiscard(form.isChanged, () => {
      track(ANALYTICS_EVENT_NAMES._TAPPED, `${page.replaceAll('_', ' ')} closed`);
      finish();
    });
  };
  const {_CLOSE, _CREATE: _SAVE} = Screens.TASKS.CREATE;
  useNavigationScreen(componentId, {pageName: 'Create Task Screen'}, close, buttonId => {
    if (buttonId === _CLOSE) close();
    if (buttonId === _SAVE) form.submit(save);
  });

  // Without an argument `candidates` returns the whole team, so assigning is offered as soon as
  // there is a colleague, even if the chosen project has none.
  return {
    form,
    isSaving,
    canAssign: candidates().length > 1,
    onDescriptionFocus: () =>
      track(ANALYTICS_EVENT_NAMES._ACTION, 'edit_field_description', {field_name: 'description'}),
    onDueDatePress: () =>
      openMomentMenu({
        kind: 'date',
        label: 'Task date',
        dialogTitle: 'Task due date',
        testIDs: {edit: TestIds.TASK._EDIT_DATE, clear: TestIds.TASK._CLEAR_DATE},
        text: values.dueDate,
        eventToEmit: DUE_DATE,
        onChoose: () => tapped('task date selection opened'),
        // Clearing sets the value directly, since the listener ignores text that `parseDate` can't
        // turn into a date.
        onClear() {
          tapped('task date removed');
          setFieldValue('dueDate', '');
        },
      }),
    ...connections,
  };
}

function tellSaved(task: NonRealmTask) {
  const open = () => void openEditTaskModal(task);
  new InAppNotification().text('Task created').success().thickBarIOS().duration(3.5).onPress(open).onView(open).show();
}
