import {TBlockType} from '@/constants/BlockEnums';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import type {PageRecord} from '../pendingChanges';
import {WebViewActionGenerators} from '../WebViewActionGenerators';
import {command} from './command';

const {ACTIONS_NAME, OUTBOUND} = WEBVIEW_API.FLOW;

const layout = {type: TBlockType.CompositionBlock, compositionType: 'default'};

/** The blocks of a page. A sibling is the block after which a new one stands, or a page's root. */
export const blockCommands = {
  createBlock: (type: string, siblingId: string) => command(ACTIONS_NAME._CREATE_BLOCK, {type, siblingId}),
  createComposition: (siblingId: string) => command(ACTIONS_NAME._CREATE_BLOCK, {...layout, siblingId}),
  createInvoiceBlock: (siblingId: string) => command(ACTIONS_NAME._CREATE_INVOICE_BLOCK, {siblingId}),
  updateComposition: (layoutType: string) => command(ACTIONS_NAME._UPDATE_COMPOSITION_LAYOUT, {...layout, layoutType}),
  finalizeSelectCompositionLayout: (blockId: string) =>
    command(ACTIONS_NAME._FINALIZE_SELECT_COMPOSITION_LAYOUT, {blockId}),

  /** For changed fields there is `sendChange`, which forgets none. */
  updateBlock(block: PageRecord) {
    const isItemPicture = block.type === TBlockType.InvoiceServiceItemImageBlock;
    return command(isItemPicture ? ACTIONS_NAME._UPDATE_SERVICE_IMAGE : ACTIONS_NAME._UPDATE_BLOCK, {block});
  },
  updateBlockColumns: (block: PageRecord, number: number) =>
    command(ACTIONS_NAME._UPDATE_BLOCK_COLUMNS, {block, number}),
  /** One step, or all the way. */
  moveBlock: (blockId: string, direction: 'top' | 'bottom', isToFirstLast: boolean) =>
    command(ACTIONS_NAME._MOVE_BLOCK, {blockId, direction, isToFirstLast}),
  deleteBlock: (blockId: string) => command(ACTIONS_NAME._DELETE_BLOCK, {blockId}),

  unselectBlock: (shouldNotSelectRoot?: boolean) => command(ACTIONS_NAME._UNSELECT_BLOCK, {shouldNotSelectRoot}),
  unselectAll: () => command(ACTIONS_NAME._UNSELECT_ALL),
  goToBlock: (blockId: string) => command(OUTBOUND._GO_TO_BLOCK, {blockId}),
  dismissKeyboard: () =>
    WebViewActionGenerators.unwrappedAction({action: 'document.activeElement && document.activeElement.blur()'}),
};
