import {WorkspaceController} from '@/model/controllers/WorkspaceController';

/**
 * Whether the project belongs to another business. The member can then read it and write messages, but nothing else.
 */
export const isGuestIn = (workspaceId?: string) =>
  !!WorkspaceController.getWorkspaceById(workspaceId)?.event?.isInViewMode;
