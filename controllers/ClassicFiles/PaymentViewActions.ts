/*
 * Opens the action sheets that belong to payments. For the payment itself, `accessTo` adds three
 * functions for reloading, reading and instant deposits, which lead to either the smart file or
 * the classic file. The payment sheet can thus work with both in the same way.
 */
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {PaymentData} from '@/src/routes/private/Finance/Payment/receivedPayment';
import {claimInstantDeposit} from './filePayments';
import {getFileById, refreshWorkspaceFile} from './storedFiles';

/** A payment of a smart file (`flowId`) or of a classic file (`fileId`). */
type ShownPayment = Omit<PaymentData, 'refreshPaymentData' | 'getEnt' | 'claimInstantDeposit'> &
  ({flowId: string} | {fileId: string});

/**
 * The presence of the key decides, not its value: data with `flowId: undefined` would still be
 * treated as a smart file.
 */
function accessTo(data: ShownPayment) {
  if (!('flowId' in data)) {
    const {fileId} = data;
    return {
      refreshPaymentData: () => refreshWorkspaceFile(fileId),
      getEnt: () => getFileById(fileId),
      claimInstantDeposit,
    };
  }
  const {flowId, paymentInvoice: paymentInvoiceId} = data;
  return {
    async refreshPaymentData() {
      // An unsuccessful load is reported by a falsy result here. Throwing turns it into a
      // rejection that the caller of `refreshPaymentData` can notice.
      if (!(await FlowController.updateFlowAndPayment({flowId, paymentInvoiceId}))) {
        throw new Error(`The payment of the smart file ${flowId} did not load`);
      }
    },
    getEnt: () => FlowController.getFlowWithId(flowId),
    claimInstantDeposit: FlowController.claimInstantDeposit,
  };
}

export const PaymentViewActions = {
  // The access functions are spread last, so they win over fields of the same name in `data`.
  showPayment: (data: ShownPayment) =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.Payment}, {...data, ...accessTo(data)}),

  showRequireAutoPayActionSheet: () =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.RequireAutopayActionSheet}),
  showCardOnFileLearnMoreActionSheet: () =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CardOnFileLearnMoreActionSheet}),
};
