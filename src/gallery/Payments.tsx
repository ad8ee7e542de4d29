/*
 * Opens the sheets that deal with a single invoice payment, all but two of them with the same
 * sample record. Of those two, one shows a list of its own inside a modal, and the other loads a
 * real project first and then opens its payments in the web view. The buttons come from one record
 * of functions, whose keys are their labels.
 */
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {WebViewController} from '@/bridge/WebViewController';
import {EmarkAsType, UpdatePaymentOrigin} from '@/constants/InvoiceEnums';
import {Screens} from '@/constants/Screens';
import {PipelineService} from '@/model/services/PipelineService';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {rootStore} from '@/stores/rootStore';
import {Row, Section} from './Section';

/**
 * The figures are literals and aren't derived from each other, so changing amount doesn't adjust
 * percentage or remainedMaxCustom. The three shouldShow flags are all on, although the status is
 * unpaid, so that no action is held back by them.
 */
const payment: InvoicePaymentRecord = {
  blockId: 'sample',
  paymentId: 'a41c09-77f2',
  paymentStatus: 'UNPAID',
  amount: 1234.5,
  currency: 'USD',
  amountCalcType: 'fixed',
  percentage: 33.33,
  remainedMaxCustom: 3708.72,
  refundedAmount: 0,
  dueDate: 'Mar 05, 2027',
  dateCalcType: 'fixed',
  isDeletable: true,
  isAutoPay: true,
  autoPay: {title: 'Autopay is on', description: 'Hollis is charged on the due date.'},
  milestoneDetails: {completedDate: '2027-02-01T14:07:00Z', remindersList: []},
  shouldShowMarkAsPaid: true,
  shouldShowUndoMarkAsPaid: true,
  shouldShowMarkAsRefunded: true,
};

/**
 * The method is taken off its object, so it is called without "this".
 */
const {showActionSheetOverlay: show} = ActionSheetPresenter;
/**
 * Shared by several sheets. The options sheet spreads it into a new object, so its extra flags
 * don't reach the others.
 */
const place = {paymentIndex: 2, totalPayments: 3, payment};
const {_PAID, _REFUNDED} = EmarkAsType;
const nothing = () => {};

/**
 * Both markings use the same screen, and only markAsType tells it which one to offer.
 */
const markAs = (markAsType: EmarkAsType) =>
  show(
    {screen: PrivateRoutes.InvoicePaymentItemMarkAsPaidOrRefunded},
    {payment, markAsType, origin: UpdatePaymentOrigin.EDIT},
  );

/**
 * openPaymentsOfProject can be named here before its definition because function declarations are
 * hoisted. A const arrow function in its place would fail while the module loads.
 */
const sheets: Record<string, () => unknown> = {
  'Payments of a project': openPaymentsOfProject,
  Amount: () => show({screen: PrivateRoutes.PaymentScheduleEditAmount}, place),
  'Due date': () => show({screen: PrivateRoutes.PaymentScheduleEditDueDate}, place),
  'Payment options': () =>
    show({screen: PrivateRoutes.InvoicePaymentItemOptions}, {...place, isFromResponses: false, isPublished: true}),
  'Mark as paid': () => markAs(_PAID),
  'Mark as refunded': () => markAs(_REFUNDED),
  'Undo mark as paid': () =>
    show({screen: PrivateRoutes.UndoMAP}, {amount: payment.amount, isPublished: true, onUndoMAP: nothing}),
  Milestone: () => show({screen: PrivateRoutes.MilestonePaymentDetails}, {payment, goToResponses: nothing}),
  'Payments of no file': () => {
    // A modal is closed by its component id, which the sheet has to pass in, since it isn't known
    // here before the modal opens.
    const close = (componentId: string) => void NavigationAdapter.dismissModal(componentId, 'gallery');
    const payments = [{id: 'a41c09', status: 'marked_as_paid', amount: 1200, date: 'Mar 05, 2027'}];
    const passProps = {payments, close, onPressAddPayment: nothing};
    const component = {name: PrivateRoutes.PaymentsActionSheet, passProps};
    return NavigationAdapter.showModal({stack: {children: [{component}]}});
  },
};

/** Uses the newest project, because it has the most data. */
async function openPaymentsOfProject() {
  // The stores are filled before the projects are requested and before the modal opens, so the
  // later steps can rely on them.
  await rootStore.hydrateStores();
  const {data: projects} = await PipelineService.getPipelineNetwork({});
  // With an empty project list, projects[0] is undefined, and the fallbacks for it and for both
  // ids keep these lines from throwing. The modal then opens without a real project.
  const {_id: workspaceId = '', event} = projects[0] ?? {};
  await openModal({
    name: PrivateRoutes.PaymentsWebView,
    passProps: {data: {workspaceId, eventId: event?._id ?? ''}},
    title: 'Payments',
    closeId: Screens.WORKSPACE_FILE.PAYMENTS._CLOSE,
  });
  // Runs only after openModal has resolved. If an earlier step rejects, the web view isn't told to
  // navigate.
  await WebViewController.navigate('firstLoad');
}

/** The sheets about one payment of an invoice. Without the web page, they get no responses. */
export const PaymentsSection = () => (
  <Section name="Payments">
    <Row>
      {Object.entries(sheets).map(([name, open]) => (
        <QNActionButton key={name} theme="secondary" text={name} onPress={() => void open()} />
      ))}
    </Row>
  </Section>
);
