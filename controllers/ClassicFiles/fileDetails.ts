import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {notices} from '@/navigation/notices';
import {rowDrafts} from './rowDrafts';
import {announceFile, getFileById, refreshWorkspaceFile, storeChange, storeFile} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

type FileResponse = Awaited<ReturnType<typeof WorkspaceFileService.getWorkspaceFile>>;

const UPDATING = 'Updating file...';
export const GENERIC_ERROR = 'An error occurred, please try again later.';

async function changeFile(text: string, change: Promise<FileResponse>) {
  const notice = notices.ongoing(text);
  try {
    const file = storeFile(await change);
    notice.hide();
    return file;
  } catch (error) {
    Log.log(`${text} failed`, error);
    notifyFailure(error, GENERIC_ERROR);
    throw error;
  }
}

/** `changes` has the server's field names, such as `file_title`. */
export const updateFileDetails = (fileId: string, changes: object) =>
  changeFile(UPDATING, WorkspaceFileService.updateFileDetails(fileId, changes));

export const updateClientNotes = (fileId: string, isEnabled: boolean) =>
  changeFile(UPDATING, WorkspaceFileService.updateClientNotes(fileId, isEnabled));

/** Shows no notice, as the title changes together with something else that the member edits. */
export async function updateFileTitle(fileId: string, file_title: string) {
  const file = storeFile(await WorkspaceFileService.updateFileDetails(fileId, {file_title}));
  announceFile({});
  return file;
}

/** With `shouldRefreshWorkspace`, the web page that shows the file also loads the project again. */
export async function updateClientSignee(fileId: string, signeeId: string, shouldRefreshWorkspace: boolean) {
  LoadingViewController.showLoading();
  try {
    await WorkspaceFileService.updateClientSignatorie(fileId, signeeId);
    announceFile({signatories: true, shouldRefreshWorkspace});
    await tryAndLog('Reloading a file', () => refreshWorkspaceFile(fileId));
    return true;
  } catch (error) {
    Log.log('updateClientSignee', error);
    notifyFailure(error, GENERIC_ERROR);
    return false;
  } finally {
    LoadingViewController.dismissLoading();
  }
}

/** Creates a new version that the member can edit. Until it is sent, clients see the version before. */
export async function createDraft(fileId: string) {
  await WorkspaceFileService.createDraft(fileId);
  rowDrafts.forgetAll(fileId); // these unsaved edits belong to the version before
  return refreshWorkspaceFile(fileId);
}

export async function discardDraft(fileId: string) {
  const active = Number(getFileById(fileId)?.activeFileVersion);
  // If a colleague has sent the draft meanwhile, its version is higher than `active` and was not discarded.
  const isDiscarded = ({fileVersion}: NonRealmWorkspaceFile) => Number(fileVersion) <= active;
  await storeChange(fileId, () => WorkspaceFileService.discardDraft(fileId), isDiscarded);
  rowDrafts.forgetAll(fileId);
  void AppEventBus.asyncEmit(EVENT.WORKSPACE_FILE._DISCARD, {fileId});
}

/** Loads another version of the file. The whole app shows it in place of the newest one until `leaveOldVersion`. */
export const getWorkspaceFileVersion = async (fileId: string, version: number) =>
  storeFile(await WorkspaceFileService.getWorkspaceFileVersion(fileId, version));

/** Call this when the member closes an older version. The app's lists must show the newest version again. */
export async function leaveOldVersion(fileId?: string) {
  const {id, fileVersion, fileVersionContainer} = getFileById(fileId) ?? {};
  const isOld = Number(fileVersion) < (fileVersionContainer?.versions?.length ?? 0);
  if (id && isOld) await tryAndLog('Reading the newest version', () => refreshWorkspaceFile(id));
}
