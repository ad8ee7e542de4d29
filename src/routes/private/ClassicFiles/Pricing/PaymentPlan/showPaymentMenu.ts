/*
 * Builds the action sheet for one payment and runs the chosen entry. paymentActions decides which
 * entries appear and in what order, while this code gives each one its title and effect. Opening
 * the menu is tracked at once, and several entries track their own event when they run. Deletion
 * is left to the remove callback, because the caller also holds the row's unsaved edits.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {openMarkAsPaidView, showReceipt} from '@/controllers/ClassicFiles/payableScreens';
import {WorkspaceFilesController} from '@/controllers/ClassicFiles/WorkspaceFilesController';
import {ordinalSuffixOf} from '@/core/common/counts';
import {formatPriceWithCurrency} from '@/core/common/money';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {showAlert} from '@/platform/dialogs';
import {payableNames} from '../payableNames';
import {type PaymentAction, paymentActions} from './paymentActions';

interface PaymentMenu {
  componentId: string;
  file: NonRealmWorkspaceFile;
  payment: NonRealmPayment;
  /** The position of the payment in the plan, starting at 1. */
  index: number;
  dueText: string;
  remove(): Promise<unknown>;
}

export function showPaymentMenu({componentId, file, payment, index, dueText, remove}: PaymentMenu) {
  const price = formatPriceWithCurrency(payment.grandTotal);
  const heading = `${ordinalSuffixOf(index)} payment due ${dueText}`;
  // The file's type and status are spread in last, so they win over props of the same name. The
  // status is read at the time of each event, not when the menu opens.
  const track = (name: string, props?: object) =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, name, {
      ...props,
      file_type: file.type,
      status: file.getFileStatus(),
    });
  // Shared by the receipt and undo events, so both describe the payment in the same way.
  const paidBy = {payment: index, method_of_payment: payment.getPaymentDescription()};

  // Runs from the confirmation alert, so the event counts confirmed changes and not mere taps on
  // the menu entry.
  const undo = () => {
    track('mark_as_unpaid', paidBy);
    void WorkspaceFilesController.refundMAPPayment(file.id, payment);
  };
  // The Record type demands an entry for every PaymentAction, so adding an action there without
  // one here fails type checking. All entries are built each time, but only those named by
  // paymentActions are shown.
  const options: Record<PaymentAction, {title: string; isDestructive?: boolean; run(): unknown}> = {
    receipt: {
      title: 'See payment receipt',
      run() {
        track('view_receipt', paidBy);
        // The heading, such as "2nd payment due" followed by the date text, becomes the title of
        // the receipt.
        return showReceipt(payableNames(file).type, payment, heading);
      },
    },
    undo: {
      title: 'Undo mark as paid',
      run: () =>
        showAlert(`Mark ${price} as unpaid?`, `\nThis purchase will restore this payment of ${price} to UNPAID`, [
          {text: 'Mark as unpaid', style: 'cancel', onPress: undo},
          {text: 'Leave as paid'},
        ]),
    },
    remind: {
      title: 'Send payment reminder',
      run() {
        track('send_payment_reminder');
        return WorkspaceFilesController.sendPaymentReminder(file.id, payment.id);
      },
    },
    markAsPaid: {
      title: `Mark ${formatPriceWithCurrency(payment.getAskedTotal())} as paid`,
      run() {
        track('mark_as_paid', {payment_type: file.paymentsContainer?.isRecurring ? 'recurring' : 'scheduled'});
        return openMarkAsPaidView(componentId, file, payment, index);
      },
    },
    delete: {title: 'Delete payment', isDestructive: true, run: remove},
  };

  track('payment_options');
  // This list sets the order of the sheet. The delete action is present only for an unpaid payment
  // in an editable file, and then the invoice text replaces the heading as the title.
  const actions = paymentActions(payment, file.canEdit());
  return ActionSheetPresenter.showActionSheetWithOptions(
    {
      title: actions.includes('delete') ? payment.invoice : heading,
      options: actions.map(action => options[action]),
    },
    ({run}) => void run(),
  );
}
