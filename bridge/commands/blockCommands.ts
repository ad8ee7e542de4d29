import {TBlockType} from '@/constants/BlockEnums';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import type {PageRecord} from '../pendingChanges';
import {WebViewActionGenerators} from '../WebViewActionGenerators';
import {command} from './command';

const {ACTIONS_NAME, OUTBOUND} = WEBVIEW_API.FLOW;

const layout = {type: TBlockType.CompositionBlock, compositionType: 'default'};

/** `siblingId` is the block after which the new block is added, or the root block of the page. */
export const blockCommands = {
  createBlock: (type: string, siblingId: string) => command(ACTIONS_NAME._CREATE_BLOCK, {type, siblingId}),
  createComposition: (siblingId: string) => command(ACTIONS_NAME._CREATE_BLOCK, {...layout, siblingId}),
  createInvoiceBlock: (siblingId: string) => command(ACTIONS_NAME._CREATE_INVOICE_BLOCK, {siblingId}),
  updateComposition: (layoutType: string) => command(ACTIONS_NAME._UPDATE_COMPOSITION_LAYOUT, {...layout, layoutType}),
  finalizeSelectCompositionLayout: (blockId: string) =>
    command(ACTIONS_NAME._FINALIZE_SELECT_COMPOSITION_LAYOUT, {blockId}),

  /** To change single fields use `sendChange`, which also keeps changes that the page hasn't confirmed yet. */
  updateBlock(block: PageRecord) {
    const isItemPicture = block.type === TBlockType.InvoiceServiceItemImageBlock;
    return command(isItemPicture ? ACTIONS_NAME._UPDATE_SERVICE_IMAGE : ACTIONS_NAME._UPDATE_BLOCK, {block});
  },
  updateBlockColumns: (block: PageRecord, number: number) =>
    command(ACTIONS_NAME._UPDATE_BLOCK_COLUMNS, {block, number}),
  /** Moves the block by one position, or to the start or end if `isToFirstLast` is true. */
  moveBlock: (blockId: string, direction: 'top' | 'bottom', isToFirstLast: boolean) =>
    command(ACTIONS_NAME._MOVE_BLOCK, {blockId, direction, isToFirstLast}),
  deleteBlock: (blockId: string) => command(ACTIONS_NAME._DELETE_BLOCK, {blockId}),

  unselectBlock: (shouldNotSelectRoot?: boolean) => command(ACTIONS_NAME._UNSELECT_BLOCK, {shouldNotSelectRoot}),
  unselectAll: () => command(ACTIONS_NAME._UNSELECT_ALL),
  goToBlock: (blockId: string) => command(OUTBOUND._GO_TO_BLOCK, {blockId}),
  dismissKeyboard: () =>
    WebViewActionGenerators.unwrappedAction({action: 'document.activeElement && document.activeElement.blur()'}),
};
