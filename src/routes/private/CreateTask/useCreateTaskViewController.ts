/*
 * Runs the screen that creates or edits a task, depending on whether the task has an id. The
 * entries live in a form with a draft, and pickers for date, project and assignee write into it,
 * the date by way of an event. Changing or removing the project resets the assignee, since the
 * people to choose from depend on it. Saving and confirmed closing both end in finish, which drops
 * the draft and dismisses the screen, while a ref keeps them from running at the same time.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import {EventViewController} from '@/controllers/Projects/EventViewController';
import {openMomentMenu} from '@/controllers/Projects/openMomentMenu';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {openEditTaskModal, type TaskEditorData} from '@/controllers/Tasks/openTaskEditor';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {AppEventBus} from '@/core/AppEventBus';
import {attempt} from '@/core/attempt';
import {printDate} from '@/core/date/printDate';
import {readDate} from '@/core/date/readDate';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmTask, TaskPerson} from '@/model/entities/NonRealmTask';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {InAppNotification} from '@/navigation/InAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {askToDiscard} from '@/src/app/Components/askToDiscard';
import {useFormState} from '@/src/app/Components/useFormState';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {candidates, me} from './candidates';

export interface CreateTaskProps {
  componentId: string;
  data: TaskEditorData;
}

interface TaskForm {
  description: string;
  /** A day key, or nothing. */
  dueDate: string;
  assignee?: TaskPerson;
  project?: {id: string; name: string; hasMembers: boolean};
}

/**
 * The date menu emits this event and the listener added on mount receives it, so both must use the
 * same name.
 */
const DUE_DATE = 'task.due.date';
const {_CREATE, _EDIT, PARAMS} = ANALYTICS_PAGES.TASKS;

/**
 * Turns a task into form entries. The due date is cut to its first 10 characters, so
 * YYYY-MM-DDTHH:mm becomes YYYY-MM-DD with no conversion between time zones. A task without an
 * assignee starts with the result of me.
 */
const entriesOf = ({description, dueDate, assignee, workspaceId, ...task}: TaskEditorData['task']): TaskForm => ({
  description: description ?? '',
  dueDate: dueDate?.slice(0, 10) ?? '',
  assignee: assignee ?? me(),
  project: workspaceId
    ? {id: workspaceId, name: task.projectName ?? '', hasMembers: task.projectHasMembers ?? false}
    : undefined,
});

export function useCreateTaskViewController({componentId, data: {task, onFinished}}: CreateTaskProps) {
  const isNew = !task.id;
  const page = isNew ? _CREATE : _EDIT;
  const track = (type: string, action: string, properties?: object) =>
    QNAnalyticsController.newTrackWithProperties(type, action, {page, ...properties});
  const tapped = (action: string) => track(ANALYTICS_EVENT_NAMES._TAPPED, action);

  // An existing task has a draft of its own, whereas new tasks share the key task.new.
  const form = useFormState({initialValues: entriesOf(task), draft: `task.${task.id ?? 'new'}`});
  const {values, setFieldValue} = form;
  const [isSaving, setSaving] = useState(false);
  // Read and set synchronously, so it also stops a second press that comes before isSaving has
  // been rendered.
  const isBusy = useRef(false);

  useOnMount(() => {
    // Its people are the ones to whom the task can be given.
    if (values.project) void attempt('The project of a task', () => load(values.project?.id ?? ''));
    const subscription = AppEventBus.instance.addListener(DUE_DATE, (text: string) => {
      // The event carries text as the menu prints it. Text that can't be read is ignored and the
      // earlier due date stays.
      const date = readDate(text);
      if (date) setFieldValue('dueDate', printDate(date, 'YYYY-MM-DD'));
    });
    return () => subscription.remove();
  });

  const connect = async (id: string) => {
    tapped('task workspace selected');
    // The earlier assignee may not be among the people of the new project.
    setFieldValue('assignee', me());
    // Runs twice: at once with the workspace at hand, then with the loaded one. If none is at
    // hand, the name is empty and hasMembers is true until loading has finished.
    const show = (workspace?: NonRealmWorkspace) =>
      setFieldValue('project', {id, name: workspace?.eventName ?? '', hasMembers: !workspace?.isWorkspaceEmpty()});
    show(WorkspaceController.getWorkspaceById(id));
    await attempt('The project of a task', async () => show(await load(id)));
  };

  const finish = () => {
    form.forgetDraft();
    NavigationAdapter.dismissModal(componentId, 'task');
  };

  const save = async (entries: TaskForm) => {
    if (isBusy.current) return;
    tapped('task saved');
    // An existing task without changes is closed without a request. A new task is sent even if
    // nothing was changed.
    if (!isNew && !form.isChanged) return finish();

    isBusy.current = true;
    setSaving(true);
    notices.ongoing('Saving task...');
    try {
      const {description, dueDate, project, assignee} = entries;
      const fields = {description, dueDate, workspaceId: project?.id, assigneeId: assignee?.id};
      // Taken off the instance, both methods are called without this and therefore must not depend
      // on it.
      const {createTask, updateTask} = TasksController.instance;
      const saved = await (task.id ? updateTask({id: task.id}, fields) : createTask(fields));
      track(ANALYTICS_EVENT_NAMES._ACTION, isNew ? 'add new task' : 'update task', {origin: PARAMS._ORIGIN});
      tellSaved(saved, isNew ? 'Task created' : 'Task updated');
      onFinished?.(saved);
      // Called directly and not through close, which would return at once because the save is
      // still marked as running.
      finish();
    } catch (error) {
      Log.log('A task was not saved', error);
      notices.error('Error saving task');
      // Only a failure ends the saving state. After a success it stays on while the screen is
      // being dismissed.
      setSaving(false);
    }
    isBusy.current = false;
  };

  const close = useRef(() => {});
  // Assigned anew on each render, so the callbacks given to the navigation hook see the current
  // isChanged even if they were created by an earlier render.
  close.current = () => {
    if (isBusy.current) return;
    askToDiscard(form.isChanged, () => {
      // Underscores become spaces: a page named a_b is reported as a b closed.
      track(ANALYTICS_EVENT_NAMES._TAPPED, `${page.replaceAll('_', ' ')} closed`);
      finish();
    });
  };
  // Renamed because _CREATE already stands for the analytics page above.
  const {_CLOSE, _CREATE: _SAVE} = Screens.TASKS.CREATE;
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: 'Create Task Screen'},
    () => close.current(),
    buttonId => {
      if (buttonId === _CLOSE) close.current();
      if (buttonId === _SAVE) form.submit(save);
    },
  );

  const chooseProject = () =>
    ProjectViewController.showAttachToWorkspace(
      {
        type: 'task',
        onWorkspaceChosenCallback(_workspace, workspaceId, pickerId) {
          // Shared by both ways to a project. It starts connecting without waiting and dismisses
          // the picker right away, so the name may appear later.
          const take = ({id}: {id: string}) => {
            void connect(id);
            NavigationAdapter.dismissModal(pickerId, 'task project');
          };
          // No id means that no existing project was chosen. The screen for a new one is then
          // pushed onto the picker, and take gets the result.
          if (workspaceId) take({id: workspaceId});
          else void EventViewController.pushCreateEvent(pickerId, page, take);
        },
      },
      'What project is this for?',
    );

  const chooseAssignee = () => {
    track(ANALYTICS_EVENT_NAMES._ACTION, 'open_assignees_list');
    return ActionSheetPresenter.showListPicker({
      title: 'Assign task to',
      isBigHeader: false,
      noFixedHeight: true,
      analytics: {eventName: 'action_sheet', pageName: 'Tasks Assignee List'},
      // The list is built when the picker asks for it, and the current assignee is recognised by
      // id, not by object.
      getData: () =>
        candidates(values.project?.id).map(person => ({
          title: person.name ?? '',
          isSelected: person.id === values.assignee?.id,
          callBack: () => setFieldValue('assignee', person),
        })),
    });
  };

  // Assigning is offered only if there is more than one candidate, counted without regard to the
  // chosen project.
  return {
    form,
    isSaving,
    canAssign: candidates().length > 1,
    onDueDatePress: () =>
      openMomentMenu({
        kind: 'date',
        label: 'Task date',
        dialogTitle: 'Task due date',
        text: values.dueDate,
        eventToEmit: DUE_DATE,
        onClear() {
          tapped('task date removed');
          setFieldValue('dueDate', '');
        },
      }),
    onAssigneePress: chooseAssignee,
    onProjectPress: chooseProject,
    // Resets the assignee for the same reason as connect does.
    onProjectRemove() {
      tapped('task workspace removed');
      setFieldValue('project', undefined);
      setFieldValue('assignee', me());
    },
  };
}

/**
 * Declared below its users, which works because they call it only after the module has been
 * evaluated.
 */
const load = (workspaceId: string) => WorkspaceController.instance.getWorkspaceWrapper(workspaceId);

/**
 * Pressing the notification and its view action do the same: they open the saved task in the
 * editor.
 */
function tellSaved(task: NonRealmTask, text: string) {
  const open = () => void openEditTaskModal(task);
  new InAppNotification().text(text).success().thickBarIOS().duration(3.5).onPress(open).onView(open).show();
}
