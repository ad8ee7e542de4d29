import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from './SmartFileBuilderBridge';

/** They stand over a page in which a block is selected. */
const OVER_BLOCK: readonly number[] = [
  ViewState.BlockView,
  ViewState.Move,
  ViewState.ImageLibrary,
  ViewState.EditSignedContract,
];

let awaitedId: string | undefined;

function openBlockId(flowId: string | null) {
  const {viewState, block} = SmartFileBuilderBridge.getSmartFileBuilderData(flowId);
  return OVER_BLOCK.includes(viewState) ? block?.block_id : undefined;
}

/** A page that was loaded anew has nothing selected, and would not tell what becomes of the block below an open sheet. */
export function selectAgain(flowId: string | null) {
  awaitedId = openBlockId(flowId);
  if (awaitedId) injectJavaScript(FlowBuilderCommands.goToBlock(awaitedId));
}

/** Whether the page has selected a block again: "late" when its sheet was closed meanwhile. */
export function isSelectedAgain(flowId: string | null, blockId: string | undefined) {
  const isAwaited = !!awaitedId && awaitedId === blockId;
  awaitedId = undefined;
  if (!isAwaited) return false;
  return openBlockId(flowId) === blockId || 'late';
}
