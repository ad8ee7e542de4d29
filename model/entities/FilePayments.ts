/*
 * Answers questions about the payments, items and price of a file. Payments exist twice: in this
 * version of the file and in the active content of `fileVersionContainer`, and the methods with
 * "Active" in their names that return payments, counts or positions read the second. Prices and
 * items come from `vendorProposal`. Any of these sources may be missing, so the methods return a
 * fallback instead of throwing.
 */
import {AUTO_PAYMENT_STATUS} from '@/constants/AppConstants/AUTO_PAYMENT_STATUS';
import {CommonUtils} from '@/core/CommonUtils';
import {roundTo} from '@/core/common/numbers';
import {FileProgress} from './FileProgress';
import type {NonRealmPayment} from './NonRealmPayment';
import {paymentFields} from './paymentFields';

/**
 * Typed as `unknown`, so that `includes` accepts whatever status the plan has, even undefined.
 */
const AUTO_PAYMENT_ON: readonly unknown[] = [AUTO_PAYMENT_STATUS._ACTIVE, AUTO_PAYMENT_STATUS._PENDING_APPROVAL];
const PAYMENT_FIELDS = Object.keys(paymentFields) as (keyof typeof paymentFields)[];

/** If the payments or items aren't loaded yet, their number is -1. */
export class FilePayments extends FileProgress {
  getPayments() {
    return this.paymentsContainer?.payments ?? [];
  }

  private get activePlan() {
    return this.fileVersionContainer?.activeContent?.paymentsContainer;
  }

  /**
   * Returns undefined without an active plan, whereas `getPayments` returns an empty list.
   */
  getActivePayments() {
    return this.activePlan?.payments;
  }

  getNumberOfPayments() {
    return this.paymentsContainer?.getNumberOfPayments() ?? -1;
  }

  getNumberOfActivePayments() {
    return this.activePlan?.getNumberOfPayments() ?? -1;
  }

  getPaymentByIndex(index: number): NonRealmPayment | undefined {
    return this.getPayments()[index];
  }

  getPaymentByInvoice(invoiceId: string) {
    return this.getPayments().find(({invoice}) => invoice === invoiceId);
  }

  getActiveVersionPayment(invoiceId: string) {
    return this.getActivePayments()?.find(({invoice}) => invoice === invoiceId);
  }

  getPaymentIndex(invoiceId: string) {
    return this._getPaymentIndex(invoiceId, this.getPayments(), this.getNumberOfPayments());
  }

  getActivePaymentIndex(invoiceId: string) {
    return this._getPaymentIndex(invoiceId, this.getActivePayments(), this.getNumberOfActivePayments());
  }

  /** Counted from 1, or -1 if it isn't in the list. */
  _getPaymentIndex(invoiceId: string, payments: readonly NonRealmPayment[] = [], count = payments.length) {
    // A count of -1 becomes 0, so nothing is searched. Passed on as it is, `slice(0, -1)` would
    // search all but the last payment. With a count of 3, a match at index 1 gives position 2.
    const index = payments.slice(0, Math.max(0, count)).findIndex(({invoice}) => invoice === invoiceId);
    return index < 0 ? -1 : index + 1;
  }

  /** Taken from this version of the file, or else from the version that the client sees. */
  getPaymentAndExtraDataById(invoiceId: string, paymentMethodType?: string) {
    // Decides the source once for the payment, its position and the total, so that "2 of 3" never
    // mixes two versions.
    const isInWork = Boolean(this.getPaymentByInvoice(invoiceId));
    const payment = isInWork ? this.getPaymentByInvoice(invoiceId) : this.getActiveVersionPayment(invoiceId);
    if (!payment) return undefined;
    // Copies the listed fields into a plain object. `paymentMethodType` comes last, so the
    // argument wins over a copied field of that name.
    return {
      paymentContainer: {
        payment: {...Object.fromEntries(PAYMENT_FIELDS.map(name => [name, payment[name]])), paymentMethodType},
        paymentIndex: isInWork ? this.getPaymentIndex(invoiceId) : this.getActivePaymentIndex(invoiceId),
        totalPayments: isInWork ? this.getNumberOfPayments() : this.getNumberOfActivePayments(),
      },
      eventName: this.event?.eventName,
      username: this.getUserNameFromPayment(payment),
    };
  }

  getUserNameFromPayment({paymentMethod}: Pick<NonRealmPayment, 'paymentMethod'>) {
    if (!paymentMethod) return '';
    // An empty name also falls through to the full name of the user who owns the payment method,
    // and then to an empty text.
    return paymentMethod.name || (this.users?.find(({id}) => id === paymentMethod.userId)?.fullName ?? '');
  }

  isRecurringPaymentActive() {
    return this.isRecurringPayment() && Boolean(this.paymentsContainer?.isRecurringPaymentActive(this));
  }

  isRecurringPaymentCanceled() {
    return this.isRecurringPayment() && Boolean(this.paymentsContainer?.recurringPayment?.isCanceled());
  }

  isAutoPaymentEnabled() {
    return AUTO_PAYMENT_ON.includes(this.paymentsContainer?.autoPayment?.status);
  }

  /** The difference between the sum of all payments and the total price of the file. */
  getPricingSubtractObject() {
    // Tips and refunds don't count towards the price: a payment of 110 with a tip of 10 and a
    // refund of 20 adds 80.
    const planned = this.getPayments().reduce(
      (sum, {grandTotal, tipPaid, refundData}) =>
        sum + (grandTotal ?? 0) - (tipPaid ?? 0) - (refundData?.refundedAmount ?? 0),
      0,
    );
    // Rounding removes the tiny remainders of decimal sums, which would otherwise count as a
    // difference. A missing price counts as 0.
    const difference = roundTo(planned - (this.getTotalPrice() || 0), 2);
    if (difference === 0) return {subtraction: 0};
    // With 150.5 planned for a price of 100, the result is 'more' and the text "50.50". With 80
    // planned, it is 'less' and the number 20.
    return difference > 0
      ? {describingText: 'more', subtraction: difference.toFixed(2)}
      : {describingText: 'less', subtraction: -difference};
  }

  /**
   * The empty text means that there is no proposal or price yet, so check for it before
   * calculating.
   */
  getTotalPrice(): number | '' {
    return this.vendorProposal?.totalPrice ?? '';
  }

  getSubtotalPrice() {
    return this.vendorProposal?.subTotal;
  }

  getItemsPrice() {
    return this.getSubtotalPrice();
  }

  getTotalNumberOfItems() {
    return this.vendorProposal?.getTotalNumberOfItems() ?? -1;
  }

  /** Doesn't count the items in packages. */
  getNumberOfItems() {
    return this.vendorProposal?.getNumberOfItems() ?? -1;
  }

  /**
   * Falls back to 0, not to -1 like the counts of items.
   */
  getNumberOfPackages() {
    return this.vendorProposal?.getNumberOfPackages() ?? 0;
  }

  getPackageContent() {
    return CommonUtils.getPackageContentText(this.getTotalNumberOfItems(), this.getNumberOfPayments());
  }

  getItems() {
    return this.vendorProposal?.getServicesForUi();
  }

  getItemAtPosition(position: number) {
    return this.vendorProposal?.getServiceAtPosition(position);
  }

  hasDiscount() {
    return this.vendorProposal?.hasDiscount() ?? 'none';
  }
}
