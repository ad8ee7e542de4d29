import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {injectJavaScript} from '@/bridge/WebViewController';
import type {UpdatePaymentOrigin} from '@/constants/InvoiceEnums';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {showAlert} from '@/platform/dialogs';

const MOST_PATIENCE_MS = 20_000;

/** It may have happened all the same, so nothing is sent again. */
const tellSilence = () =>
  showAlert('Oops...', 'There was no answer. Check the payments before you try again.', [{text: 'OK'}]);

/** The page's answer takes the cover away. */
function sendUnderCover(action: WebViewAction, showCover: () => void = () => LoadingViewController.showLoading({})) {
  showCover();
  LoadingViewController.giveUpAfter(MOST_PATIENCE_MS, tellSilence);
  injectJavaScript(action);
}

const update = (blockId: string, data: object) =>
  sendUnderCover(
    FlowBuilderCommands.updateInvoicePaymentSchedule(blockId, data),
    LoadingViewController.showLoadingLater,
  );

/** Changes the payments of the open smart file's invoice. */
export const InvoicePaymentsScheduleController = {
  updateInvoicePaymentAmount: update,
  updateInvoicePaymentDueDate: update,
  addNewInvoicePaymentItem: () => sendUnderCover(FlowBuilderCommands.createNewPaymentItem()),
  deleteInvoicePaymentItem: (blockId: string) => sendUnderCover(FlowBuilderCommands.deleteBlock(blockId)),
  undoPaymentMAP: (blockId: string, origin: UpdatePaymentOrigin) =>
    sendUnderCover(FlowBuilderCommands.sendUndoPaymentMAP(blockId, origin)),
  updatePaymentMAP: (blockId: string, data: object, origin: UpdatePaymentOrigin) =>
    sendUnderCover(FlowBuilderCommands.sendUpdatePaymentMAP(blockId, data, origin)),
  updatePaymentMarkAsRefunded: (blockId: string, data: object, origin: UpdatePaymentOrigin) =>
    sendUnderCover(FlowBuilderCommands.sendUpdatePaymentMarkAsRefunded(blockId, data, origin)),

  /** Takes over the schedule of a template. */
  reuseSchedule: (template: object, blockId: string | undefined, blockType: string) =>
    sendUnderCover(FlowBuilderCommands.applyReusableSFTemplate({template, blockId, blockType})),
};
