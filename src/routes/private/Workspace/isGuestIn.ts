import {WorkspaceController} from '@/model/controllers/WorkspaceController';

/** In the project of another business the member can read and write, and nothing else. */
export const isGuestIn = (workspaceId?: string) =>
  !!WorkspaceController.getWorkspaceById(workspaceId)?.event?.isInViewMode;
