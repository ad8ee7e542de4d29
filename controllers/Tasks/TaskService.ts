/*
 * Maps each task operation to one API request and returns its response as it is, so errors reach
 * the caller. Ids that become part of a path go through `pathSegment` first.
 */
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {TaskCounts} from './TaskCounts';

const ofProject = (workspaceId: string) => `tasks/workspaces/${pathSegment(workspaceId)}`;

export const TaskService = {
  // `Required` because the response has a number for each filter, while `TaskCounts` elsewhere may
  // lack some.
  getTasksCount: async (curr_date: string) => api.get<Required<TaskCounts>>('tasks/user/counts', {curr_date}),
  getTasks: async (params: object) => api.get<RawRecord[]>('tasks', params),
  getProjectTasks: async (workspaceId: string, params: object) => api.get<RawRecord[]>(ofProject(workspaceId), params),
  // The filterless counterpart of `getProjectTasks`: it takes the project's path and adds
  // `/counts`, so both always address the same project.
  getProjectTasksCounts: async (workspaceId: string, params: object) =>
    api.get<Required<TaskCounts>>(`${ofProject(workspaceId)}/counts`, params),

  createTask: async (task: object) => api.post<RawRecord>('tasks', task),
  updateTask: async (taskId: string, changes: object) => api.put<RawRecord>(`tasks/${pathSegment(taskId)}`, changes),
  deleteTask: async (taskId: string) => api.delete(`tasks/${pathSegment(taskId)}`),

  /** Approves or declines an automation's step that waits for this task. */
  changeWorkflowStepState: async (
    {id, workspaceId}: {id: string; workspaceId?: string | null},
    approval_status: 'approved' | 'declined',
  ) =>
    api.put<RawRecord>(`workspaces/${pathSegment(workspaceId ?? '')}/workflow_step/${pathSegment(id)}`, {
      approval_status,
    }),
};
