/*
 * Stores a company's tasks, prepares them for responses and sorts them into named lists. The
 * filters compare `due_date` with `today` and `week` as text, so the three need the same format
 * with the year first. A pending task can pass several filters at once, while a declined one
 * passes none.
 */
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import type {EmailTemplate} from './emailTemplates';
import {projects} from './projects';
import {personWithId} from './users';

export type Task = Entry & {
  company_id: string;
  description: string;
  status: 'pending' | 'completed' | 'declined';
  source: 'manual' | 'workflow';
  type: 'task' | 'file' | 'email';
  due_date: string | null;
  workspace_id: string | null;
  workflow_id: string | null;
  workflow_name: string | null;
  assignee_id: string | null;
  creator_id: string;
  origin?: string;
  /** The email that this step of an automation sends, as its template was when the automation started. */
  letter?: EmailTemplate;
};

export const tasks = kind<Task>('task', 'company_id', 'workspace_id');

/**
 * Takes the two person ids and `letter` out of the task, and looks up people in their place. A
 * missing project or assignee becomes null; the creator has no such fallback.
 */
export const taskResponse = (records: Records, {assignee_id, creator_id, letter, ...task}: Task) => ({
  ...task,
  project_name: records.get(projects, task.workspace_id ?? undefined)?.event.event_name ?? null,
  assignee: personWithId(records, assignee_id ?? undefined, task.company_id) ?? null,
  creator: personWithId(records, creator_id, task.company_id),
});

const isApproval = ({source, type}: Task) => source === 'workflow' && type !== 'task';
export const isWaitingForApproval = (task: Task) => task.status === 'pending' && isApproval(task);

/** Whether a task passes each filter. `week` is the last day of the seven that begin with `today`. */
export const taskFilters: Record<string, (task: Task, today: string, week: string) => boolean> = {
  all: ({status}) => status === 'pending',
  // A task without a due date counts as due today, and overdue tasks are included too.
  today: ({status, due_date}, today) => status === 'pending' && (!due_date || due_date <= today),
  this_week: ({status, due_date}, _, week) => status === 'pending' && (!due_date || due_date <= week),
  overdue: ({status, due_date}, today) => status === 'pending' && !!due_date && due_date < today,
  approvals: isWaitingForApproval,
  tasks: task => task.status === 'pending' && !isApproval(task),
  completed: ({status}) => status === 'completed',
};
