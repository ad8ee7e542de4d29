import {compareStructural, reaction} from 'mobx';
import {useEffect} from 'react';
import {WORKSPACE_FILES_VIEW} from '@/constants/AppConstants/WORKSPACE_FILES_VIEW';
import {getTopRightButtons} from '@/controllers/ClassicFiles/fileTopBar';
import {AppEventBus} from '@/core/AppEventBus';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {Navigation} from '@/navigation/Navigation';
import type {FileFacts} from '@/src/routes/public/TopBar/FileTitleView';

/** All of them each time: a title keeps what it is not told. */
const factsOf = (file: NonRealmWorkspaceFile): FileFacts => ({
  fileTitle: file.title ?? '',
  fileVersion: file.fileVersion,
  isDraft:
    Boolean(file.fileVersionContainer?.draftEditable) && Number(file.fileVersion) > Number(file.activeFileVersion),
  fileStatus: file.getFileStatus(),
  fileCanceled: file.isFileCanceled(),
  isMoreThenOneVersion: file.isMoreThenOneVersion(),
});

interface FileBar {
  color: string;
  isVisible: boolean;
  isSigning: boolean;
}

/** Keeps the top bar of a file true: how far the file has come, and what can be done with it. */
export function useFileTopBar(
  componentId: string,
  file: NonRealmWorkspaceFile | undefined,
  {color, isVisible, isSigning}: FileBar,
) {
  // The news reaches the titles of all files that are open, so only the one in sight sends it, each time it comes back.
  useEffect(() => {
    if (!file || !isVisible || isSigning) return;
    const tell = (facts: FileFacts) => void AppEventBus.asyncEmit(WORKSPACE_FILES_VIEW._TITLE_UPDATED, facts);
    return reaction(() => factsOf(file), tell, {fireImmediately: true, equals: compareStructural});
  }, [file, isVisible, isSigning]);

  useEffect(() => {
    if (!file || isSigning) return;
    return reaction(
      () => getTopRightButtons(file, color),
      rightButtons => Navigation.mergeOptions(componentId, {topBar: {rightButtons}}),
      {fireImmediately: true, equals: compareStructural},
    );
  }, [componentId, file, color, isSigning]);
}
