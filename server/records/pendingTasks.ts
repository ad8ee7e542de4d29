import {type Entry, kind} from '../storage/kind';

/** A longer task that the server does for a member. The app polls until it is done. */
export type PendingTask = Entry & {
  user_id: string;
  company_id: string;
  type: string;
  data: Record<string, unknown>;
  polls: number;
  /** Missing in tasks that an earlier version of the server has started. */
  done_at?: string;
  pending_task_state: 'running' | 'finished' | 'aborted';
  pending_task_result: unknown;
  pending_task_error_message: string | null;
};

export const pendingTasks = kind<PendingTask>('pending_task', ['user_id', 'done_at']);
