/*
 * Checks what happens to task changes when responses are lost, colleagues act in between or the
 * server refuses. The tests call the controller against a test server, make chosen requests fail,
 * and compare the result with the local task or the recorded requests. Changes that ask for
 * confirmation are started first, confirmed through the last alert and only then awaited.
 */
import {afterEach, expect, test, vi} from 'vitest';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {serverWithMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {personId} from '@/server/seed/contacts';
import {ids} from '@/server/seed/ids';
import {projectId} from '@/server/seed/projects';
import {idOf} from '@/server/storage/ids';
import {openEditTaskModal} from './openTaskEditor';
import {TaskService} from './TaskService';
import {TasksController} from './TasksController';
import {tryTaskChange} from './tryTaskChange';

const HOLLIS = projectId('Hollis & June');
const server = serverWithMember();

/**
 * Counts the requests that create tasks; paths of single tasks end with an id and don't match.
 */
const creations = async () =>
  (await server.requests()).filter(({method, path}) => method === 'POST' && path.endsWith('/tasks')).length;

test.each([
  ['of a project', HOLLIS],
  ['without a project', undefined],
])('a new task %s whose response is lost is found, not created again', async (_whose, workspaceId) => {
  // With `afterwards`, the server handles the request and only its response is lost, so the task
  // already exists there.
  await server.dropNext('tasks', {drop: 'afterwards'});
  const task = await TasksController.createTask({description: 'Iron the veil', dueDate: '2027-02-04', workspaceId});
  expect(task).toMatchObject({description: 'Iron the veil', dueDate: '2027-02-04'});
  expect(await creations()).toBe(1);
});

test.each([
  {description: 'Call the vineyard about parking', dueDate: '2027-02-04', workspaceId: HOLLIS},
  {description: 'Order memory cards'},
  {description: ''},
])('an older task isn\'t mistaken for "$description", which never reached the server', async entries => {
  // These two changes provide older tasks that resemble the second and third entries: one with the
  // same description, one with an empty description.
  await server.set('task', idOf('task Order memory cards'), {assignee_id: ids.admin});
  await server.set('task', idOf('task Find a new tripod'), {description: '', assignee_id: null});
  await server.dropNext('tasks', {method: 'POST'});
  await expect(TasksController.createTask(entries)).rejects.toBeDefined();
  const task = await TasksController.createTask(entries);
  expect(task.description).toBe(entries.description);
  expect(task.dueDate).toBe(entries.dueDate ?? null);
  // The dropped request is recorded as well, so the lost attempt and the retry make two.
  expect(await creations()).toBe(2);
});

// Runs after failed tests too, so fake timers and spies can't leak into the next one.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a new task is sent with only the chosen fields, and with its description even if that is empty', async () => {
  const create = vi.spyOn(TaskService, 'createTask');
  await TasksController.createTask({description: '', dueDate: '', workspaceId: HOLLIS});
  // The empty date must be left out while the empty description stays. `origin` differs between
  // calls, so only its type is checked.
  expect(create).toHaveBeenCalledWith({description: '', workspace_id: HOLLIS, origin: expect.any(String)});
});

test('a completed task stays visible for half a second', async () => {
  const [task] = await TasksController.getProjectTasks(HOLLIS, 'tasks');
  const changes = async () => (await server.requests()).filter(({method}) => method === 'PUT').length;
  // Fakes `setTimeout` alone, so that the clock and other timers keep working for the requests.
  vi.useFakeTimers({toFake: ['setTimeout']});
  const change = TasksController.updateTaskStatus(task, true);
  // After 499 ms nothing may have been sent; the next millisecond completes the 500 and releases
  // the one PUT.
  await vi.advanceTimersByTimeAsync(499);
  expect(await changes()).toBe(0);
  await vi.advanceTimersByTimeAsync(1);
  // The elements are evaluated in order, so the change has finished before the requests are
  // counted.
  expect([await change, await changes()]).toEqual([true, 1]);
});

/**
 * Presses "Confirm" in the newest alert. It does nothing if there is no such alert or button, and
 * the change would then stay unanswered.
 */
const confirmLast = () =>
  shownAlerts
    .at(-1)
    ?.buttons.find(({text}) => text === 'Confirm')
    ?.onPress?.();

test('an approved step of an automation is completed, even if the response contains only the approval', async () => {
  const step = (await TasksController.getProjectTasks(HOLLIS, 'approvals'))[0];
  // The response leaves out any completion state, so the step can only become complete through the
  // approval itself.
  vi.spyOn(TaskService, 'changeWorkflowStepState').mockResolvedValue({_id: step.id, approval_status: 'approved'});
  // Not awaited yet, because the promise waits for the confirmation on the next line.
  const approval = TasksController.onTaskStatusToggle(step, true);
  confirmLast();
  expect([await approval, step.isComplete()]).toEqual([true, true]);
});

const stepPath = ({id}: NonRealmTask) => `workspaces/${HOLLIS}/workflow_step/${id}`;

/** Confirms the last question, and returns whether the change has worked. */
async function confirmed(change: Promise<boolean>) {
  // The argument has already started the change, so its question is the last alert by now.
  confirmLast();
  // A rejection and a result of false look the same to the tests that use this.
  return change.catch(() => false);
}

test('a task that was deleted or decided by a request with a lost response counts as done in the next try', async () => {
  // Steps of automations are left out, because deleting one declines it instead.
  const [task] = (await TasksController.getProjectTasks(HOLLIS, 'tasks')).filter(each => !each.isWorkflowTask());
  await server.dropNext(`tasks/${task.id}`, {drop: 'afterwards'});
  await expect(TasksController.deleteTask(task)).rejects.toBeTruthy();
  // A 404 with a web page as its body doesn't prove that the task is gone, so the second try must
  // fail as well.
  await server.failNext(`tasks/${task.id}`, 404, {body: '<h1>No such site</h1>'});
  await expect(TasksController.deleteTask(task)).rejects.toBeTruthy();
  // Now the server itself answers that the task doesn't exist, which counts as deleted.
  expect(await TasksController.deleteTask(task)).toBe(true);

  const [approved, declined] = await TasksController.getProjectTasks(HOLLIS, 'approvals');
  const approve = () => confirmed(TasksController.onTaskStatusToggle(approved, true));
  await server.dropNext(stepPath(approved), {drop: 'afterwards'});
  // The server has stored the approval, but without a response the local step must stay open.
  expect([await approve(), approved.isComplete()]).toEqual([false, false]);
  expect([await approve(), approved.isComplete()]).toEqual([true, true]);

  const decline = () => confirmed(TasksController.deleteTask(declined));
  await server.dropNext(stepPath(declined), {drop: 'afterwards'});
  // The first try loses its response; the second finds the step already declined, as the member
  // wanted.
  expect([await decline(), await decline()]).toEqual([false, true]);
});

test("a step that a colleague has decided differently shows their decision, and the member's own fails", async () => {
  const [approved, declined] = await TasksController.getProjectTasks(HOLLIS, 'approvals');
  // A second session, so these decisions bypass the member's local tasks, which still show both
  // steps as open.
  const colleague = await server.signIn('member');
  await colleague.put(stepPath(approved), {approval_status: 'approved'});
  await colleague.put(stepPath(declined), {approval_status: 'declined'});

  // Deleting a step means declining it, which contradicts the colleague's approval. The call
  // fails, yet the local step takes over the approval.
  expect(await confirmed(TasksController.deleteTask(approved))).toBe(false);
  expect(approved.isComplete()).toBe(true);
  expect(await confirmed(TasksController.onTaskStatusToggle(declined, true))).toBe(false);
  expect(declined.isDeclined()).toBe(true);
});

test.each([
  {
    what: 'has no email',
    kind: 'task',
    id: idOf('task Thank June for reaching out'),
    changes: {letter: null},
    says: /no email/,
  },
  {
    what: 'has an email address that no longer works',
    kind: 'user',
    id: personId('Hollis Grant'),
    changes: {email: 'dead@demo.example'},
    says: /no longer acc/,
  },
])("the member sees why a step that $what can't be approved", async ({kind, id, changes, says}) => {
  // Loaded before the change below, so the member acts on a step that looked fine when it was
  // fetched.
  const steps = await TasksController.getProjectTasks(HOLLIS, 'approvals');
  const step = steps.find(({description}) => description === 'Thank June for reaching out') as NonRealmTask;
  await server.set(kind, id, changes);
  const notices = watchNotices();
  const approval = tryTaskChange('Failed to update task', () => TasksController.onTaskStatusToggle(step, true));
  confirmLast();
  expect([await approval, step.isPending()]).toEqual([false, true]);
  // Exactly one notice is expected, so a general message beside the specific one would fail the
  // test.
  expect(notices.texts()).toEqual([expect.stringMatching(says)]);
});

test('a step that the server refuses to decide for another reason stays open', async () => {
  const [step] = await TasksController.getProjectTasks(HOLLIS, 'approvals');
  for (const decide of [() => TasksController.onTaskStatusToggle(step, true), () => TasksController.deleteTask(step)]) {
    // Set again in each round because it affects one request only. The step is still undecided, so
    // a 409 alone mustn't be taken for a colleague's decision.
    await server.failNext(stepPath(step), 409);
    expect([await confirmed(decide()), step.isPending()]).toEqual([false, true]);
  }
});

test('a date that the member removes is also removed on the server', async () => {
  const task = await TasksController.createTask({
    description: 'Iron the veil',
    dueDate: '2027-02-04',
    workspaceId: HOLLIS,
  });
  // An empty string stands for a removed date here, unlike in a new task, where it is simply not
  // sent.
  await TasksController.updateTask(task, {description: 'Iron the veil', dueDate: '', workspaceId: HOLLIS});
  const found = (await TasksController.getProjectTasks(HOLLIS, 'all')).find(({id}) => id === task.id);
  expect(found?.dueDate).toBeNull();
});

test("a member who corrects a task's text keeps the date that a colleague has chosen in the meantime", async () => {
  // Replaces the opening of the modal, so that its arguments can be read without a screen.
  const open = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue(undefined);
  const entries = {description: 'Iron teh veil', dueDate: '2027-02-04', workspaceId: HOLLIS};
  const task = await TasksController.createTask(entries);
  void openEditTaskModal(task);
  // Takes the task out of the modal's layout, exactly as the editor would receive it.
  const {data} = open.mock.calls[0][0].stack.children[0].component.passProps as {data: {task: NonRealmTask}};

  await (await server.signIn('member')).put(`tasks/${task.id}`, {due_date: '2027-02-09'});
  await TasksController.getProjectTasks(HOLLIS, 'all'); // as the list behind the editor does
  // The copy and the entries both hold 4 February, so the date counts as untouched and the
  // colleague's 9 February survives. Only the text has changed.
  const saved = await TasksController.updateTask(data.task, {...entries, description: 'Iron the veil'});
  expect(saved).toMatchObject({description: 'Iron the veil', dueDate: '2027-02-09'});
});

test('a date that is chosen again after a lost response is also saved on the server', async () => {
  const entries = {description: 'Iron the veil', dueDate: '2027-02-04', workspaceId: HOLLIS};
  const task = await TasksController.createTask(entries);
  // A plain copy that keeps 4 February, like the one that the editor holds.
  const found = {...task.toRecord(), id: task.id} as typeof task;
  const other = {...entries, dueDate: '2027-02-09'};
  // The server stores 9 February, but the member only sees a failure.
  await server.dropNext(`tasks/${task.id}`, {drop: 'afterwards'});
  await expect(TasksController.updateTask(found, other)).rejects.toBeTruthy();
  // Compared with `found` alone, 4 February would look unchanged and not be sent. The third
  // argument names the earlier attempt, which may have been saved, so the date is sent again.
  expect((await TasksController.updateTask(found, entries, [other])).dueDate).toBe('2027-02-04');
});

test("a task that moves to another project gets the new project's name, even if the response doesn't contain it", async () => {
  // Taken before the spy is installed, so that the mock calls the real function and not itself.
  const {updateTask} = TaskService;
  vi.spyOn(TaskService, 'updateTask').mockImplementation(async (...change) => {
    const {project_name, ...response} = await updateTask(...change);
    return response;
  });
  const entries = {description: 'Iron the veil', workspaceId: HOLLIS, projectName: 'Hollis & June'};
  const task = await TasksController.createTask(entries);
  const other = {workspaceId: projectId('Nadia & Owen'), projectName: 'Nadia & Owen'};
  expect(await TasksController.updateTask(task, {...entries, ...other})).toMatchObject({projectName: 'Nadia & Owen'});
  // Entries without a project remove it, and its name has to go with it.
  const alone = await TasksController.updateTask(task, {description: 'Iron the veil'});
  expect([alone.workspaceId, alone.projectName]).toEqual([null, null]);
});
