import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TBlockType} from '@/constants/BlockEnums';
import {ViewState} from '@/constants/ViewState';
import {isPicture, needsPicture} from '@/controllers/SmartFileBuilder/needsPicture';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {sendWithLoadingOverlay} from '@/controllers/SmartFileBuilder/sendWithLoadingOverlay';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';

const {getSmartFileBuilderData: get, setSmartFileBuilderData: set} = SmartFileBuilderBridge;

const track = (action: string) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page: 'builder'});

/** A picture is a block's own, or lies behind it. */
function sendPicture(flowId: string | null, image?: object) {
  const {block} = get(flowId);
  if (!block) return;
  if (!isPicture(block)) return sendChange(block, {background_image: image ?? {}});
  const former = block.image as {crop_ratio?: string; resize_ratio?: number} | null;
  // Another size would end the width that a layout gives its picture.
  const crop = block.styles?.width ? {...image, resize_ratio: former?.resize_ratio} : {...image};
  const shown = image && {...former, ...image, ...SmartFilesUtil.getFormattedCircleImage(crop, {image: former})};
  sendChange(block, {image: shown ?? {}});
}

/** What the sheets over a file call: one leads to the next, or back to the bar. */
export function builderSheetEvents(flowId: string | null) {
  const show = (viewState: (typeof ViewState)[keyof typeof ViewState]) => () => set(flowId, {viewState});

  return {
    onBlockClose: () => set(flowId, {viewState: ViewState.BottomView, block: null}),
    /** The member stays. The question took the place of a block's sheet, and the page still has that block selected. */
    onPublishConfirmClose() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      set(flowId, {viewState: ViewState.BottomView, block: null});
    },
    onMove: show(ViewState.Move),
    onActionSheetClose: show(ViewState.BlockView),
    onChoseImage: show(ViewState.ImageLibrary),
    onImageSelected: (image: object) => sendPicture(flowId, image),
    onDeleteImage: () => sendPicture(flowId),
    /** Back to the picture's own sheet. Without a picture there is none, and the library would open again. */
    onImageLibraryClose() {
      const {block} = get(flowId);
      if (!block || !needsPicture(block)) return set(flowId, {viewState: ViewState.BlockView});
      injectJavaScript(FlowBuilderCommands.unselectBlock(block.type === TBlockType.InvoiceServiceItemImageBlock));
      set(flowId, {viewState: ViewState.BottomView, block: null});
    },

    editSignedRespondPositive: show(ViewState.BlockView),
    editSignedRespondNegative() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      injectJavaScript(FlowBuilderCommands.dismissKeyboard());
    },

    onMergeChanges() {
      sendWithLoadingOverlay(FlowBuilderCommands.mergeFlowRevisions(), {flowId});
      set(flowId, {viewState: ViewState.BottomView});
      track('merge_review_changes');
    },
    publish() {
      injectJavaScript(FlowBuilderCommands.checkFlowValidityAndPublish());
      set(flowId, {viewState: ViewState.BottomView});
      track('publish_changes');
    },
  };
}
