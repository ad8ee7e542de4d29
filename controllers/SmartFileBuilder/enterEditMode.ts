import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {FlowStatus} from '@/constants/FlowStatus';
import {ViewState} from '@/constants/ViewState';
import {getFlowWithId} from '@/model/controllers/flow/lookup';
import {SmartFileBuilderBridge} from './SmartFileBuilderBridge';

const {setSmartFileBuilderData: set} = SmartFileBuilderBridge;

/** Enough time for the page to switch to its edit tab, before the message about completed files covers it. */
const NOTICE_AFTER_MS = 400;

export function enterEditMode(flowId: string | null) {
  const isCompleted = getFlowWithId(flowId ?? '', true)?.status === FlowStatus.COMPLETED;
  // The sheet with which the member left the editor before, such as "Publish changes?", must not open again.
  set(flowId, {isForceEdit: true, viewState: isCompleted ? ViewState.Idle : ViewState.BottomView});
  injectJavaScript(FlowBuilderCommands.goToEditTab());
  if (isCompleted) setTimeout(() => set(flowId, {viewState: ViewState.EditCompletedFlowMessage}), NOTICE_AFTER_MS);
}
