/*
 * Archives or deletes a project on the server, then brings the stored project, the notices and the
 * screens in line with that. When the request fails, `_archiveWorkspace` and `removeWorkspace`
 * don't reject but show a notice, and only the one for archiving offers a retry. Archiving reloads
 * the stages before it emits its events.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {DBUtils} from '@/core/DBUtils';
import {isDeletedAfterAll} from '@/core/isDeleted';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {notices} from '@/navigation/notices';
import {features} from '../features';
import {notifyFailure} from '../notifyFailure';
import {PipelineStagesController} from '../PipelineStagesController';
import {isGone} from './fetching';

/** `reason` is a type of `ARCHIVE_REASONS`. */
export type Archive = {data: {workspace: NonRealmWorkspace; reason?: string}};

/** With `isAfterSend`, the notice of the message that was sent before shows the progress. */
export async function _archiveWorkspace(archive: Archive, isAfterSend = false) {
  const {workspace, reason} = archive.data;
  if (!isAfterSend) {
    // Comes before the request, so that pushes caused by the archiving are ignored even if they
    // arrive ahead of the response.
    features.pushNotifications.ignorePushesForWorkspace(workspace.id);
    notices.ongoing('Archiving project...');
  }
  try {
    const response = await WorkspaceService.archiveInquiry(workspace.id, {notify_members: false, reason});
    // The nulls stand after the spread, so they replace whatever the response has for the event
    // and the files.
    const changes = {...response, event: null, workspace_files: null};
    NonRealmWorkspaceManager.instance.createOrUpdateEntityNew(workspace.id, changes);
  } catch (error) {
    // An error while storing the response ends here too, and the retry then sends the request
    // again. The return keeps the stages and the events below for archives that succeeded.
    _onArchiveEnd(archive, isAfterSend, error);
    return;
  }
  // The project is already archived at this point, so trouble with the stages is only logged and
  // the member still sees the success.
  await tryAndLog('The stages after an archive', PipelineStagesController.updatePipelineStages);
  void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE, {isInModel: true});
  void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
  void AppEventBus.asyncEmit(EVENT.WORKSPACE._LAST_ACTIVITY_DATE_UPDATED, workspace.id);
  _onArchiveEnd(archive, isAfterSend);
}

function _onArchiveEnd(archive: Archive, isAfterSend: boolean, failure?: unknown) {
  // The retry keeps `isAfterSend`. If it is true, no "Archiving project..." notice appears, and a
  // later success still mentions the sent message.
  if (failure) notifyFailure(failure, 'Failed to archive project', () => _archiveWorkspace(archive, isAfterSend));
  else notices.success(isAfterSend ? 'Message sent & project archived' : 'Project archived ');
}

/**
 * A failed request may have deleted the project nevertheless, with only the response lost. So
 * after an error the project is read again: if that read fails with the status that `isGone` looks
 * for, the deletion counts as done. Otherwise the first error goes to the caller.
 */
async function deleteOnServer(workspaceId: string, options: object) {
  try {
    await WorkspaceService.deleteWorkspace(workspaceId, options);
  } catch (error) {
    const read = () => WorkspaceService.getWorkspace(workspaceId);
    if (!(await isDeletedAfterAll(error, read, isGone))) throw error;
  }
}

export async function removeWorkspace(workspaceId: string, options: {workspaceName?: string} = {}) {
  const notice = notices.error(`Deleting ${options.workspaceName || 'Unnamed workspace'}…`);
  try {
    await deleteOnServer(workspaceId, options);
    notice.hide();
    // The project is only marked as deleted, because open screens still use it.
    const project = NonRealmWorkspaceManager.instance.getById(workspaceId);
    if (project) project.isEntityDeleted = DBUtils.toZeroTime();
  } catch (error) {
    Log.log('Failed to delete workspace', error);
    notifyFailure(error, 'Failed to delete');
  }
  void AppEventBus.asyncEmit(EVENT.WORKSPACE._DELETED);
}

/** If the request fails, rejects without a reason. */
export async function checkIsDeletableWorkspace(workspaceId: string) {
  try {
    return (await WorkspaceService.isDeletableWorkspace(workspaceId)).is_deletable;
  } catch (error) {
    Log.log('isDeletableWorkspace failed with error: ', error);
    throw undefined;
  }
}
