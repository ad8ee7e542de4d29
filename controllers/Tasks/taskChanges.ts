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
  /** A day, such as '2030-05-01'. */
  dueDate?: string | null;
  workspaceId?: string | null;
  /** The server's response may not contain it. */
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

/** Like `fieldsOf`, but for an existing task. Its keys can be those of the server or those of the entity. */
const fieldsIn = (task: object): ReturnType<typeof fieldsOf> => ({
  description: readRaw(task, 'description') ?? '',
  due_date: readRaw<string>(task, 'dueDate')?.slice(0, 10) || null,
  workspace_id: readRaw<string>(task, 'workspaceId') || null,
  assignee_id: readRaw<string>(task, 'assignee.id') || null,
});

/** Finds the task that a request with a lost response may have created, by comparing all the fields. */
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

/**
 * `task` has the values that the member saw when the editor opened. `sent` are the values of earlier tries whose
 * responses may have been lost.
 */
export async function updateTask(task: {id: string}, entries: TaskEntries, sent: readonly TaskEntries[] = []) {
  const {id} = task;
  const fields = changedFields(fieldsOf(entries), [fieldsIn(task), ...sent.map(fieldsOf)]);
  const response = await TaskService.updateTask(id, fields);
  // Adds the fields that were cleared, because the response may leave them out. Otherwise the task would keep their old
  // values, and send them again with the next change.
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
 * If this is already decided, an earlier try with a lost response may have done it, which counts as a success. If a
 * colleague has decided differently, the task shows their decision, and this call rejects.
 */
async function decide(task: NonRealmTask, decision: 'approved' | 'declined'): Promise<RawRecord> {
  const isAmong = async (filter_by: string) => {
    const listed = await TaskService.getProjectTasks(task.workspaceId ?? '', {filter_by, curr_date: today()});
    return listed.some(({_id}) => _id === task.id);
  };
  try {
    return await TaskService.changeWorkflowStepState(task, decision);
  } catch (failure) {
    // The server can refuse the request for another reason, too. Then the task is still in the list of open tasks.
    if (errorStatus(failure) !== ALREADY_DECIDED || (await isAmong('all'))) throw failure;
    const isApproved = await isAmong('completed');
    if (isApproved === (decision === 'approved')) return {};
    store({status: isApproved ? TASK_STATUSES._COMPLETED : TASK_STATUSES._DECLINED}, task.id);
    throw failure;
  }
}

/** Approves the automation's step without asking the member. */
export async function updateWorkflowTask(task: NonRealmTask) {
  // The response is about the step, and may not say that its task is completed.
  const step = await decide(task, 'approved');
  const updated = store({...step, status: TASK_STATUSES._COMPLETED}, task.id);
  refreshQuietly(); // the project's activity now lists the email or file that was sent
  return updated;
}

/** Resolves with whether the step was approved. A completed step can't be opened again. */
export async function onWorkflowTaskStatusToggle(task: NonRealmTask, isToComplete: boolean) {
  if (!isToComplete || !(await confirm(task.isApprovalTask() ? APPROVAL : COMPLETION))) return false;
  await updateWorkflowTask(task);
  return true;
}

/** For a step of an automation, the member is asked first. Resolves with whether anything has changed. */
export async function onTaskStatusToggle(task: NonRealmTask, isToComplete: boolean) {
  if (task.isWorkflowTask()) return onWorkflowTaskStatusToggle(task, isToComplete);
  const status = isToComplete ? TASK_STATUSES._COMPLETED : TASK_STATUSES._PENDING;
  store(await TaskService.updateTask(task.id, {status}), task.id);
  return true;
}

const MS_TO_SEE_THE_TICK = 500;

/** For lists that hide completed tasks: waits first, so that the member sees the check mark. */
export async function updateTaskStatus(task: NonRealmTask, isToComplete: boolean) {
  await wait(MS_TO_SEE_THE_TICK);
  return onTaskStatusToggle(task, isToComplete);
}

/** Calls `afterApprove` if a step of an automation was approved. */
export async function onMarkTaskAsComplete(task: NonRealmTask, isToComplete: boolean, afterApprove?: () => void) {
  const isChanged = await onTaskStatusToggle(task, isToComplete);
  if (isChanged && task.isWorkflowTask()) afterApprove?.();
  return isChanged;
}

/** Asks the member, and then declines the automation's step. Resolves with whether it was declined. */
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

/** Resolves with whether the task was deleted. A completed step of an automation can't be deleted. */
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
  // The rows of the task are still visible while they fade out, and need its data.
  setTimeout(() => NonRealmTaskManager.instance.deleteEntity(task), MS_UNTIL_FORGOTTEN);
  void updateCounts();
  Log.log(`deleted task ${task.id}`);
  return true;
}
