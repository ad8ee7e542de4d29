import type {PaymentRecord} from './receivedPayment';

/** Whether the member can get an instant deposit. The analytics use these numbers, so they must not change. */
export const PAYMENT_STATE = {
  NOT_SET: 0,
  NO_DEBIT_CARD_DEFAULT: 1,
  NO_DEBIT_CARD_ADD: 2,
  DEBIT_CARD_TOO_LATE: 4,
  DEBIT_CARD_ELIGIBLE: 5,
  DEBIT_CARD_INITIATED: 6,
} as const;
type PaymentState = (typeof PAYMENT_STATE)[keyof typeof PAYMENT_STATE];

/** `hasDebitCard` is `undefined` if this isn't known. The member is then not asked to add a card. */
export function paymentStateOf(payment: PaymentRecord, hasDebitCard?: boolean): PaymentState {
  if (payment.isPaidAndInstant) return PAYMENT_STATE.DEBIT_CARD_INITIATED;
  if (!payment.allowChargedInstantPayout) return PAYMENT_STATE.NO_DEBIT_CARD_DEFAULT;
  if (hasDebitCard) {
    return (payment.secondsLeftForInstantDepositing ?? 0) > 0
      ? PAYMENT_STATE.DEBIT_CARD_ELIGIBLE
      : PAYMENT_STATE.DEBIT_CARD_TOO_LATE;
  }
  return hasDebitCard === false ? PAYMENT_STATE.NO_DEBIT_CARD_ADD : PAYMENT_STATE.NO_DEBIT_CARD_DEFAULT;
}

/** Returns the tip, or `undefined` if it's less than a cent. */
export function tipOf({tipPaid, tipAmount}: PaymentRecord) {
  const tip = Number.parseFloat(String(tipPaid ?? tipAmount));
  return Math.abs(tip) >= 0.01 ? tip : undefined;
}
