import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {AppEventBus} from '@/core/AppEventBus';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';

async function loadTasks(workspaceId: string, filter: TaskFilter) {
  const {getProjectTasks, getProjectTasksCounts} = TasksController;
  const [tasks, counts] = await Promise.all([getProjectTasks(workspaceId, filter), getProjectTasksCounts(workspaceId)]);
  void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_TASKS_COUNT);
  return {filter, tasks, total: counts.all + counts.completed};
}

export function useProjectTasks(workspaceId: string) {
  const [filter, setFilter] = useState<TaskFilter>('all');
  const {data, setData, status, reload} = useLoaded(() => loadTasks(workspaceId, filter), [workspaceId, filter]);

  const isLoaded = data?.filter === filter;

  return {
    filter,
    tasks: isLoaded ? data.tasks : [],
    /** The number of tasks in the project, regardless of the filter. */
    total: data?.total ?? 0,
    status: isLoaded || status === 'failed' ? status : 'loading',
    load: reload,
    chooseFilter: setFilter,
    /** Removes a task from the list at once. The rest of the list stays visible while the numbers load again. */
    drop({id}: NonRealmTask) {
      setData(held => held && {...held, tasks: held.tasks.filter(task => task.id !== id)});
      void reload();
    },
  };
}
