import {WORKSPACE_FILES_VIEW} from '@/constants/AppConstants/WORKSPACE_FILES_VIEW';
import {AppEventBus} from '@/core/AppEventBus';
import {announceFile, getFileById, storeFile} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

/** An expired file is blocked at the server. What it is already, it is not made again. */
async function setFileExpirationStatus(fileId: string, isExpired: boolean) {
  if (getFileById(fileId)?.isFileCanceled() === isExpired) return;
  const {setFileAsExpired, setFileAsNotExpired} = WorkspaceFileService;
  storeFile(await (isExpired ? setFileAsExpired : setFileAsNotExpired)(fileId));
}

/** `period` is "never", "now" or a time after the sending, such as "two_weeks". */
export async function updateFileExpirationSetting(fileId: string, period: string) {
  if (!getFileById(fileId)) throw "can't find file";
  await setFileExpirationStatus(fileId, period === 'now');
  if (period === 'now') return;
  storeFile(
    await (period === 'never'
      ? WorkspaceFileService.removeAutoExpirationSetting(fileId)
      : WorkspaceFileService.updateAutoExpirationSetting(fileId, period)),
  );
}

export async function updateFileExpirationSettingAndUpdate(fileId: string, period: string) {
  await updateFileExpirationSetting(fileId, period);
  const fileCanceled = getFileById(fileId)?.isFileCanceled();
  void AppEventBus.asyncEmit(WORKSPACE_FILES_VIEW._TITLE_UPDATED, {fileCanceled});
  announceFile();
}
