import {WebViewScreens} from '@/bridge/WebViewScreens';
import {capitalizeFirstLetter, isValidFileName} from '@/core/common/text';
import {Log} from '@/core/Log';
import {getFileById, storeFile} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

/** Without a connection, returns the print view that was loaded last. */
async function printView(fileId: string) {
  try {
    storeFile({_id: fileId, offline_file: await WorkspaceFileService.getWorkspaceFilePrintView(fileId)});
  } catch (error) {
    Log.log('The print view was not loaded', error);
  }
  const html = getFileById(fileId)?.offlineFile?.htmlFull;
  if (!html) throw null;
  return html;
}

export async function exportFile(fileId: string) {
  const file = getFileById(fileId);
  if (!file) throw null;
  const {title, type} = file;
  await WebViewScreens.openShareableWebView({
    onStart: () => printView(fileId),
    ctaText: 'SHARE AS PDF',
    shareOptions: {
      subject: `Your customized ${type || 'file'}`,
      message: '',
      fileName: isValidFileName(title) ? title : capitalizeFirstLetter(type),
    },
    shareAnalyticsParams: {onSuccess: 'workspace file pdf shared'},
  });
}
