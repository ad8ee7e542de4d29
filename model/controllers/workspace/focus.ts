import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';

/** The project on top comes first. */
export const workspacesInFocus: string[] = [];

export const isWorkspaceInFocus = (workspaceId: string) => workspacesInFocus[0] === workspaceId;

/** Makes the open project screens load their projects again. */
export function refreshSomeWorkspace(isForced = false) {
  if (isForced || workspacesInFocus.length) void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
}

/** Like `refreshSomeWorkspace`, but for a reload that the member hasn't asked for: a failure isn't shown. */
export const refreshQuietly = () => void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE, {isQuiet: true});
