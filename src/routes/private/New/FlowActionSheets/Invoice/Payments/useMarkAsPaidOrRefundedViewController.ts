/*
 * Runs the form that marks a payment as paid or records a refund. The state holds the method, the
 * note, the day and the refund text, while the refund amount and the missing fields are worked out
 * from it in each render. onSubmit may ask for a confirmation first, then submit checks the
 * fields, and send passes the record to the payments controller. The refund helpers share one
 * upper limit, the rest of the payment that can still be refunded.
 */
import {useState} from 'react';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EmarkAsType, EPaymentMethodTab, type UpdatePaymentOrigin} from '@/constants/InvoiceEnums';
import {InvoicePaymentsScheduleController} from '@/controllers/SmartFileBuilder/InvoicePaymentsScheduleController';
import {plainPrice} from '@/core/common/money';
import {DateFormats} from '@/core/DateFormats';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {trackAction} from '../../track';
import {useOverlaySheet} from '../../useOverlaySheet';
import {nextRefundText, originalPayment, refundableOf, refundOf} from './refundAmount';

export interface MarkAsData {
  payment: InvoicePaymentRecord;
  origin: UpdatePaymentOrigin;
  markAsType: EmarkAsType;
  flowId?: string | null;
}

const {_LOAD, _ACTION} = ANALYTICS_EVENT_NAMES;
/**
 * Added to all three events of the confirmation, so they can be matched.
 */
const NO_SESSION = {session_status: 'not_set'};

/**
 * After the payment, a session is scheduled as soon as the client selects its time. So the member has to confirm this
 * if the client hasn't selected one yet.
 */
const askBeforeBooking = (onSubmit: () => void) =>
  ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.WorkspaceDeleteConfirmation},
    {
      title: 'Mark payment as paid?',
      subtitle: 'Marking a payment as paid will schedule the session immediately once your client will select a slot.',
      submitButtonText: 'MARK AS PAID',
      cancelButtonText: 'CANCEL',
      analytics: {
        mainEvent: _LOAD,
        pageName: ANALYTICS_PAGES._BUILDER,
        eventName: 'mark_as_paid_confirmation',
        props: NO_SESSION,
      },
      onSubmit() {
        trackAction('confirm_mark_as_paid', NO_SESSION);
        onSubmit();
      },
      onCancel: () => trackAction('cancel_mark_as_paid', NO_SESSION),
      onClose: NavigationAdapter.dismissOverlay,
    },
  );

/**
 * Without a flow id or a scheduler the answer is false, and the payment is marked without the
 * extra question.
 */
function hasOpenScheduler(flowId?: string | null) {
  const scheduler = flowId ? FlowController.getSchedulerContainer(flowId) : undefined;
  return (scheduler?.value as {status?: string} | undefined)?.status === 'default';
}

export function useMarkAsPaidOrRefundedViewController(componentId: string, data: MarkAsData) {
  const {payment, origin, markAsType, flowId} = data;
  const {sheetProps, close, answer} = useOverlaySheet(componentId);
  const isRefund = markAsType === EmarkAsType._REFUNDED;
  // For a payment of 250.3 with 100.1 already refunded this is 150.2, which is both the limit and
  // the amount that the form starts with.
  const refundable = refundableOf(payment);

  const [method, setMethod] = useState<EPaymentMethodTab>(EPaymentMethodTab.CASH);
  const [note, setNote] = useState('');
  const [madeOn, setMadeOn] = useState(() => new Date());
  // Only the first render uses this value, so a later change of the payment doesn't overwrite what
  // the member has typed.
  const [refundText, setRefundText] = useState(() => plainPrice(refundable));
  /** Errors are only shown after the member has tried to submit the form. */
  const [isChecked, setChecked] = useState({note: false, amount: false});

  const isOther = method === EPaymentMethodTab.OTHER;
  // Is undefined for an empty or unreadable text, for zero and for more than the rest, so
  // lacksAmount covers all of these with one message.
  const refund = refundOf(refundText, refundable);
  // The note is required for the method OTHER only. The other methods describe themselves through
  // chargeDescription.
  const lacksNote = isOther && !note;
  const lacksAmount = isRefund && refund === undefined;

  // Doesn't check the fields itself, so it may only be called through submit.
  const send = answer(() => {
    const date = formatWithPattern(madeOn, DateFormats.MONTH_DATE_YEAR_FORMAT);
    // The text of the note is private, and isn't part of the analytics.
    const properties = {type: method, ...(isOther && {other: 'yes'})};
    if (isRefund) {
      QNAnalyticsController.newTrackWithProperties(_ACTION, 'mark_as_refunded', properties);
      // refundedAmount is this refund alone, and earlier ones go into refundedBefore. Refunding 50
      // after an earlier 100.1 sends 50 and 100.1, not 150.1.
      const refunded = {
        expectedToBeCharged: false,
        refundedAmount: refund,
        refundedBefore: payment.refundedAmount,
        chargeDescription: method,
        refundDate: date,
      };
      // A note that was typed before switching from OTHER to another method stays in the state,
      // but isn't sent.
      const record = {...refunded, ...(isOther && {refundNotes: note})};
      InvoicePaymentsScheduleController.updatePaymentMarkAsRefunded(payment.blockId, record, origin);
    } else {
      QNAnalyticsController.newTrackWithProperties(_ACTION, 'mark_as_paid', properties);
      const record = {chargeDate: date, chargeDescription: method, ...(isOther && {chargeNotes: note})};
      InvoicePaymentsScheduleController.updatePaymentMAP(payment.blockId, record, origin);
    }
  });
  const submit = () => {
    // The new state only shows in the next render, so the check below uses the values of this
    // render and not isChecked.
    setChecked({note: true, amount: true});
    if (!lacksNote && !lacksAmount) send();
  };

  return {
    sheetProps,
    close,
    isRefund,
    method,
    setMethod,
    isOther,
    note,
    hasNoteError: isChecked.note && lacksNote,
    // The note is set only here, so neither the field nor the record ever contains a backslash.
    onChangeNote(text: string) {
      setNote(text.replaceAll('\\', ''));
    },
    madeOn,
    setMadeOn,
    refundText,
    refundError: isChecked.amount && lacksAmount ? `Enter an amount of up to ${plainPrice(refundable)}` : undefined,
    originalPayment: originalPayment(payment),
    onChangeRefund(typed: string) {
      // The current text is passed along because it has to stay when the new one has a third
      // decimal: $74.55 remains when $74.555 is typed.
      setRefundText(nextRefundText(refundText, typed));
      // Hides the amount error while the member corrects it, until the next submit. The note's
      // flag is kept, as its error goes away once there is a text.
      setChecked({...isChecked, amount: false});
    },
    price: isRefund ? (refund === undefined ? refundText : plainPrice(refund)) : plainPrice(payment.amount),
    // Refunds never need the confirmation. For a payment with an open scheduler, the fields are
    // checked after the member has confirmed, since submit runs as the callback.
    onSubmit: () => (!isRefund && hasOpenScheduler(flowId) ? void askBeforeBooking(submit) : submit()),
  };
}
