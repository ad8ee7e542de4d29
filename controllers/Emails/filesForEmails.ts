/*
 * Brings chosen files into an email in one of two ways. If an email is open, they are sent to it
 * as an event on the `AppEventBus`; otherwise a new composer is pushed that starts with them. Both
 * ways take the same `ChosenFiles`, and files from the library are wrapped into that form first.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {AppEventBus} from '@/core/AppEventBus';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {LibraryAttachment} from './AttachmentsObject';
import type {ChosenFiles} from './ComposerData';
import {ComposerViewController} from './ComposerViewController';

const {_FILE, _IMAGE, _FILE_OR_PHOTOS} = WORKSPACE_FILES;

/**
 * A single file makes the whole choice a `_FILE`: an image and a file give `_FILE`, two images
 * give `_IMAGE`. An empty list also gives `_IMAGE`.
 */
const chosenInLibrary = (item: LibraryAttachment[]): ChosenFiles => ({
  type: item.some(({type}) => type === _FILE) ? _FILE : _IMAGE,
  item,
});

/**
 * There are two types here: the outer one describes the event, and `data.type` tells a listener
 * what was chosen.
 */
export const attachToOpenEmail = (data: ChosenFiles) =>
  AppEventBus.asyncEmit(EVENT.COMPOSER._FILE_CHOSEN, {type: _FILE_OR_PHOTOS, data});

/** Replaces the library files of the open email by the ones that are chosen now. */
export function addLibraryFilesToOpenEmail(items: LibraryAttachment[], attachScreenId?: string) {
  // Without an id there is no screen to close, and the files are only handed over.
  if (attachScreenId) NavigationAdapter.dismissModal(attachScreenId, 'AttachFilesScreen');
  void attachToOpenEmail(chosenInLibrary(items));
}

/** Without `goesBack`, the screen `componentId` closes together with the composer. */
export const writeWithFiles = (fileWrapper: ChosenFiles, workspaceId: string, componentId: string, goesBack = true) =>
  ComposerViewController.pushMessageComposerScreen(
    componentId,
    {
      workspaceId,
      fileWrapper,
      isOpeningStandaloneFile: true,
      decisionType: IM_INTERESTED,
      postSendCallback: () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FEED),
    },
    goesBack ? NavigationAdapter.ORDER._POP : undefined,
  );

export const attachFilesFromLibraryToEmail = (files: LibraryAttachment[], workspaceId: string, componentId: string) =>
  writeWithFiles(chosenInLibrary(files), workspaceId, componentId);
