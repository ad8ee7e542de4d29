import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {WORKSPACE_FILES_VIEW} from '@/constants/AppConstants/WORKSPACE_FILES_VIEW';
import {AppEventBus} from '@/core/AppEventBus';
import {inTurn} from '@/core/inTurn';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tellFailure} from '@/model/controllers/tellFailure';
import {announceFile, getFileById, storeFile} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

/** An expired file is blocked at the server. What it is already, it is not made again. */
async function setFileExpirationStatus(fileId: string, isExpired: boolean) {
  if (getFileById(fileId)?.isFileCanceled() === isExpired) return;
  const {setFileAsExpired, setFileAsNotExpired} = WorkspaceFileService;
  storeFile(await (isExpired ? setFileAsExpired : setFileAsNotExpired)(fileId));
}

async function setPeriod(fileId: string, period: string) {
  if (!getFileById(fileId)) throw "can't find file";
  await setFileExpirationStatus(fileId, period === 'now');
  if (period === 'now') return;
  storeFile(
    await (period === 'never'
      ? WorkspaceFileService.removeAutoExpirationSetting(fileId)
      : WorkspaceFileService.updateAutoExpirationSetting(fileId, period)),
  );
}

/** `period` is "never", "now" or a time after the sending, such as "two_weeks". The last choice is the one that holds. */
export const updateFileExpirationSetting = (fileId: string, period: string) =>
  inTurn(fileId, () => setPeriod(fileId, period));

/** The screen that asks for it has closed by then, so a failure is told here. */
export async function updateFileExpirationSettingAndUpdate(fileId: string, period: string): Promise<void> {
  try {
    await updateFileExpirationSetting(fileId, period);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'save_expiration', {
      page: ANALYTICS_PAGES.FILE._EDIT_EXPIRATION,
      expiration: period,
      file_type: getFileById(fileId)?.type,
    });
  } catch (error) {
    Log.log('The expiration of a file', error);
    tellFailure(error, 'Failed updating expiration', () => updateFileExpirationSettingAndUpdate(fileId, period));
  }
  // Also after a failure: the first of two steps may have worked.
  const fileCanceled = getFileById(fileId)?.isFileCanceled();
  void AppEventBus.asyncEmit(WORKSPACE_FILES_VIEW._TITLE_UPDATED, {fileCanceled});
  announceFile();
}
