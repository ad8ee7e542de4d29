/*
 * Loads a project, its feed and its attachments from the server and merges the responses into the
 * stored project, which the callers get back. `getWorkspace` also notices when the project changes
 * its place in the store while the request is under way, so that an old response doesn't undo a
 * move. Errors are logged and passed on.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {isRecord} from '@/core/isRecord';
import {Log} from '@/core/Log';
import {errorStatus} from '@/core/RequestError';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';

const GONE = 410;

export const isGone = (failure: unknown) => errorStatus(failure) === GONE;

const keep = (response: RawRecord) =>
  NonRealmWorkspaceManager.instance.createOrUpdateEntityNew(undefined, response) as NonRealmWorkspace;

/**
 * A text that changes with the stage or the archive state: a move from stage `a` to `b` turns "a
 * false" into "b false". Undefined if the project isn't stored.
 */
function placeOf(workspaceId: string) {
  const project = NonRealmWorkspaceManager.instance.getById(workspaceId);
  return project && `${project.stageId} ${project.isArchived}`;
}

async function askFor(workspaceId: string) {
  const before = placeOf(workspaceId);
  const response = await WorkspaceService.getWorkspace(workspaceId);
  const now = placeOf(workspaceId);
  // A project that wasn't stored before the request, or no longer is after it, has nothing to
  // compare and doesn't count as outrun.
  return {response, isOutrun: !!before && !!now && now !== before};
}

/** If the project was moved or archived in the meantime, ignores the stage in the response and loads it again. */
async function loadWorkspace(workspaceId: string) {
  const {response, isOutrun} = await askFor(workspaceId);
  if (!isOutrun) return keep(response);
  const project = keep({...response, workspace_pipeline_data: undefined, active_state: undefined});
  // A project that is gone must still reach `getWorkspace`, which removes it from the store. Other
  // failures of this second request are swallowed.
  const next = await askFor(workspaceId).catch(failure => {
    if (isGone(failure)) throw failure;
    return undefined; // everything except the stage is up to date
  });
  // There is no third request: if the project was moved yet again, the result is the one kept
  // above without the response's stage.
  return next && !next.isOutrun ? keep(next.response) : project;
}

export async function getWorkspace(workspaceId: string) {
  try {
    return await loadWorkspace(workspaceId);
  } catch (error) {
    Log.log('getWorkspace: reject. error: ', error);
    // Only a project that the server reports as gone is removed. After other errors, such as a
    // lost connection, the stored one stays usable.
    if (isGone(error)) {
      NonRealmWorkspaceManager.instance.deleteEntityById(workspaceId);
      void AppEventBus.asyncEmit(EVENT.WORKSPACE._DELETED);
    }
    throw error;
  }
}

export async function getWorkspaceFeed(workspaceId: string) {
  try {
    return keep(await WorkspaceService.getWorkspaceFeed(workspaceId));
  } catch (error) {
    Log.log('getWorkspaceFeed: reject. error: ', error);
    throw error;
  }
}

export async function getWorkspaceAttachments(workspaceId: string) {
  try {
    const response = await WorkspaceService.getWorkspaceAttachments(workspaceId);
    // `keep` passes no id of its own, so the record has to carry the project's `_id`.
    return isRecord(response) ? keep({...response, _id: workspaceId}) : undefined;
  } catch (error) {
    Log.log('getWorkspaceAttachments error:', error);
    throw error;
  }
}

export async function getWorkspaceAndAttachments(workspaceId: string) {
  // Rejects as soon as one of the two fails, but the other request goes on and can still update
  // the store afterwards.
  await Promise.all([getWorkspace(workspaceId), getWorkspaceAttachments(workspaceId)]);
}
