/*
 * Decides the status of a payment, what has been refunded and which actions are offered for it.
 * The rules that depend on the file get it as an argument, because the payment holds no reference
 * to it. `isOwed` is the basis of both date rules, and `isStatusUnpaid` is what remains when the
 * other statuses don't apply.
 */
import {CommonUtils} from '@/core/CommonUtils';
import {toCents} from '@/core/common/money';
import {daysBetween} from '@/core/date/daysBetween';
import {entityWith} from './base/entityWith';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {NonRealmPaymentMethodManager} from './NonRealmPaymentMethodManager';
import type {NonRealmPaymentsContainer} from './NonRealmPaymentsContainer';
import {paymentFields} from './paymentFields';

/**
 * The parts of a file that the rules need, so a test can pass a small object.
 */
export type PayableFile = {
  isRecurringPayment(): boolean;
  isOwnerMode(): boolean;
  isBooked(): boolean;
  paymentsContainer?: NonRealmPaymentsContainer | null;
};

const NAMED_BY_HAND = ['cash', 'check'];
const UPCOMING_DAYS = 7;

export class NonRealmPayment extends entityWith(paymentFields) {
  protected relate(raw: RawRecord) {
    // A null method is ignored here, so the payment keeps the one it has.
    const method = methodIn(raw);
    if (method) this.paymentMethod = NonRealmPaymentMethodManager.instance.createOrUpdateEntityNew(undefined, method);
  }

  /** The amount that the client pays if they pay now. */
  getAskedTotal() {
    // An asked amount of 0 is used as it is; only null or undefined falls back to the total.
    return this.askedAmount ?? this.grandTotal;
  }

  isStatusPending() {
    return Boolean(this.isPending);
  }

  isStatusPaid() {
    return Boolean(this.isPaid);
  }

  /** A payment of 0 doesn't have to be paid. */
  private isOwed() {
    // An unknown amount counts as owed, since only exactly 0 is excluded.
    return !this.isPaid && this.amount !== 0;
  }

  isStatusOverdue() {
    // Cutting off the fraction gives a full day of grace: 23 hours late is 0 and 24 hours is 1. A
    // missing due date counts as now and is never overdue.
    return this.isOwed() && Math.trunc(daysBetween(this.dueDate ?? new Date(), new Date())) > 0;
  }

  /** Whether the payment is due within the next six days, or was due less than a day ago. After that, it's overdue. */
  isStatusUpcoming(file: PayableFile) {
    if (!this.isOwed() || !file.isBooked()) return false;
    const horizon = new Date();
    horizon.setDate(horizon.getDate() + UPCOMING_DAYS);
    // Counts back from a point seven days ahead. Due in 6 days gives 1, and an hour later gives 0,
    // which is too far away. 23 hours late gives 7, and 24 hours gives 8, which is left to
    // `isStatusOverdue`.
    const days = Math.trunc(daysBetween(this.dueDate ?? new Date(), horizon));
    return days > 0 && days <= UPCOMING_DAYS;
  }

  isStatusUnpaid(file: PayableFile) {
    // An amount of 0 that is neither paid nor pending ends up here.
    return !this.isPaid && !this.isPending && !this.isStatusOverdue() && !this.isStatusUpcoming(file);
  }

  isRefunded() {
    return this.refundData?.isRefunded === true;
  }

  isPendingRefund() {
    return Boolean(this.refundData?.isPending);
  }

  isFullyRefunded() {
    return Boolean(this.refundData?.isRefunded) && this.centsKept() === 0;
  }

  isPartiallyRefunded() {
    return Boolean(this.refundData?.isRefunded) && this.centsKept() > 0;
  }

  private centsKept() {
    // Both sides are rounded to cents before the subtraction. Otherwise 0.1 + 0.2 - 0.3 would
    // leave a tiny rest, and a full refund would look partial.
    return toCents((this.amount ?? 0) + (this.tipPaid ?? 0)) - toCents(this.refundData?.refundedAmount ?? 0);
  }

  allowShowReceipt() {
    return this.isStatusPaid() || this.isStatusPending();
  }

  allowClickToMarkAsPaid() {
    return Boolean(this.allowMarkAsPaid);
  }

  allowClickUndoMarkAsPaid() {
    // Only a payment marked by hand can be undone.
    return this.isStatusPaid() && Boolean(this.isManual);
  }

  allowClickSendReminder() {
    return Boolean(this.allowSendReminder);
  }

  allowEditRecurringPaymentMethod(file: PayableFile) {
    // For the client, while the payment is neither paid nor pending. Without a payments container
    // the answer is false.
    return (
      !file.isOwnerMode() &&
      file.isRecurringPayment() &&
      !this.allowShowReceipt() &&
      Boolean(file.paymentsContainer?.isRecurringPaymentActive(file))
    );
  }

  shouldShowOptions(file: PayableFile) {
    return (
      this.allowShowReceipt() ||
      this.allowClickSendReminder() ||
      this.allowClickToMarkAsPaid() ||
      this.allowEditRecurringPaymentMethod(file)
    );
  }

  getPaymentDescription() {
    const type = this.paymentMethod?.paymentMethodType;
    if (type) return type;
    // The chosen text is used only without a method type, and "shells", for example, becomes
    // "other".
    return NAMED_BY_HAND.includes(this.chargeDescription) ? this.chargeDescription : 'other';
  }

  getPrettyAmount() {
    return CommonUtils.formatPriceWithCurrency(this.amount, '');
  }

  /** The amount including the tip. */
  getPrettyGrandTotal() {
    return CommonUtils.formatPriceWithCurrency(this.grandTotal, '');
  }

  getPrettyVendorTransferAmount() {
    return CommonUtils.formatPriceWithCurrency(this.qnVendorTransferAmount, '');
  }
}

/** Returns the payment method. If the record doesn't have one, creates it from the details of the payer. */
function methodIn(raw: RawRecord): RawRecord | null | undefined {
  const method = readRaw<RawRecord | null>(raw, 'paymentMethod');
  const payer = readRaw<RawRecord>(raw, 'paymentPayerInfo');
  // Undefined means that the record has no such key. A null is returned as it is, even if there
  // are details of the payer.
  if (method !== undefined || !payer) return method;
  // The id comes from the payment's record, the rest from the payer's details.
  return {
    id: readRaw(raw, 'paymentMethodId'),
    paymentMethodType: readRaw(payer, 'paymentMethodType'),
    last4: readRaw(payer, 'paymentMethodLast4'),
    userId: readRaw(payer, 'payerId'),
    paidBy: readRaw(payer, 'payerName'),
  };
}
