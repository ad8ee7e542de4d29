import {type Entry, kind} from '../storage/kind';

/** Something long that the service does for a member, who asks now and then whether it is done. */
export type PendingTask = Entry & {
  user_id: string;
  company_id: string;
  type: string;
  data: Record<string, unknown>;
  /** How often the member has asked. */
  polls: number;
  /** Missing where an earlier version began it. */
  done_at?: string;
  pending_task_state: 'running' | 'finished' | 'aborted';
  pending_task_result: unknown;
  pending_task_error_message: string | null;
};

export const pendingTasks = kind<PendingTask>('pending_task', ['user_id', 'done_at']);
