import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';

/** The projects whose screens are open, the front one first. */
export const workspacesInFocus: string[] = [];

export const isWorkspaceInFocus = (workspaceId: string) => workspacesInFocus[0] === workspaceId;

/** Has the open project screens load anew. */
export function refreshSomeWorkspace(isForced = false) {
  if (isForced || workspacesInFocus.length) void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
}

/** The same where the member has asked for nothing: they need not hear that it failed. */
export const refreshQuietly = () => void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE, {isQuiet: true});
