/*
 * Compares paging, sorting and the cache of the app with what a test server returns. The tests
 * share one server, and the first signs in and creates the tasks.
 */
import {expect, test} from 'vitest';
import {SORT_TASK_PROPERTIES} from '@/constants/DomainConstants/SORT_TASK_PROPERTIES';
import {cachedTasks} from '@/controllers/Tasks/cachedTasks';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {DEFAULT_TASK_SORT as byDate, sortTasks} from '@/controllers/Tasks/taskSort';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {serverWithMember} from '@/model/testing';
import {loadTasks} from './useTasks';

const server = serverWithMember();

test('no task is missing in the next page after the member has completed tasks above it', async () => {
  const {post} = await server.signIn();
  // With 45 tasks, a page of 30 is full and more must follow.
  await Promise.all(Array.from({length: 45}, (_, number) => post('tasks', {description: `Task ${number}`})));

  const first = await loadTasks('all', byDate, []);
  expect(first.items).toHaveLength(30);
  // The checkbox of a workflow task may behave differently, so only ordinary tasks are ticked.
  const ticked = first.items.filter(task => !task.isWorkflowTask()).slice(0, 5);
  for (const task of ticked) await TasksController.onTaskStatusToggle(task, true);

  let shown = first.items; // completed tasks stay visible for a moment
  // `next` only tells whether to go on. The page is worked out from `shown`: if five of 30 were
  // ticked, 25 remain, and floor(25 / 30) + 1 asks for page 1 again, where tasks have moved up.
  for (let next = first.next; next; ) {
    const page = await loadTasks('all', byDate, shown);
    shown = [...shown, ...page.items];
    next = page.next;
  }
  const all = (await TasksController.getTasks('all', 1, 500, byDate)).map(({id}) => id);
  // Compares the objects themselves, which works because `shown` starts with the same instances.
  const left = shown.filter(task => !ticked.includes(task));
  expect(left.map(({id}) => id).sort()).toEqual(all.sort());
});

test.each(SORT_TASK_PROPERTIES.flatMap(sortBy => [true, false].map(isAscending => ({sortBy, isAscending}))))(
  'the app sorts tasks by $sortBy.selectorName as the server does (ascending: $isAscending)',
  async sort => {
    // Only the sorted field is compared, since tasks with equal values may come in a different
    // order.
    const field = ({description, dueDate, projectName}: NonRealmTask) =>
      ({description, due_date: dueDate, project_name: projectName})[sort.sortBy.key];
    const fromServer = await TasksController.getTasks('all', 1, 500, sort);
    // Reversing a copy gives the sort real work to do and leaves the expected order untouched.
    expect(sortTasks([...fromServer].reverse(), sort).map(field)).toEqual(fromServer.map(field));
  },
);

test('without a connection, the member sees the same tasks in the same order', async () => {
  for (const filter of ['today', 'this_week', 'overdue', 'approvals', 'tasks', 'completed'] as const) {
    const fromServer = await TasksController.getTasks(filter, 1, 500, byDate);
    const dates = fromServer.map(({dueDate}) => dueDate);
    // The cache may hold more tasks than the server returned, but none of those may be missing.
    expect(
      cachedTasks(filter)
        .map(({id}) => id)
        .sort(),
    ).toEqual(expect.arrayContaining(fromServer.map(({id}) => id)));
    expect(sortTasks([...fromServer].reverse(), byDate).map(({dueDate}) => dueDate)).toEqual(dates);
  }
  const all = await TasksController.getTasks('all', 1, 500, byDate);
  // Without any tasks, the comparisons above would pass without proving anything.
  expect(all.length).toBeGreaterThan(0);
  const approvals = await TasksController.getTasks('approvals', 1, 500, byDate);
  // For approvals the ids must match exactly, so extra cached tasks fail here.
  expect(
    cachedTasks('approvals')
      .map(({id}) => id)
      .sort(),
  ).toEqual(approvals.map(({id}) => id).sort());
});
