/*
 * Connects the payment plan screen to its data: it provides the row edits, creates, redates and
 * deletes payments, and sets the first scroll position. Amount edits are kept by useEditedRows and
 * saved through the function given in editsOf, while the other changes are sent as separate
 * requests behind a loading overlay. The keyboard is dismissed before a payment is added and
 * before a date screen or menu opens.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {PayableController} from '@/controllers/ClassicFiles/PayableController';
import {PaymentController, type ProjectDates} from '@/controllers/ClassicFiles/PaymentController';
import {openViewPaymentDate} from '@/controllers/ClassicFiles/payableScreens';
import {requestWithLoadingOverlay} from '@/controllers/ClassicFiles/requestWithLoadingOverlay';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import {dismissKeyboard} from '@/platform/keyboard';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {type PayableScreenProps, payableNames} from '../payableNames';
import {useEditedRows} from '../useEditedRows';
import {usePricingScreen} from '../usePricingScreen';
import {canEditPayment, heightOf} from './PaymentCard';
import {showPaymentMenu} from './showPaymentMenu';

/** The height of the bars above and below the list. */
const BARS_HEIGHT = 220;

export interface PaymentPlanProps extends PayableScreenProps {
  data: PayableScreenProps['data'] & {
    projectDates: ProjectDates;
    initialScrollIndex?: number;
    addItemOnOpen?: boolean;
  };
}

export function usePaymentPlan(componentId: string, data: PaymentPlanProps['data']) {
  const {projectDates, initialScrollIndex = 0, addItemOnOpen} = data;
  const file = data.getFile();
  const {type, screens, pages} = payableNames(file);
  const {rows, close, listProps, saveRestored, scrollTo, showEnd} = useEditedRows(componentId, file.id);
  // Due dates can depend on the project dates, so the cards, the date screen and the menu all get
  // theirs through this one function.
  const dueDateOf = (payment: NonRealmPayment) => PaymentController.getDueDateObject(payment, projectDates);

  // Ties a payment to its edits, the request that saves them and whether it may be edited now. The
  // last is worked out on each call, so a payment that has gained a receipt is passed as not
  // editable on the next render.
  const editsOf = (payment: NonRealmPayment) =>
    rows.of(
      payment,
      edited => PayableController.updatePayment({fileId: file.id, entity: payment, edited}),
      canEditPayment(payment, file),
    );

  const add = async () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'add_payment', {page: pages._PAYMENTS});
    dismissKeyboard();
    const action = () => PayableController.createPayment(file.id);
    // The list moves to its end only if the request gives a truthy result, so a failed one leaves
    // the scroll position alone.
    if (await requestWithLoadingOverlay('Adding a payment', action, 'oops... failed to create new payment')) showEnd();
  };

  usePricingScreen(componentId, 'Payment Plan Screen View', screens.PAYMENT_PLAN._CLOSE, close, {
    [screens.PAYMENT_PLAN._CREATE]: add,
  });
  useOnMount(() => {
    saveRestored(file.getPayments().map(editsOf));
    // Opening the screen to add a payment skips the scrolling below, because add moves to the end
    // of the list itself.
    if (addItemOnOpen) return void add();
    // The payment before it stays visible too, so that the member sees where in the plan they are.
    const above = file.getPayments().slice(0, initialScrollIndex + 1);
    // Heights are computed and not measured, so the offset is known before the cards are laid out.
    // This relies on each card being exactly as tall as heightOf says.
    const heights = above.map(payment => heightOf(payment, file));
    const sum = (some: number[]) => some.reduce((total, height) => total + height, 0);
    // Scrolls only if the cards down to the wanted one don't fit. With initialScrollIndex 5 and
    // plain cards, six cards take 6 * 136 = 816. On a screen 800 high, 580 is free, so the list
    // scrolls to 4 * 136 = 544, which puts the fifth payment at the top and the wanted sixth below
    // it.
    if (sum(heights) > SCREEN._HEIGHT - BARS_HEIGHT) scrollTo(sum(heights.slice(0, -2)));
  });

  return {
    file,
    listProps,
    dueDateOf,

    editsOf,

    onDatePress(payment: NonRealmPayment, index: number) {
      dismissKeyboard();
      void openViewPaymentDate(componentId, type, {
        dateData: dueDateOf(payment),
        projectDates,
        index,
        // PaymentDate calls this only for a real change, so leaving it with the same date sends no
        // request.
        onDateChosen: choice =>
          void requestWithLoadingOverlay('A due date', () =>
            PayableController.updatePaymentDate(file.id, payment, choice),
          ),
      });
    },

    onMenuPress(payment: NonRealmPayment, index: number) {
      dismissKeyboard();
      const remove = () =>
        requestWithLoadingOverlay('Deleting a payment', async () => {
          // The edits are dropped only after the deletion is confirmed. If it fails, the payment
          // stays in the plan and keeps what the member typed.
          if (await PayableController.deletePayment({fileId: file.id, paymentId: payment.id})) rows.drop([payment.id]);
        });
      void showPaymentMenu({componentId, file, payment, index, dueText: dueDateOf(payment).string, remove});
    },
  };
}
