/*
 * Holds the filter and the sort order of the tasks screen and passes them to the list. The filter
 * is changed from elsewhere through an app event.
 */
import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {DEFAULT_TASK_SORT} from '@/controllers/Tasks/taskSort';
import {AppEventBus} from '@/core/AppEventBus';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {usePageAnalytics} from '@/src/app/Components/screens/usePageAnalytics';
import {TaskList} from './TaskList';

export function Tasks({componentId}: {componentId: string}) {
  const [filter, setFilter] = useState<TaskFilter>('today');
  const [sort, setSort] = useState(DEFAULT_TASK_SORT);
  usePageAnalytics({pageName: 'Tasks Screen View'});

  // One subscription is enough, because `setFilter` stays the same between renders. The returned
  // function removes the listener.
  useOnMount(() => {
    const choose = (chosen: string) => setFilter(chosen as TaskFilter);
    const subscription = AppEventBus.instance.addListener(EVENT.TASKS._FILTER_SELECTED, choose);
    return () => subscription.remove();
  });

  // A new filter mounts a fresh list, while the sort order is kept because it lives here.
  return <TaskList key={filter} componentId={componentId} filter={filter} sort={sort} setSort={setSort} />;
}
