import {isEqual} from 'es-toolkit/predicate/isEqual';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {TASK_STATUSES} from '@/constants/DomainConstants/TASK_STATUSES';
import {AppEventBus} from '@/core/AppEventBus';
import {changedFields} from '@/core/changedFields';
import {createOnce} from '@/core/createOnce';
import {acceptDeleted} from '@/core/isDeleted';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorStatus} from '@/core/RequestError';
import {wait} from '@/core/wait';
import {refreshQuietly} from '@/model/controllers/workspace/focus';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {readRaw} from '@/model/entities/base/readRaw';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {NonRealmTaskManager} from '@/model/entities/NonRealmTaskManager';
import {showAlert} from '@/platform/dialogs';
import {TaskService} from './TaskService';
import {today} from './today';
import {updateCounts} from './updateCounts';

interface TaskEntries {
  description: string;
  /** A day key. */
  dueDate?: string | null;
  workspaceId?: string | null;
  /** Answers need not tell it. */
  projectName?: string | null;
  assigneeId?: string | null;
}

const fieldsOf = ({description, dueDate, workspaceId, assigneeId}: TaskEntries) => ({
  description,
  due_date: dueDate || null,
  workspace_id: workspaceId || null,
  assignee_id: assigneeId || null,
});

export const taskUpdatedEvent = (taskId: string) => `${EVENT.TASKS._TASK_ITEM_UPDATED}.${taskId}` as const;

function store(response: RawRecord, id?: string) {
  const task = NonRealmTaskManager.instance.createOrUpdateEntityNew(id, response);
  void updateCounts();
  if (id) void AppEventBus.asyncEmit(taskUpdatedEvent(id));
  return task as NonRealmTask;
}

const MAX_LOOKED_AT = 100;

/** The same of a task, however its keys are spelt. */
const fieldsIn = (task: object): ReturnType<typeof fieldsOf> => ({
  description: readRaw(task, 'description') ?? '',
  due_date: readRaw<string>(task, 'dueDate')?.slice(0, 10) || null,
  workspace_id: readRaw<string>(task, 'workspaceId') || null,
  assignee_id: readRaw<string>(task, 'assignee.id') || null,
});

/** No list of tasks puts the newest first: an unanswered one is known by all that it says. */
async function findTask(entries: TaskEntries, known: ReadonlySet<string>) {
  const {description, workspaceId} = entries;
  if (!description) return;
  const params = {filter_by: 'all', curr_date: today()};
  const tasks = await (workspaceId
    ? TaskService.getProjectTasks(workspaceId, params)
    : TaskService.getTasks({...params, page: 1, perPage: MAX_LOOKED_AT, sort_by: 'due_date', sort_desc: false}));
  const isMeant = (task: RawRecord) => isEqual(fieldsIn(task), fieldsOf(entries));
  return tasks.find(task => isMeant(task) && !known.has(String(task._id)));
}

export async function createTask(entries: TaskEntries) {
  const chosen = Object.fromEntries(Object.entries(fieldsOf(entries)).filter(([, value]) => value !== null));
  const response = await createOnce<RawRecord>({
    name: `task ${JSON.stringify(fieldsOf(entries))}`,
    create: () => TaskService.createTask({...chosen, origin: ANALYTICS_PAGES.TASKS.PARAMS._ORIGIN}),
    knownIds: () => NonRealmTaskManager.instance.getFilteredAll().map(({id}) => id),
    find: known => findTask(entries, known),
  });
  return store({project_name: entries.projectName || null, ...response});
}

/** `task`: as the member found it. `sent`: what earlier tries have sent, whose answers may have got lost. */
export async function updateTask(task: {id: string}, entries: TaskEntries, sent: readonly TaskEntries[] = []) {
  const {id} = task;
  const fields = changedFields(fieldsOf(entries), [fieldsIn(task), ...sent.map(fieldsOf)]);
  const response = await TaskService.updateTask(id, fields);
  // What the answer is silent about would stay, and be sent again with the next change.
  const cleared = Object.entries(fields).filter(([, value]) => value === null);
  return store({...Object.fromEntries(cleared), project_name: entries.projectName || null, ...response}, id);
}

type Question = {title: string; message: string};

const confirm = ({title, message}: Question) =>
  new Promise<boolean>(resolve =>
    showAlert(title, message, [
      {text: 'Cancel', style: 'cancel', onPress: () => resolve(false)},
      {text: 'Confirm', onPress: () => resolve(true)},
    ]),
  );

const APPROVAL: Question = {
  title: 'Approve automation task',
  message: 'The attached email or file will be sent immediately upon approving. Do you want to continue?',
};
const COMPLETION: Question = {
  title: 'Complete automation task',
  message: 'Checking off this task will trigger any steps dependent on this. Do you want to continue?',
};

const ALREADY_DECIDED = 409;

/**
 * An earlier try, whose answer got lost, may have decided the step. So may a colleague, and the other way round: then it
 * shows as it is, and this decision has failed.
 */
async function decide(task: NonRealmTask, decision: 'approved' | 'declined'): Promise<RawRecord> {
  const isAmong = async (filter_by: string) => {
    const listed = await TaskService.getProjectTasks(task.workspaceId ?? '', {filter_by, curr_date: today()});
    return listed.some(({_id}) => _id === task.id);
  };
  try {
    return await TaskService.changeWorkflowStepState(task, decision);
  } catch (failure) {
    // It may be refused for another reason, too: then it is still among those to be done.
    if (errorStatus(failure) !== ALREADY_DECIDED || (await isAmong('all'))) throw failure;
    const isApproved = await isAmong('completed');
    if (isApproved === (decision === 'approved')) return {};
    store({status: isApproved ? TASK_STATUSES._COMPLETED : TASK_STATUSES._DECLINED}, task.id);
    throw failure;
  }
}

/** Lets the automation of a task go on, without a question. */
export async function updateWorkflowTask(task: NonRealmTask) {
  // The answer tells of the step, and need not say that its task is done.
  const step = await decide(task, 'approved');
  const updated = store({...step, status: TASK_STATUSES._COMPLETED}, task.id);
  refreshQuietly(); // its activity tells of the letter or file that went out
  return updated;
}

/** Resolves with whether the step was approved: one that is done cannot be opened again. */
export async function onWorkflowTaskStatusToggle(task: NonRealmTask, isToComplete: boolean) {
  if (!isToComplete || !(await confirm(task.isApprovalTask() ? APPROVAL : COMPLETION))) return false;
  await updateWorkflowTask(task);
  return true;
}

/**
 * Ticks a task, or opens it again. An automation's step asks first and cannot be opened again. Resolves with whether
 * anything has changed.
 */
export async function onTaskStatusToggle(task: NonRealmTask, isToComplete: boolean) {
  if (task.isWorkflowTask()) return onWorkflowTaskStatusToggle(task, isToComplete);
  const status = isToComplete ? TASK_STATUSES._COMPLETED : TASK_STATUSES._PENDING;
  store(await TaskService.updateTask(task.id, {status}), task.id);
  return true;
}

const MS_TO_SEE_THE_TICK = 500;

/** The same for a list from which a ticked task disappears. */
export async function updateTaskStatus(task: NonRealmTask, isToComplete: boolean) {
  await wait(MS_TO_SEE_THE_TICK);
  return onTaskStatusToggle(task, isToComplete);
}

/** For rows that go on with `afterApprove` when a step of an automation was approved. */
export async function onMarkTaskAsComplete(task: NonRealmTask, isToComplete: boolean, afterApprove?: () => void) {
  const isChanged = await onTaskStatusToggle(task, isToComplete);
  if (isChanged && task.isWorkflowTask()) afterApprove?.();
  return isChanged;
}

/** Ends the step of an automation, after a question. Resolves with whether it has ended. */
export async function deleteWorkflowTask(task: NonRealmTask) {
  const message = task.isApprovalTask()
    ? 'Deleting this task will still trigger any following steps that are dependent on it. Are you sure you want to delete?'
    : 'Removing this task will still activate any steps that are following in this automation.';
  if (!(await confirm({title: 'Delete an automation task', message}))) return false;
  await decide(task, 'declined').catch(acceptDeleted);
  refreshQuietly(); // the next steps may have sent something
  return true;
}

const MS_UNTIL_FORGOTTEN = 3000;

/** Resolves with whether the task is gone. A completed step of an automation stays. */
export async function deleteTask(task: NonRealmTask) {
  if (task.isWorkflowTask()) {
    if (task.isComplete() || !(await deleteWorkflowTask(task))) return false;
  } else {
    await TaskService.deleteTask(task.id).catch(acceptDeleted);
  }
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'task_mgmt_delete_task', {
    page: 'tasks',
    origin: ANALYTICS_PAGES.TASKS.PARAMS._ORIGIN,
  });
  // Rows that fade out still read their task.
  setTimeout(() => NonRealmTaskManager.instance.deleteEntity(task), MS_UNTIL_FORGOTTEN);
  void updateCounts();
  Log.log(`deleted task ${task.id}`);
  return true;
}
