import {useRef, useState} from 'react';
import {cachedTasks, taskRules} from '@/controllers/Tasks/cachedTasks';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {sortTasks, type TaskSort} from '@/controllers/Tasks/taskSort';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {type Page, usePages} from '@/src/app/Components/lists/usePages';

const PAGE_SIZE = 30;

/**
 * Loads the tasks that follow `held`. Completed and deleted tasks are no longer in the server's list, so the later
 * tasks have moved up there. The next page is therefore calculated from the remaining tasks, and may contain some that
 * are already known.
 */
export async function loadTasks(filter: TaskFilter, sort: TaskSort, held: readonly NonRealmTask[]) {
  const known = new Set(held.map(({id}) => id));
  const left = held.filter(taskRules[filter]);
  for (let page = Math.floor(left.length / PAGE_SIZE) + 1; ; page++) {
    const tasks = await TasksController.getTasks(filter, page, PAGE_SIZE, sort);
    const items = tasks.filter(({id}) => !known.has(id));
    const isLast = tasks.length < PAGE_SIZE;
    if (items.length || isLast)
      return {items, next: isLast ? undefined : page + 1} satisfies Page<NonRealmTask, number>;
  }
}

/** Until the server responds, and without a connection, these are the tasks in the cache. */
export function useTasks(filter: TaskFilter, sort: TaskSort) {
  const held = useRef<readonly NonRealmTask[]>([]);
  const [askedSort, setAskedSort] = useState(sort);
  const {data, setData, reload, isWhole, ...list} = usePages<NonRealmTask, number>(
    from => loadTasks(filter, sort, from ? held.current : []),
    [askedSort],
  );
  // If all tasks are already loaded, a new sort order needs no request.
  if (askedSort !== sort && !isWhole) setAskedSort(sort);
  held.current = data ?? [];
  // New tasks are shown at the top, even if they don't match the filter.
  const [created, setCreated] = useState<readonly NonRealmTask[]>([]);
  const notCreated = (tasks: readonly NonRealmTask[]) => tasks.filter(task => !created.includes(task));
  const [shownSort, setShownSort] = useState(sort);
  // Waits for a running request, because its response may not contain the new tasks yet.
  if (shownSort !== sort && list.status !== 'loading') {
    setShownSort(sort);
    if (data) {
      setData(tasks => [...created, ...notCreated(tasks)]);
      setCreated([]);
    }
  }

  return {
    ...list,
    data: [...created, ...sortTasks(notCreated(data ?? cachedTasks(filter)), sort)],
    async reload() {
      // Tasks that were created during the request may be missing in its response, so they are kept in `created`.
      if (await reload()) setCreated(tasks => tasks.filter(task => !created.includes(task)));
    },
    add: (task: NonRealmTask) => setCreated(tasks => [task, ...tasks]),
    drop(task: NonRealmTask) {
      const without = (tasks: readonly NonRealmTask[]) => tasks.filter(({id}) => id !== task.id);
      setCreated(without);
      setData(without);
    },
  };
}
