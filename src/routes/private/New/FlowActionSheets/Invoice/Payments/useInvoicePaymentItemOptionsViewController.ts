/*
 * Builds the list of actions for one payment and leaves out those that don't apply to it. The
 * handlers send commands to the web page, call the payments controller or open another sheet, and
 * most of them are wrapped in `answer` from the overlay sheet. Receipts and details are reported
 * by the web page later, so their old data is cleared before the command goes out.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {
  EmarkAsType,
  EPaymentItemUndeleteReason,
  PaymentStatusType,
  UpdatePaymentOrigin,
} from '@/constants/InvoiceEnums';
import {InvoicePaymentsScheduleController} from '@/controllers/SmartFileBuilder/InvoicePaymentsScheduleController';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {plainPrice} from '@/core/common/money';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {trackAction} from '../../track';
import {useOverlaySheet} from '../../useOverlaySheet';

export interface PaymentOptionsData {
  payment: InvoicePaymentRecord;
  /** Starts with 1. */
  paymentIndex: number;
  /**
   * Decides whether the payment may be deleted and which reason is given if not, and appears in
   * the title of the confirmation.
   */
  totalPayments: number;
  /** Whether the member is looking at the clients' responses, and not editing the file. */
  isFromResponses: boolean;
  isPublished: boolean;
  /**
   * The key under which the receipt and details data are cleared, also passed on to the sheets
   * that open from here.
   */
  flowId?: string | null;
}

const {showActionSheetOverlay: show} = ActionSheetPresenter;

/** The next sheet opens after this time, when this one has closed. */
const NEXT_SHEET_MS = 400;

export function useInvoicePaymentItemOptionsViewController(componentId: string, data: PaymentOptionsData) {
  const {payment, paymentIndex, totalPayments, isFromResponses, isPublished, flowId} = data;
  const {blockId, paymentId, amount, currency, paymentStatus} = payment;
  const {sheetProps, answer} = useOverlaySheet(componentId);
  // Goes along with the reminder, the undo and the marking, to tell from which of the two views
  // they came.
  const origin = isFromResponses ? UpdatePaymentOrigin.RESPONSES : UpdatePaymentOrigin.EDIT;
  const price = plainPrice(amount);
  // The mark sheets get the asked amount in place of `amount` if there is one. With an amount of
  // 100 and an askedAmount of 103, marking as paid shows 103, while the receipt title still shows
  // 100.
  const asked = {...payment, amount: payment.askedAmount ?? amount};

  // Returns a handler for onPress. Calling it while rendering only prepares the handler and opens
  // nothing.
  const thenShow = (open: () => unknown) => answer(() => setTimeout(open, NEXT_SHEET_MS));
  const markAs = (markAsType: EmarkAsType) =>
    thenShow(() =>
      show(
        {screen: PrivateRoutes.InvoicePaymentItemMarkAsPaidOrRefunded},
        {payment: asked, origin, markAsType, flowId},
      ),
    );

  // Isn't an option's onPress itself. It is handed to the confirmation sheet, which runs it
  // through onUndoMAP.
  const undo = answer(() => {
    InvoicePaymentsScheduleController.undoPaymentMAP(blockId, origin);
    trackAction('undo_mark_as_paid');
  });

  // Deletes the data that the web page has reported before, because it may be outdated.
  const loadReceipt = () => {
    // Has to come before the command, or it could delete the new report instead of the old one.
    SmartFileBuilderBridge.setSmartFileBuilderData(flowId, {paymentReceiptData: undefined});
    injectJavaScript(FlowBuilderCommands.viewPaymentReceipt(blockId));
  };
  const loadDetails = () => {
    SmartFileBuilderBridge.setSmartFileBuilderData(flowId, {paymentDetailsData: undefined});
    injectJavaScript(FlowBuilderCommands.viewPaymentDetails(blockId));
  };
  const viewReceipt = answer(() => {
    loadReceipt();
    // The sheet also gets the loader itself, so it can repeat the same clearing and request.
    void show({screen: PrivateRoutes.ViewPaymentReceipt}, {flowId, paymentId, paymentStatus, load: loadReceipt});
  });
  const viewDetails = answer(() => {
    loadDetails();
    void show({screen: PrivateRoutes.ViewPaymentDetails}, {flowId, paymentId, load: loadDetails});
    trackAction('view_payment_info', {status: paymentStatus});
  });
  const remind = answer(() => {
    injectJavaScript(FlowBuilderCommands.sendPaymentReminder(blockId, origin));
    trackAction('send_payment_reminder', {status: paymentStatus});
  });

  const {SINGLE_PAYMENT, COMPLETED_PAYMENT} = EPaymentItemUndeleteReason;
  // The single payment reason comes first: if the only payment is also completed, the member is
  // told that it's the only one.
  const refuseDeletion = () =>
    show(
      {screen: PrivateRoutes.InvoicePaymentItemUndeletable},
      {undeleteReason: totalPayments === 1 ? SINGLE_PAYMENT : COMPLETED_PAYMENT},
    );
  // Deleting an extra payment leaves the others alone. The price of a regular one is spread over
  // the remaining payments, so the text names it.
  const afterDeletion = payment.isExtra
    ? 'Your other payments won’t change.'
    : `${price} will be added to your remaining payments—as equal payments or a %.`;
  const confirmDeletion = () =>
    show(
      {screen: PrivateRoutes.DeleteConfirmation},
      {
        title: `Delete payment ${paymentIndex} of ${totalPayments}?`,
        description: `Total invoice amount has not changed.\n${afterDeletion}`,
        declineText: "DON'T DELETE",
        acceptText: 'DELETE PAYMENT',
        // The payment is deleted only here, after the member has confirmed it.
        onDeletePressed() {
          InvoicePaymentsScheduleController.deleteInvoicePaymentItem(blockId);
          trackAction('delete_payment', {paid: paymentStatus === PaymentStatusType.PAID ? 'yes' : 'no'});
        },
      },
    );
  // The last payment of a schedule can't be deleted, even if it's marked as deletable.
  const canDelete = payment.isDeletable && totalPayments > 1;

  // The options keep this order on the sheet. Deletion is offered while editing even if it's
  // impossible, and then leads to the sheet with the reason. The reminder and the details belong
  // to the responses only.
  const options = [
    {
      title: `Mark as paid: ${plainPrice(asked.amount)} ${currency}`,
      icon: 'dollar',
      isShown: payment.shouldShowMarkAsPaid,
      onPress: markAs(EmarkAsType._PAID),
    },
    {
      title: `View receipt: ${price} ${currency}`,
      icon: 'invoice',
      isShown: payment.shouldShowViewReceipt,
      onPress: viewReceipt,
    },
    {
      title: 'Undo mark as paid',
      icon: 'undo',
      isShown: payment.shouldShowUndoMarkAsPaid,
      // Opens directly and not through thenShow, so there is no delay. Only the confirmed undo
      // goes through `answer`.
      onPress: () => show({screen: PrivateRoutes.UndoMAP}, {amount, isPublished, onUndoMAP: undo}),
    },
    {
      title: 'Mark as refunded',
      icon: 'dollar',
      isShown: payment.shouldShowMarkAsRefunded,
      onPress: markAs(EmarkAsType._REFUNDED),
    },
    {
      title: 'Send payment reminder',
      icon: 'send',
      isShown: isFromResponses && payment.shouldShowSendReminder,
      onPress: remind,
    },
    {title: 'View payment details', icon: 'info', isShown: isFromResponses, onPress: viewDetails},
    {
      title: 'Delete payment',
      icon: 'trash',
      isDestructive: true,
      isShown: !isFromResponses,
      onPress: thenShow(canDelete ? confirmDeletion : refuseDeletion),
    },
  ];
  // A flag that is missing from the payment counts as false, so its option is hidden.
  return {sheetProps, options: options.filter(({isShown}) => isShown)};
}
