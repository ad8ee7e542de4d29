import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import type {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {AnswerGuard} from '@/core/AnswerGuard';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {useOnMount} from '@/src/app/Components/useOnMount';

export type TaskFilter = (typeof TASK_FILTERS)[number]['key'];

/** The tasks of a project that pass a filter. What stands there stays until newer ones have come. */
export function useProjectTasks(workspaceId: string) {
  const [filter, setFilter] = useState<TaskFilter>('all');
  const [tasks, setTasks] = useState<NonRealmTask[]>([]);
  /** Of the whole project, whatever the filter. */
  const [total, setTotal] = useState(0);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [answers] = useState(() => new AnswerGuard());

  const load = async (wanted = filter) => {
    const isCurrent = answers.askAnew();
    setStatus('loading');
    try {
      const {getProjectTasksCounts} = TasksController.instance;
      const [list, counts] = await Promise.all([
        TasksController.instance.getProjectTasks(workspaceId, wanted),
        getProjectTasksCounts(workspaceId),
      ]);
      if (!isCurrent()) return;
      setTasks(list);
      setTotal(counts.all + counts.completed);
      setStatus('ready');
      void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_TASKS_COUNT);
    } catch (error) {
      Log.log('The tasks of a project did not load', error);
      if (isCurrent()) setStatus('failed');
    }
  };
  useOnMount(() => void load());

  return {
    filter,
    tasks,
    total,
    status,
    load: () => load(),
    chooseFilter(wanted: TaskFilter) {
      setFilter(wanted);
      void load(wanted);
    },
    /** The rest of the list stays in sight while the counts follow. */
    drop({id}: NonRealmTask) {
      setTasks(list => list.filter(task => task.id !== id));
      void load();
    },
  };
}
