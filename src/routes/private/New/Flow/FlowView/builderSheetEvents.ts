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

/** Sets the image of an image block, or the background image of any other block. Without `image`, removes it. */
function sendPicture(flowId: string | null, image?: object) {
  const {block} = get(flowId);
  if (!block) return;
  if (!isPicture(block)) return sendChange(block, {background_image: image ?? {}});
  const former = block.image as {crop_ratio?: string; resize_ratio?: number} | null;
  // If a layout has set the width of the image, the old resize ratio is kept. A new one would override that width.
  const crop = block.styles?.width ? {...image, resize_ratio: former?.resize_ratio} : {...image};
  const shown = image && {...former, ...image, ...SmartFilesUtil.getFormattedCircleImage(crop, {image: former})};
  sendChange(block, {image: shown ?? {}});
}

/** The callbacks of the sheets over a file. They open the next sheet, or return to the bottom bar. */
export function builderSheetEvents(flowId: string | null) {
  const show = (viewState: (typeof ViewState)[keyof typeof ViewState]) => () => set(flowId, {viewState});

  return {
    onBlockClose: () => set(flowId, {viewState: ViewState.BottomView, block: null}),
    /** The question has replaced a block's sheet, and the web page still has that block selected. */
    onPublishConfirmClose() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      set(flowId, {viewState: ViewState.BottomView, block: null});
    },
    onMove: show(ViewState.Move),
    onActionSheetClose: show(ViewState.BlockView),
    onChoseImage: show(ViewState.ImageLibrary),
    onImageSelected: (image: object) => sendPicture(flowId, image),
    onDeleteImage: () => sendPicture(flowId),
    /** An image block without an image has no sheet: the photo library would open again. */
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
