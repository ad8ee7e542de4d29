/*
 * Works out the rows of a payment's options sheet. `byStatus` maps a status to an ordered list of
 * small builders, and `optionsFor` runs them on the payment, so that a title can contain its
 * amount or name.
 */
import {formatPriceWithCurrency} from '@/core/common/money';
import type {ListedPayment} from './ListedPayment';

interface PaymentOption {
  title: string;
  icon: string;
  opensReceipt?: boolean;
}

type OptionFor = (payment: ListedPayment) => PaymentOption;

const markAsPaid: OptionFor = ({amount, currencySymbol}) => ({
  title: `Mark ${formatPriceWithCurrency(amount, currencySymbol)} as paid`,
  icon: 'dollar',
});
/**
 * The one builder that sets `opensReceipt`, which is what makes its row tappable in the sheet.
 */
const viewReceipt: OptionFor = ({title}) => ({title: `View ${title} receipt`, icon: 'invoice', opensReceipt: true});
const details: OptionFor = () => ({title: 'View full payment details', icon: 'info'});
const refund: OptionFor = () => ({title: 'Refund a custom amount', icon: 'refund'});
const markAsRefunded: OptionFor = () => ({title: 'Mark  as refunded', icon: 'dollar'});
const undo: OptionFor = () => ({title: 'Undo mark as paid', icon: 'undo'});

const PAID = [viewReceipt, refund, markAsRefunded, details];
const REFUNDED = [viewReceipt, details];

/**
 * The order here is the order on screen: 'refunded' gives the receipt first, then the details.
 */
const byStatus: Record<string, OptionFor[] | undefined> = {
  unpaid: [markAsPaid, details],
  paid: PAID,
  partially_refunded: PAID,
  refunded: REFUNDED,
  marked_as_paid: [viewReceipt, undo, markAsRefunded, details],
  marked_as_refunded: REFUNDED,
};

/**
 * A missing status, or one that `byStatus` doesn't list, gives an empty array and so a sheet
 * without option rows.
 */
export const optionsFor = (payment: ListedPayment) =>
  (byStatus[payment.status ?? ''] ?? []).map(option => option(payment));
