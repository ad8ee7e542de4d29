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

/** The tasks of a project that pass a filter. */
export function useProjectTasks(workspaceId: string) {
  const [filter, setFilter] = useState<TaskFilter>('all');
  const {data, setData, status, reload} = useLoaded(() => loadTasks(workspaceId, filter), [workspaceId, filter]);

  const isLoaded = data?.filter === filter;

  return {
    filter,
    tasks: isLoaded ? data.tasks : [],
    /** Of the whole project, whatever the filter. */
    total: data?.total ?? 0,
    status: isLoaded || status === 'failed' ? status : 'loading',
    load: reload,
    chooseFilter: setFilter,
    /** The rest of the list stays in sight while the counts follow. */
    drop({id}: NonRealmTask) {
      setData(held => held && {...held, tasks: held.tasks.filter(task => task.id !== id)});
      void reload();
    },
  };
}
