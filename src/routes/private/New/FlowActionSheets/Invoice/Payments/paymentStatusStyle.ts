/*
 * Chooses the color and weight of a payment's status text from a table that groups the statuses by
 * color.
 */
import {Colors} from '@/constants/Colors';
import {PaymentStatusType} from '@/constants/InvoiceEnums';

const {DISPUTE, OVERDUE, FAILED, REFUNDING, PROCESSING, PAID, FULL_REFUND, PARTIALLY_REFUNDED} = PaymentStatusType;
const {DISPUTE_PENDING, DISPUTE_RESERVED, DISPUTE_WON, DISPUTE_LOST, DISPUTE_PARTIALLY_WON} = PaymentStatusType;

const looks: [color: string, statuses: readonly string[]][] = [
  [Colors._QUILLNEST_RED, [DISPUTE, OVERDUE, FAILED]],
  [Colors.ORANGE._FOUR, [REFUNDING, PROCESSING]],
  [Colors.GREEN._ONE, [PAID]],
  [Colors.GREY._EIGHT, [FULL_REFUND, PARTIALLY_REFUNDED]],
  [Colors.BLUE._THREE, [PaymentStatusType.PENDING_REFUND]],
  [Colors.GREY._TWO, [DISPUTE_PENDING, DISPUTE_RESERVED, DISPUTE_WON, DISPUTE_LOST, DISPUTE_PARTIALLY_WON]],
];

/** Payments that are still to come have a plain grey status. All other statuses are bold and colored. */
export function getPaymentStatusStyle(status: string) {
  // The first group with the status wins. A status that is in no group, including an unknown one,
  // finds no color and gets the plain style, so a new status has to be added to a group to stand
  // out.
  const color = looks.find(([, statuses]) => statuses.includes(status))?.[0];
  return color ? ({color, fontWeight: 'bold'} as const) : ({color: Colors.GREY._THREE, fontWeight: '400'} as const);
}
