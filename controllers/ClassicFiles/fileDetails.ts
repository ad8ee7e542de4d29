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

type Answer = Awaited<ReturnType<typeof WorkspaceFileService.getWorkspaceFile>>;

const UPDATING = 'Updating file...';
export const GENERIC_ERROR = 'An error occurred, please try again later.';

/** Shows that a change is under way until it has ended, one way or the other. */
async function changeFile(text: string, change: Promise<Answer>) {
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

/** `changes` go to the server as they are, such as {file_title}. */
export const updateFileDetails = (fileId: string, changes: object) =>
  changeFile(UPDATING, WorkspaceFileService.updateFileDetails(fileId, changes));

export const updateClientNotes = (fileId: string, isEnabled: boolean) =>
  changeFile(UPDATING, WorkspaceFileService.updateClientNotes(fileId, isEnabled));

/** Without a notice: it follows from something else that the member does. */
export async function updateFileTitle(fileId: string, file_title: string) {
  const file = storeFile(await WorkspaceFileService.updateFileDetails(fileId, {file_title}));
  announceFile({});
  return file;
}

/**
 * Asks somebody for their signature. `shouldRefreshWorkspace` has the page of the file load the project, too. Resolves
 * with whether they are asked now; the member has been told otherwise.
 */
export async function updateClientSignee(fileId: string, signeeId: string, shouldRefreshWorkspace: boolean) {
  LoadingViewController.showLoading();
  try {
    await WorkspaceFileService.updateClientSignatorie(fileId, signeeId);
    announceFile({signatories: true, shouldRefreshWorkspace});
    await tryAndLog('Reading a file anew', () => refreshWorkspaceFile(fileId));
    return true;
  } catch (error) {
    Log.log('updateClientSignee', error);
    notifyFailure(error, GENERIC_ERROR);
    return false;
  } finally {
    LoadingViewController.dismissLoading();
  }
}

/** Opens a new version for changes; clients go on seeing the one that they got. */
export async function createDraft(fileId: string) {
  await WorkspaceFileService.createDraft(fileId);
  rowDrafts.forgetAll(fileId); // clients have got the version before without them
  return refreshWorkspaceFile(fileId);
}

export async function discardDraft(fileId: string) {
  const active = Number(getFileById(fileId)?.activeFileVersion);
  // One that a colleague has sent meanwhile is the newest all the same.
  const isDiscarded = ({fileVersion}: NonRealmWorkspaceFile) => Number(fileVersion) <= active;
  await storeChange(fileId, () => WorkspaceFileService.discardDraft(fileId), isDiscarded);
  rowDrafts.forgetAll(fileId);
  void AppEventBus.asyncEmit(EVENT.WORKSPACE_FILE._DISCARD, {fileId});
}

/** The version takes the file's place everywhere, until `leaveOldVersion`. */
export const getWorkspaceFileVersion = async (fileId: string, version: number) =>
  storeFile(await WorkspaceFileService.getWorkspaceFileVersion(fileId, version));

/** Nobody looks at an older version any more: the project and its lists go by the newest. */
export async function leaveOldVersion(fileId?: string) {
  const {id, fileVersion, fileVersionContainer} = getFileById(fileId) ?? {};
  const isOld = Number(fileVersion) < (fileVersionContainer?.versions?.length ?? 0);
  if (id && isOld) await tryAndLog('Reading the newest version', () => refreshWorkspaceFile(id));
}
