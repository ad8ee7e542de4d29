/*
 * Turns each change to an invoice's payments into a command for the builder's web page. All of
 * them go through send, which leaves the overlay and the wait for an answer to
 * sendWithLoadingOverlay. Nothing is returned to tell whether the page accepted the change.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import type {UpdatePaymentOrigin} from '@/constants/InvoiceEnums';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {sendWithLoadingOverlay} from './sendWithLoadingOverlay';

const send = (action: WebViewAction, show?: () => void) => sendWithLoadingOverlay(action, {place: 'payments', show});

/**
 * Amount and due date share one command, and only the fields in data differ, such as fixedAmount
 * or dateCalcType. The overlay is delayed, so a fast answer prevents it.
 */
const update = (blockId: string, data: object) =>
  send(FlowBuilderCommands.updateInvoicePaymentSchedule(blockId, data), LoadingViewController.showLoadingLater);

export const InvoicePaymentsScheduleController = {
  updateInvoicePaymentAmount: update,
  updateInvoicePaymentDueDate: update,
  addNewInvoicePaymentItem: () => send(FlowBuilderCommands.createNewPaymentItem()),
  deleteInvoicePaymentItem: (blockId: string) => send(FlowBuilderCommands.deleteBlock(blockId)),
  undoPaymentMAP: (blockId: string, origin: UpdatePaymentOrigin) =>
    send(FlowBuilderCommands.sendUndoPaymentMAP(blockId, origin)),
  updatePaymentMAP: (blockId: string, data: object, origin: UpdatePaymentOrigin) =>
    send(FlowBuilderCommands.sendUpdatePaymentMAP(blockId, data, origin)),
  updatePaymentMarkAsRefunded: (blockId: string, data: object, origin: UpdatePaymentOrigin) =>
    send(FlowBuilderCommands.sendUpdatePaymentMarkAsRefunded(blockId, data, origin)),

  reuseSchedule: (template: object, blockId: string | undefined, blockType: string) =>
    send(FlowBuilderCommands.applyReusableSFTemplate({template, blockId, blockType})),
};
