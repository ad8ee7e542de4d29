import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {PageMessage} from '@/bridge/handlePageMessage';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TBlockType} from '@/constants/BlockEnums';
import {ViewState} from '@/constants/ViewState';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {endAddingBlock} from '../addingBlock';
import type {BuilderEventContext, BuilderEvents} from '../BuilderEvent';
import {SmartFileBuilderBridge} from '../SmartFileBuilderBridge';
import {isSelectedAgain} from '../selectAgain';
import {pagesFrom} from './pagesFrom';

const {INBOUND} = WEBVIEW_API.FLOW;
const {getSmartFileBuilderData: get, setSmartFileBuilderData: set} = SmartFileBuilderBridge;

const SCHEDULES: readonly string[] = [TBlockType.PaymentSchedule, TBlockType.RecurringSchedule];

/** In these sheets, `block` isn't the selected block, but the part of its text that the member has tapped. */
const SHOWS_A_PART: readonly number[] = [
  ViewState.SmartField,
  ViewState.PaymentsRecap,
  ViewState.ServicesRecap,
  ViewState.EditField,
];

function blockFrom({block}: PageMessage['eventData'], {closeWithoutPublish}: BuilderEventContext, isUpdate = false) {
  const hasPayments = SCHEDULES.includes(block.type);
  return {
    ...block,
    block_name: SmartFilesUtil.mapBlockTitle(block.type, block.composition_type),
    ...(hasPayments && {goToResponses: closeWithoutPublish}),
    ...(hasPayments && isUpdate && {isPaymentScheduleUpdate: true}),
  };
}

const showPages: BuilderEvents[string] = (eventData, {flowId}) => {
  endAddingBlock();
  const isEditingField = get(flowId).viewState === ViewState.EditField;
  set(flowId, {
    ...pagesFrom(eventData),
    isPaymentPage: !!eventData.selectedPage?.isPaymentPage,
    isPageReady: true,
    isEditFieldBarShown: false,
    ...(isEditingField && {viewState: ViewState.BottomView}),
  });
};

export const BlockEvents: BuilderEvents = {
  [INBOUND._ROOT_CREATE_BLOCK]: (_, {flowId}) => set(flowId, {viewState: ViewState.AddComposition}),

  [INBOUND._INNER_CREATE_BLOCK]: (eventData, context) =>
    set(context.flowId, {block: blockFrom(eventData, context), viewState: ViewState.AddElement}),

  [INBOUND._BLOCK_SELECTED](eventData, context) {
    endAddingBlock();
    const {block_id, type, composition_type: compositionType} = eventData.block;
    const isAgain = isSelectedAgain(context.flowId, block_id);
    if (isAgain === 'late') return injectJavaScript(FlowBuilderCommands.unselectBlock());
    // The sheet of this block is still open from before the page was reloaded. It must stay open, so that typed text
    // isn't lost and a photo that the member is picking can still be added.
    if (isAgain) return set(context.flowId, {block: blockFrom(eventData, context, true)});
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'select block or element', {
      type,
      compositionType,
    });
    const block = blockFrom(eventData, context);
    set(context.flowId, {block, viewState: ViewState.BlockView, isEditFieldBarShown: false});
  },

  /** After a failed change, the page reports the whole block. A sheet that shows only a part must keep that part. */
  [INBOUND._BLOCK_UPDATED](eventData, context) {
    if (!SHOWS_A_PART.includes(get(context.flowId).viewState)) {
      set(context.flowId, {block: blockFrom(eventData, context, true)});
    }
  },

  [INBOUND._BLOCK_UNSELECTED]: showPages,
  [INBOUND._PAGE_LOADED]: showPages,

  [INBOUND._PAY_BLOCK_TBD_CLICKED](_, {flowId}) {
    injectJavaScript(FlowBuilderCommands.dismissKeyboard());
    set(flowId, {viewState: ViewState.PaymentTBD});
  },
};
