import {useRef, useState} from 'react';
import {cachedTasks, taskRules} from '@/controllers/Tasks/cachedTasks';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {sortTasks, type TaskSort} from '@/controllers/Tasks/taskSort';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {type Page, usePages} from '@/src/app/Components/lists/usePages';

const PAGE_SIZE = 30;

/**
 * Goes on behind the rows that are there. Ticked and deleted ones have left the server's list, too, and what came after
 * them has moved up: the page is counted from those that are left, and brings some a second time.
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

/** The tasks that pass a filter. Until the server answers, and when it cannot, those that the app knows. */
export function useTasks(filter: TaskFilter, sort: TaskSort) {
  const held = useRef<readonly NonRealmTask[]>([]);
  const [askedSort, setAskedSort] = useState(sort);
  const {data, setData, reload, isWhole, ...list} = usePages<NonRealmTask, number>(
    from => loadTasks(filter, sort, from ? held.current : []),
    [askedSort],
  );
  // What is all here only changes its order.
  if (askedSort !== sort && !isWhole) setAskedSort(sort);
  held.current = data ?? [];
  // A new task shows at the top, whether or not the filter would let it through.
  const [created, setCreated] = useState<readonly NonRealmTask[]>([]);
  const notCreated = (tasks: readonly NonRealmTask[]) => tasks.filter(task => !created.includes(task));
  const [shownSort, setShownSort] = useState(sort);
  // A load that is under way may know nothing of them.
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
      // The load knows nothing of what is created meanwhile.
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
