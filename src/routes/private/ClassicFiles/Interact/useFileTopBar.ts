/*
 * Two MobX reactions keep the top bar in step with an open file: one broadcasts the facts for the
 * title, the other sets the right buttons of this one screen. While the member signs, neither
 * runs, because the signature has its own bar. Once signing ends, the effects create the reactions
 * anew, and each fires at once to bring its part up to date.
 */
import {compareStructural, reaction} from 'mobx';
import {useEffect} from 'react';
import {WORKSPACE_FILES_VIEW} from '@/constants/AppConstants/WORKSPACE_FILES_VIEW';
import {getTopRightButtons} from '@/controllers/ClassicFiles/fileTopBar';
import {AppEventBus} from '@/core/AppEventBus';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {Navigation} from '@/navigation/Navigation';
import type {FileFacts} from '@/src/routes/public/TopBar/FileTitleView';

/** Returns all values each time, because the title keeps its old value for each one that is missing. */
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

export function useFileTopBar(
  componentId: string,
  file: NonRealmWorkspaceFile | undefined,
  {color, isVisible, isSigning}: FileBar,
) {
  // The titles of all open files receive this event, so only the visible screen sends it.
  useEffect(() => {
    if (!file || !isVisible || isSigning) return;
    const tell = (facts: FileFacts) => void AppEventBus.asyncEmit(WORKSPACE_FILES_VIEW._TITLE_UPDATED, facts);
    // `factsOf` builds a new object on each run, so the default comparison would see a change
    // every time. The structural one lets an event out only if a value differs. The returned
    // disposer stops the reaction on cleanup.
    return reaction(() => factsOf(file), tell, {fireImmediately: true, equals: compareStructural});
  }, [file, isVisible, isSigning]);

  useEffect(() => {
    // Visibility doesn't matter here, since the buttons go only to the screen with this
    // `componentId`.
    if (!file || isSigning) return;
    return reaction(
      () => getTopRightButtons(file, color),
      rightButtons => Navigation.mergeOptions(componentId, {topBar: {rightButtons}}),
      {fireImmediately: true, equals: compareStructural},
    );
  }, [componentId, file, color, isSigning]);
}
