/*
 * Handles the page's events about contracts: taps on fields and recap boxes in the text, and
 * opening and closing the contract's screen. Most handlers store the tapped part as the file's
 * block and choose the sheet that shows it, then close the page's keyboard.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ViewState} from '@/constants/ViewState';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {showFlowContract} from '@/controllers/SmartFiles/builderModals';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {rootStore} from '@/stores/rootStore';
import type {BuilderEvents} from '../BuilderEvent';
import {SmartFileBuilderBridge} from '../SmartFileBuilderBridge';
import {endContract} from './endContract';

const {INBOUND} = WEBVIEW_API.FLOW;
const {setSmartFileBuilderData: set} = SmartFileBuilderBridge;

const RECAP_SHEETS: Readonly<Record<string, typeof ViewState.PaymentsRecap | typeof ViewState.ServicesRecap>> = {
  payments_recap: ViewState.PaymentsRecap,
  services_recap: ViewState.ServicesRecap,
};

export const ContractEvents: BuilderEvents = {
  [INBOUND._SMART_FIELD_CLICKED]({smartFieldData, initialValue = '', blockId, optionalFields}, {flowId}) {
    // Other kinds of smart fields, or an event without data, leave the open sheet and its block
    // untouched.
    if (smartFieldData?.type !== 'field') return;
    const block_name = SmartFilesUtil.mapBlockTitle(smartFieldData.type);
    set(flowId, {
      block: {...smartFieldData, initialValue, blockId, smartFieldList: optionalFields, block_name},
      viewState: ViewState.SmartField,
    });
    injectJavaScript(FlowBuilderCommands.dismissKeyboard());
  },

  [INBOUND._SMART_BOX_CLICKED](eventData, {flowId}) {
    const block = {...eventData, block_name: SmartFilesUtil.mapBlockTitle(eventData.type)};
    // A type without a recap sheet still replaces the block, but the visible sheet stays.
    // Object.hasOwn ignores inherited names such as "toString", which a plain lookup would find.
    if (!Object.hasOwn(RECAP_SHEETS, eventData.type)) return set(flowId, {block});
    set(flowId, {block, viewState: RECAP_SHEETS[eventData.type]});
    injectJavaScript(FlowBuilderCommands.dismissKeyboard());
  },

  /**
   * The contract's screen uses the builder's web page. The builder waits for the page, and doesn't open its file again
   * when it gets it back.
   */
  async [INBOUND.CONTRACT._VIEW_CONTRACT_CLICKED](_, {flowId, componentId}) {
    rootStore.webviewStore.setDummyWebViewMode(componentId);
    await showFlowContract();
    set(flowId, {viewState: ViewState.Loading, isContractPing: true});
  },

  // Not the only way out: the handler for a loaded page calls endContract too.
  [INBOUND.MODAL._CLOSE]: (_, {flowId}) => endContract(flowId),
};
