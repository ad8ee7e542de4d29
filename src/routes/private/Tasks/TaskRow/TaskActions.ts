import type {NonRealmTask} from '@/model/entities/NonRealmTask';

export interface TaskActions {
  edit(task: NonRealmTask): void;
  /** Resolves with whether the task has changed. */
  toggle(task: NonRealmTask): Promise<boolean>;
  remove(task: NonRealmTask): Promise<void>;
}
