import {WorkspaceController} from '@/model/controllers/WorkspaceController';

/** Whether another business owns the project. The member can then only read it and write messages. */
export const isGuestIn = (workspaceId?: string) =>
  !!WorkspaceController.getWorkspaceById(workspaceId)?.event?.isInViewMode;
