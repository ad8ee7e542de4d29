import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {claimInstantDeposit} from './filePayments';
import {getFileById, refreshWorkspaceFile} from './storedFiles';

/** A payment of a smart file, or of a classic one. */
type ShownPayment = {
  /** Its invoice, by which the file finds it. */
  paymentInvoice?: string;
  paymentId?: string;
  workspaceId?: string;
  eventName?: string;
  methodType?: string;
  onClosed?(): void;
} & ({flowId: string} | {fileId: string});

/** The sheets that tell about payments. */
export const PaymentViewActions = {
  showPayment(data: ShownPayment) {
    const {paymentInvoice = ''} = data;
    const access =
      'fileId' in data
        ? {
            refreshPaymentData: () => refreshWorkspaceFile(data.fileId),
            getEnt: () => getFileById(data.fileId),
            claimInstantDeposit,
          }
        : {
            refreshPaymentData: () =>
              FlowController.updateFlowAndPayment({flowId: data.flowId, paymentInvoiceId: paymentInvoice}),
            getEnt: () => FlowController.getFlowWithId(data.flowId),
            claimInstantDeposit: FlowController.claimInstantDeposit,
          };
    return ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.Payment}, {...data, ...access});
  },

  showRequireAutoPayActionSheet: () =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.RequireAutopayActionSheet}),
  showCardOnFileLearnMoreActionSheet: () =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CardOnFileLearnMoreActionSheet}),
};
