/*
 * Finds the file and the project that a screen shows. On mount it asks `getEntity` for the ids,
 * loads the project and only then stores the ids, so the screen doesn't get a file before its
 * project. Each render looks both up by id, and they are undefined until then.
 */
import {useState} from 'react';
import {leaveOldVersion} from '@/controllers/ClassicFiles/fileDetails';
import type {FileScreenData} from '@/controllers/ClassicFiles/openFile';
import {getFileById} from '@/controllers/ClassicFiles/storedFiles';
import {Log} from '@/core/Log';
import {errorDetails} from '@/core/RequestError';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** If the project is already in the store, the file opens even when refreshing the project fails. */
async function loadProject(workspaceId: string) {
  // The request starts in both cases. If the project isn't stored yet, the caller waits and gets
  // the error; otherwise it goes on at once and an error is only logged.
  const loading = WorkspaceController.getWorkspace(workspaceId);
  if (!WorkspaceController.getWorkspaceById(workspaceId)) return loading;
  loading.catch(error => Log.error('The project of a file was not refreshed', error));
}

export function useFileLoad({getEntity, fileType}: FileScreenData, leave?: () => void) {
  const [ids, setIds] = useState<{fileId: string; workspaceId?: string}>();

  useOnMount(() => {
    let isGone = false;
    let shownId: string | undefined;
    const load = async () => {
      // The project id from `getEntity` comes first, and the stored file's own is used only if
      // that one is undefined.
      const {fileId, workspaceId = getFileById(fileId)?.workspaceId} = await getEntity();
      if (workspaceId) await loadProject(workspaceId);
      if (isGone) return;
      // The cleanup is created on mount and wouldn't see later state, so the id is also kept in a
      // plain variable.
      shownId = fileId;
      setIds({fileId, workspaceId});
    };
    load().catch(error => {
      Log.log(`The ${fileType} file was not opened`, error);
      // After unmounting, a failure is logged but no sheet appears over another screen.
      if (isGone) return;
      void showAlertViewSheet({
        title: 'Internal error',
        subtitle:
          errorDetails(error).code === 500
            ? `You can’t create the ${fileType} file unless you are a member of this project`
            : `Oops, we had a glitch while trying to create the ${fileType} file`,
        actions: [{label: 'GO BACK', onPress: leave}],
      });
    });
    return () => {
      isGone = true;
      void leaveOldVersion(shownId);
    };
  });

  return {
    file: getFileById(ids?.fileId),
    workspace: ids?.workspaceId ? WorkspaceController.getWorkspaceById(ids.workspaceId) : undefined,
  };
}
