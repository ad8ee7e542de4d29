/*
 * Supplies the payment schedule screen with its payments, total, error message and handlers. The
 * payments come from the store by smart file id, and settings such as the currency come from the
 * block. The handlers mostly open a sheet for one payment. Closing goes through closeTo, which
 * notes whether the selection ends before it dismisses the screen, and the cleanup on unmount acts
 * on that note.
 */
import {useRef} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {InvoicePaymentRecord, ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {PaymentStatusType} from '@/constants/InvoiceEnums';
import {Screens} from '@/constants/Screens';
import {InvoicePaymentsScheduleController} from '@/controllers/SmartFileBuilder/InvoicePaymentsScheduleController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {trackAction} from '../../track';

export interface InvoicePaymentScheduleProps {
  componentId: string;
  smartFileId: string;
  /** The block as it was when the screen opened. Only the payments are kept up to date, in the store. */
  block: ReportedBlock;
}

const {showActionSheetOverlay: show} = ActionSheetPresenter;
const {PAYMENTS} = Screens.NEW.FLOW.INVOICE;
const {PAID, UNPAID, UPCOMING, DUE_TODAY, OVERDUE, FAILED, CANCELED} = PaymentStatusType;
/** Statuses of payments for which the client has paid nothing, and no money is being transferred. */
const UNTOUCHED: readonly string[] = [UNPAID, UPCOMING, DUE_TODAY, OVERDUE, FAILED, CANCELED];

const page = ANALYTICS_PAGES._BUILDER;
/**
 * Marks the opening of a sheet, while trackAction logs something that the member does.
 */
const trackLoad = (action: string) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, action, {page});

const refuseTemplate = () =>
  void show(
    {screen: PrivateRoutes.ConfirmDeclineScreen},
    {
      title: "Can't apply template",
      text: 'Reuse payment schedule is not available for paid invoices.',
      confirmButtonText: 'GOT IT',
      onClose: NavigationAdapter.dismissOverlay,
    },
  );

export function useInvoicePaymentScheduleViewController({
  componentId,
  smartFileId,
  block,
}: InvoicePaymentScheduleProps) {
  const {invoicePaymentsScheduleStore: store} = rootStore;
  // Is undefined if the store has nothing for this file. The list is then empty, and the total and
  // the error message are undefined.
  const schedule = store.paymentsBySmartFileId[smartFileId];
  // The currency is known for the block as a whole, so it's added to a copy of each payment for
  // the sheets that show it. An empty currency becomes USD.
  const payments = (schedule?.payments ?? []).map(payment => ({...payment, currency: block.currency || 'USD'}));
  const totalPayments = payments.length;

  /**
   * Whether the block is unselected when the screen closes. If the member goes to another block of the web page, that
   * one has to stay selected.
   */
  const isUnselecting = useRef(true);
  // The flag has to be set before dismissing, because the cleanup reads it when the screen
  // unmounts. `dismiss` is declared further down, so this may only be called once the hook has
  // reached that line.
  const closeTo = (isSelectionOver: boolean) => {
    isUnselecting.current = isSelectionOver;
    dismiss();
  };
  const close = () => closeTo(true);
  const closeForBlock = () => closeTo(false);

  // A single payment with the status PAID is enough for "yes".
  const analytics = {
    mainEvent: ANALYTICS_EVENT_NAMES._ACTION,
    eventName: 'invoice_payments_selected',
    pageName: page,
    props: {paid: payments.some(({paymentStatus}) => paymentStatus === PAID) ? 'yes' : 'no'},
  };
  const [dismiss] = useNavigationScreen(componentId, analytics, close, buttonId => {
    if (buttonId === PAYMENTS._CLOSE) close();
    if (buttonId !== PAYMENTS._CARD_BANK) return;
    // The sheet gets closeForBlock and not close, so that closing this screen from there leaves
    // the selection in the web page alone.
    void show({screen: PrivateRoutes.MorePaymentOptions}, {closeParent: closeForBlock, blockId: block.chargeBlockId});
  });

  useOnMount(() => {
    // When the web page refuses a payment action, the screen closes and the block is unselected.
    // This listener keeps an early `close`, which still works because the ref is the same object
    // in every render.
    const refusals = AppEventBus.instance.addListener(EVENT.FLOW._PAYMENT_ACTIONS_ERROR, close);
    return () => {
      refusals.remove();
      // The flag starts as true, so the block is also unselected if the screen goes away without
      // closeTo.
      if (isUnselecting.current) injectJavaScript(FlowBuilderCommands.unselectBlock(false));
      store.removePaymentsBySmartFileId(smartFileId);
    };
  });

  // Turns the position in the list into the number that members see: index 0 of three payments
  // becomes payment 1 of 3.
  const placeOf = (payment: InvoicePaymentRecord, index: number) => ({payment, paymentIndex: index + 1, totalPayments});
  return {
    payments,
    grandTotal: schedule?.grandTotal,
    errorMessage: schedule?.errorMessage,

    reuse() {
      // One payment outside the untouched statuses is enough to refuse. An unknown status also
      // refuses, as it isn't in that list.
      if (payments.some(({paymentStatus}) => !UNTOUCHED.includes(paymentStatus))) return refuseTemplate();
      trackAction('reuse_payment_schedule');
      void show({screen: PrivateRoutes.SelectPaymentScheduleFromTemplate}, {flowId: smartFileId, block});
    },
    editAmount(payment: InvoicePaymentRecord, index: number) {
      trackLoad('edit_amount');
      void show({screen: PrivateRoutes.PaymentScheduleEditAmount}, placeOf(payment, index));
    },
    editDueDate(payment: InvoicePaymentRecord, index: number) {
      trackLoad('due_date');
      void show({screen: PrivateRoutes.PaymentScheduleEditDueDate}, placeOf(payment, index));
    },
    showOptions: (payment: InvoicePaymentRecord, index: number) =>
      void show(
        {screen: PrivateRoutes.InvoicePaymentItemOptions},
        {...placeOf(payment, index), isFromResponses: false, isPublished: !!block.isPublished, flowId: smartFileId},
      ),
    showMilestone(payment: InvoicePaymentRecord) {
      // Closes this screen without unselecting the block before it moves on to the responses. A
      // block without goToResponses just closes the screen.
      const goToResponses = () => {
        closeForBlock();
        block.goToResponses?.(true);
      };
      void show({screen: PrivateRoutes.MilestonePaymentDetails}, {payment, goToResponses});
    },
    addPayment() {
      trackAction('add_payment');
      // Nothing is added to the list here. The new payment shows up once it's in the store, from
      // which `payments` is read.
      InvoicePaymentsScheduleController.addNewInvoicePaymentItem();
    },
  };
}
