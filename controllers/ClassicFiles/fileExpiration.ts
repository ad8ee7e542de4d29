import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {WORKSPACE_FILES_VIEW} from '@/constants/AppConstants/WORKSPACE_FILES_VIEW';
import {AppEventBus} from '@/core/AppEventBus';
import {enqueue} from '@/core/enqueue';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {announceFile, getFileById, knownFile, QUIETLY, storeChange} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

/** Sends no request if the file already has this status. */
async function setFileExpirationStatus(fileId: string, isExpired: boolean) {
  const isHeld = (file?: NonRealmWorkspaceFile) => file?.isFileCanceled() === isExpired;
  if (isHeld(await knownFile(fileId))) return;
  const {setFileAsExpired, setFileAsNotExpired} = WorkspaceFileService;
  await storeChange(fileId, () => (isExpired ? setFileAsExpired : setFileAsNotExpired)(fileId), isHeld);
}

async function setPeriod(fileId: string, period: string) {
  if (!getFileById(fileId)) throw "can't find file";
  await setFileExpirationStatus(fileId, period === 'now');
  if (period === 'now') return;
  const {removeAutoExpirationSetting, updateAutoExpirationSetting} = WorkspaceFileService;
  await storeChange(
    fileId,
    () => (period === 'never' ? removeAutoExpirationSetting(fileId) : updateAutoExpirationSetting(fileId, period)),
    // Compares the stored period, because `getAutoExpirationPeriodSelected` returns "expired" for an expired file.
    ({autoExpiration}) => (autoExpiration?.period ?? 'never') === period,
  );
}

/** `period` is "never", "now" or a time after the file was sent, such as "two_weeks". */
export const updateFileExpirationSetting = (fileId: string, period: string) =>
  enqueue(fileId, () => setPeriod(fileId, period));

/** Also shows the error if the request fails, because the settings screen has closed by then. */
export async function updateFileExpirationSettingAndUpdate(fileId: string, period: string): Promise<void> {
  let hasFailed = false;
  try {
    await updateFileExpirationSetting(fileId, period);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'save_expiration', {
      page: ANALYTICS_PAGES.FILE._EDIT_EXPIRATION,
      expiration: period,
      file_type: getFileById(fileId)?.type,
    });
  } catch (error) {
    hasFailed = true;
    Log.log('The expiration of a file', error);
    notifyFailure(error, 'Failed updating expiration', () => updateFileExpirationSettingAndUpdate(fileId, period));
  }
  // Needed after a failure, too: the first of the two requests may have succeeded.
  const fileCanceled = getFileById(fileId)?.isFileCanceled();
  void AppEventBus.asyncEmit(WORKSPACE_FILES_VIEW._TITLE_UPDATED, {fileCanceled});
  announceFile(hasFailed ? QUIETLY : undefined);
}
