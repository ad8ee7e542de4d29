/*
 * Packs actions on an invoice's payments into commands. The commands that carry payment details
 * pass them through `toSnakeCaseKeys`, while the others send just a block id, an origin or
 * nothing.
 */
import type {UpdatePaymentOrigin} from '@/constants/InvoiceEnums';
import {ACTIONS_NAME} from '@/constants/webviewApi/ACTIONS_NAME';
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import {command} from './command';

type Origin = UpdatePaymentOrigin;

/** `InvoicePaymentsScheduleController` sends those that change a payment. */
export const paymentCommands = {
  // Only the inner object is converted. The outer keys `blockId` and `blockData` stay in camel
  // case, so converting the whole argument would rename them.
  updateInvoicePaymentSchedule: (blockId: string, data: object) =>
    command(ACTIONS_NAME._UPDATE_INVOICE_PAYMENT_SCHEDULE_BLOCK, {blockId, blockData: toSnakeCaseKeys(data)}),
  createNewPaymentItem: () => command(ACTIONS_NAME._CREATE_PAYMENT_BLOCK),

  sendUpdatePaymentMAP: (paymentBlockId: string, paymentData: object, origin: Origin) =>
    command(ACTIONS_NAME._MARK_AS_PAID, {paymentBlockId, paymentData: toSnakeCaseKeys(paymentData), origin}),
  sendUpdatePaymentMarkAsRefunded: (paymentBlockId: string, paymentData: object, origin: Origin) =>
    command(ACTIONS_NAME._MARK_AS_REFUNDED, {paymentBlockId, paymentData: toSnakeCaseKeys(paymentData), origin}),
  // Undoing needs no payment data, unlike the two commands above: the block id says which payment
  // is meant.
  sendUndoPaymentMAP: (paymentBlockId: string, origin: Origin) =>
    command(ACTIONS_NAME._UNDO_MARK_AS_PAID, {paymentBlockId, origin}),
  sendPaymentReminder: (paymentBlockId: string, origin: Origin) =>
    command(ACTIONS_NAME._SEND_PAYMENT_REMINDER, {paymentBlockId, origin}),
  viewPaymentReceipt: (paymentBlockId: string) => command(ACTIONS_NAME._VIEW_PAYMENT_RECEIPT, {paymentBlockId}),
  viewPaymentDetails: (paymentBlockId: string) => command(ACTIONS_NAME._VIEW_PAYMENT_DETAILS, {paymentBlockId}),
  closeBankDetailsModal: () => command(ACTIONS_NAME._CLOSE_BANK_DETAILS_MODAL),
};
