/*
 * Opens the file with the given id. A stored copy is taken as it is; only without one is the file
 * loaded, with a notice on the screen meanwhile. The type of the file then decides where it opens:
 * timelines in the web view, the known file kinds through `openExistingFile`. A file of another
 * type opens nothing and leaves a log entry.
 */
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Log} from '@/core/Log';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {notices} from '@/navigation/notices';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import {isFileType} from './fileKinds';
import {openExistingFile} from './openFile';
import {getFileById, refreshWorkspaceFile} from './storedFiles';

/** Resolves to `undefined` if the file can't be loaded. */
async function fetchFile(fileId: string) {
  const notice = notices.ongoing('Opening file...');
  try {
    return await refreshWorkspaceFile(fileId);
  } catch (error) {
    // The error ends here, so `showFile` gets `undefined` and shows its apology for a failed
    // request just as for a deleted file.
    Log.log('showFile', error);
  } finally {
    notice.hide();
  }
}

export async function showFile(fileId: string, {isOpeningStandaloneFile = true} = {}) {
  const file = getFileById(fileId) ?? (await fetchFile(fileId));
  if (!file) {
    return showAlertViewSheet({
      title: `Sorry ${UserStoreAccessors.getConnectedUserEntity()?.getUserFirstName() ?? ''}`.trim(),
      subtitle: "We're unable to find the file you're looking for. Perhaps it has been deleted",
      actions: [{label: 'OK'}],
    });
  }
  if (file.type === WORKSPACE_FILES._TIMELINE) return WebViewScreens.showFileInWebView(fileId);
  if (isFileType(file.type)) return openExistingFile(file, {isOpeningStandaloneFile});
  Log.log('No screen shows files of the kind', file.type);
}
