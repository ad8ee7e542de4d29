/*
 * Packs actions on a file's pages into commands, whose answers arrive separately as page messages.
 */
import {ACTIONS_NAME} from '@/constants/webviewApi/ACTIONS_NAME';
import type {PageRecord} from '../pendingChanges';
import {command} from './command';

/** The hosted page sends the list of pages after `getPages`, `deletePage` and `duplicatePage`. */
export const pageCommands = {
  getPages: () => command(ACTIONS_NAME._GET_PAGES),
  addPage: (pageTitle: string, afterPageId: string | null) => command(ACTIONS_NAME._ADD_PAGE, {pageTitle, afterPageId}),
  // Takes the whole record, not a difference. Passed to `sendChange` as its `command`, it gets a
  // page that includes the changes still waiting for confirmation, so they aren't undone.
  updatePageServer: (page: PageRecord) => command(ACTIONS_NAME._UPDATE_PAGE, {page}),
  /** `null` removes the image. */
  updatePageBackgroundImg: (pageRootBlockId: string, img: object | null) =>
    command(ACTIONS_NAME._UPDATE_PAGE_BACKGROUND_IMAGE, {pageRootBlockId, img}),
  deletePage: (pageId: string) => command(ACTIONS_NAME._DELETE_PAGE, {pageId}),
  duplicatePage: (pageId: string) => command(ACTIONS_NAME._DUPLICATE_PAGE, {pageId}),
  pageSelected: (pageId: string) => command(ACTIONS_NAME._PAGE_SELECTED, {pageId}),
};
