/*
 * Checks how the numbers of tasks, the lists from the server and the offline lists stay consistent
 * with each other. The tests call `TasksController` against a test server and read the results
 * from the controller and `rootStore.countStore`. They share that store, and the first test needs
 * it to have no numbers yet.
 */
import {expect, test, vi} from 'vitest';
import {SORT_TASK_PROPERTIES} from '@/constants/DomainConstants/SORT_TASK_PROPERTIES';
import {serverWithMember} from '@/model/testing';
import {rootStore} from '@/stores/rootStore';
import {TaskService} from './TaskService';
import {TasksController} from './TasksController';
import {DEFAULT_TASK_SORT} from './taskSort';

const server = serverWithMember();
const {getTasks, getTasksCount, initTasks, updateCounts} = TasksController;
const page = (filter: 'today' | 'overdue', perPage: number) => getTasks(filter, 1, perPage, DEFAULT_TASK_SORT);

test("if the numbers of tasks can't be loaded, a completely loaded list sets its own number", async () => {
  await server.failNext('tasks/user/counts');
  await initTasks();
  const {length} = await page('today', 100);
  expect([getTasksCount(), rootStore.countStore.tasksCount]).toEqual([{today: length}, length]);

  // One task fills a page of one, so the list may go on and its length says nothing about the
  // total. Only the request for up to 100 sets the number.
  await page('overdue', 1);
  expect(getTasksCount()).toEqual({today: length});
  const overdue = await page('overdue', 100);
  expect([getTasksCount()?.overdue, rootStore.countStore.tasksCount]).toEqual([overdue.length, length]);
});

test("a list that was requested before the latest numbers doesn't change them", async () => {
  // Keeps the real method, because the mock has to call it for the actual list.
  const {getTasks: ask} = TaskService;
  vi.spyOn(TaskService, 'getTasks').mockImplementationOnce(async (...asked) => {
    const tasks = await ask(...asked);
    // Loads newer numbers while the list is still on its way. The list then comes back one task
    // short, so taking its length would lower the number by one.
    await updateCounts();
    return tasks.slice(1);
  });
  const {length} = await page('today', 100);
  expect(getTasksCount()?.today).toBe(length + 1);
});

test('the next page follows the last one, and the offline list has the same tasks', async () => {
  const {post} = await server.signIn();
  await Promise.all(Array.from({length: 35}, (_, number) => post('tasks', {description: `Task ${number}`})));
  const [sortingParam] = SORT_TASK_PROPERTIES;
  const ids: string[] = [];
  // A page with fewer than 30 tasks is the last one. The 35 new tasks don't fit on one such page,
  // so the loop has to ask again with `lastPage`.
  for (let lastPage: number | undefined, isWhole = false; !isWhole; ) {
    const next = await TasksController.refreshTasks({selectedFilter: 'all', sortingParam, isAscending: true, lastPage});
    ids.push(...next.taskIds);
    lastPage = next.page;
    isWhole = next.taskIds.length < 30;
  }

  const local = await TasksController.getLocalTasksByFilterPromise('all', sortingParam.key, true);
  // Both sides are sorted by id, so this compares which tasks are listed, not their order.
  expect(local.taskIds.sort()).toEqual(ids.sort());
  expect(TasksController.getLocalTasksCount().all).toBe(ids.length);
});
