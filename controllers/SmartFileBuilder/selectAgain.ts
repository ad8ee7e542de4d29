import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from './SmartFileBuilderBridge';

/** While these sheets are open, a block is selected in the page. */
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

/** After a reload, the page wouldn't report changes to the open sheet's block without this. */
export function selectAgain(flowId: string | null) {
  awaitedId = openBlockId(flowId);
  if (awaitedId) injectJavaScript(FlowBuilderCommands.goToBlock(awaitedId));
}

/** Returns 'late' if the block's sheet was closed in the meantime. */
export function isSelectedAgain(flowId: string | null, blockId: string | undefined) {
  const isAwaited = !!awaitedId && awaitedId === blockId;
  awaitedId = undefined;
  if (!isAwaited) return false;
  return openBlockId(flowId) === blockId || 'late';
}
