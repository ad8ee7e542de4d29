/*
 * Maps the names of invoice, payment and select messages from the web page to what the app does in
 * response. Many handlers open an action sheet with data from the message, and a sheet that
 * changes the invoice gets a callback that sends a command back into the page with
 * injectJavaScript. Others write to the builder's data under the file's id, or finish a payment
 * action by closing the loading overlay. handleBuilderReceivedEvents merges this map into its
 * table, so each key must equal the event name that the page sends.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {InvoiceHiddenTypes} from '@/constants/InvoiceEnums';
import {ViewState} from '@/constants/ViewState';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {openInvoiceAddItemPackage, openReorderInvoiceItems} from '@/controllers/SmartFiles/invoiceItemScreens';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {refreshFlow} from '@/model/controllers/flow/fetching';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showAlert} from '@/platform/dialogs';
import type {BuilderEvents} from '../BuilderEvent';
import {SmartFileBuilderBridge} from '../SmartFileBuilderBridge';

/**
 * The reorder and select names sit directly under INBOUND, not under INVOICE, so they aren't
 * specific to invoices by name.
 */
const {INVOICE, _REORDER_ITEMS_CLICKED, _SELECT_CLICKED} = WEBVIEW_API.FLOW.INBOUND;
/**
 * The function is taken off its object and called alone, so it must not rely on `this`. The same
 * holds for showActionSheetOverlay below.
 */
const {setSmartFileBuilderData: set} = SmartFileBuilderBridge;
const {showActionSheetOverlay} = ActionSheetPresenter;

const dismissLoading = () => LoadingViewController.dismissLoading();

/**
 * Serves both adding and editing a tax: selectedTax is passed on as the page sent it, and is
 * undefined if the page sent none.
 */
const editTax: BuilderEvents[string] = ({block, selectedTax}) =>
  showActionSheetOverlay(
    {screen: PrivateRoutes.InvoiceSummaryEditTaxActionSheet},
    {block, selectedTax, isFromSummary: true},
  );

const editDiscount: BuilderEvents[string] = ({block}) =>
  showActionSheetOverlay({screen: PrivateRoutes.InvoiceSummaryEditDiscountActionSheet}, {block});

export const InvoiceEvents: BuilderEvents = {
  [INVOICE._SERVICE_TAXES_CLICKED]: ({blockId, taxesOnItem, invoiceSummaryBlock}) =>
    showActionSheetOverlay(
      {screen: PrivateRoutes.InvoiceServiceTaxes},
      {
        blockId,
        invoiceSummaryBlock,
        taxes: taxesOnItem,
        // The sheet calls this with one item, one tax and its new value. The change goes straight
        // to the page, and nothing is written to the builder's data here.
        updateServiceTaxes: (itemId: string, taxId: string, value: boolean) =>
          injectJavaScript(FlowBuilderCommands.updateInvoiceServiceTaxes(itemId, taxId, value)),
      },
    ),
  [INVOICE._DISABLED_IMAGE_CLICKED]: () =>
    showActionSheetOverlay({screen: PrivateRoutes.HiddenPressedActionSheet}, {type: InvoiceHiddenTypes.ServiceImage}),

  [INVOICE._ADD_TAX]: editTax,
  [INVOICE._EDIT_TAX]: editTax,
  [INVOICE._ADD_DISCOUNT]: editDiscount,
  [INVOICE._EDIT_DISCOUNT]: editDiscount,

  [INVOICE._DELETE_SERVICE_ITEM_CLICKED]: ({blockId, title, isPackage}) =>
    showActionSheetOverlay(
      {screen: PrivateRoutes.DeleteConfirmation},
      {
        title: title ? `Delete ${title}?` : 'Delete ',
        description: 'All info will be deleted - quantity, price, taxes, and any related sub-items.',
        declineText: "DON'T DELETE",
        acceptText: 'DELETE',
        // Runs when the member confirms; until then the page isn't told anything. A missing
        // isPackage is tracked as sub_item 'yes'.
        onDeletePressed() {
          const sub_item = isPackage ? 'no' : 'yes';
          QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'delete_item', {sub_item});
          injectJavaScript(FlowBuilderCommands.deleteServiceItemClicked(blockId));
        },
      },
    ),
  [INVOICE._ADD_ITEM_PACKAGE_CLICKED]: openInvoiceAddItemPackage,
  [_REORDER_ITEMS_CLICKED]: ({items}) => openReorderInvoiceItems(items),

  [INVOICE._SERVICE_IMAGE_CLICKED]({block}, {flowId}) {
    // The sheet's heading comes from the block's type, for example 'Edit item image' for
    // 'invoice_service_item_block'. The block is copied, so the message's own object stays
    // unchanged.
    const block_name = SmartFilesUtil.mapBlockTitle(block.type);
    set(flowId, {block: {...block, block_name}, viewState: ViewState.BlockView, isEditFieldBarShown: false});
  },
  [_SELECT_CLICKED]: eventData =>
    showActionSheetOverlay(
      {screen: PrivateRoutes.SmartFileSelectActionSheet},
      {
        ...eventData,
        title: SmartFilesUtil.getSmartFileSelectTitleByEvent(eventData.onSelectedEventName),
        // The event name and block id travel back with the chosen item, so that the page can tell
        // which select field the choice belongs to.
        onItemSelected: ({eventName, blockId, item}: {eventName: string; blockId: string; item: object}) =>
          injectJavaScript(FlowBuilderCommands.updateSmartFileSelect(eventName, blockId, item)),
      },
    ),

  /**
   * The editor of the payment schedule also gets this event, and closes. If the server hasn't responded, the change may
   * have been saved, and the page's message says so.
   */
  [INVOICE._PAYMENT_ACTIONS_ERROR]({isUnanswered, isReason, message}, {flowId}) {
    dismissLoading();
    // Undoes what the two handlers at the end of this map have stored, whichever of them ran.
    set(flowId, {paymentReceiptData: null, paymentDetailsData: null});
    // The page's own text is shown only if it is flagged as a reason or as a missing response.
    // Without either flag, the member sees the general text.
    showAlert('Oops...', isUnanswered || isReason ? message : 'An error occurred', [{text: 'OK'}]);
    AppEventBus.syncEmit(EVENT.FLOW._PAYMENT_ACTIONS_ERROR);
  },
  /** The file's status is loaded again, because the last payment completes the file. */
  [INVOICE._UPDATE_IN_RESPONSES_DONE](_, {flowId}) {
    dismissLoading();
    if (flowId) void refreshFlow({flowId});
  },

  [INVOICE._OPEN_PAYMENT_OPTIONS]({blockData}, {flowId}) {
    // Only the first payment block counts. If there is none, the spread adds nothing and the
    // payment holds just a currency. For example, a first block {paymentIndex: 2} without a
    // currency in blockData becomes {paymentIndex: 2, currency: 'USD'}.
    const payment = {...blockData.paymentBlocks?.[0], currency: blockData.currency || 'USD'};
    const {paymentIndex} = payment;
    void showActionSheetOverlay(
      {screen: PrivateRoutes.InvoicePaymentItemOptions},
      {
        paymentIndex,
        totalPayments: blockData.totalNumberOfPayments,
        payment,
        isFromResponses: true,
        isPublished: true,
        flowId,
      },
    );
  },
  [INVOICE._PAYMENT_RECEIPT_DATA]: ({data}, {flowId}) => set(flowId, {paymentReceiptData: data}),
  [INVOICE._PAYMENT_DETAILS_DATA]: ({data}, {flowId}) => set(flowId, {paymentDetailsData: data}),
};
