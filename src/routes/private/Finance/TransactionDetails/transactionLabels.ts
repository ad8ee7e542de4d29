/*
 * Maps the type and the payment method of finance records to the words that members read, for
 * example 'CHIP_AND_PIN' to 'Chip and pin'. A value without an entry gives undefined, and the
 * details then show an empty text.
 */
import {PaymentMethod, TransactionType} from '@/controllers/Finance/FinanceTypes';

/**
 * Keyed by plain string, so TypeScript doesn't report a type that has no entry here. `undefined`
 * in the value type reminds callers that a lookup may find nothing.
 */
export const typeLabels: Record<string, string | undefined> = {
  [TransactionType.ORIGINATED_ACH]: 'Originated ACH',
  [TransactionType.RECEIVED_ACH]: 'Received ACH',
  [TransactionType.RETURNED_ACH]: 'Returned ACH',
  [TransactionType.RETURNED_RECEIVED_ACH]: 'Returned Received ACH',
  [TransactionType.DISHONORED_ACH]: 'Dishonored ACH',
  [TransactionType.WIRE]: 'Wire',
  [TransactionType.BOOK]: 'Book',
  [TransactionType.PURCHASE]: 'Purchase',
  [TransactionType.ATM]: 'ATM',
  [TransactionType.FEE]: 'Fee',
  [TransactionType.INTEREST]: 'Interest',
  [TransactionType.CARD_REVERSAL]: 'Card Reversal',
  [TransactionType.CARD]: 'Card',
  [TransactionType.RELEASE]: 'Release',
  [TransactionType.ADJUSTMENT]: 'Adjustment',
  [TransactionType.DISPUTE]: 'Dispute',
  [TransactionType.CHECK_DEPOSIT]: 'Check Deposit',
  [TransactionType.RETURNED_CHECK_DEPOSIT]: 'Returned Check Deposit',
  [TransactionType.PAYMENT_ADVANCE]: 'Payment Advance',
  [TransactionType.REPAID_PAYMENT_ADVANCE]: 'Repaid Payment Advance',
  [TransactionType.CHARGEBACK]: 'Chargeback',
  [TransactionType.REWARD]: 'Reward',
  [TransactionType.PAYMENT_CANCELED]: 'Payment Canceled',
};

export const methodLabels: Record<string, string | undefined> = {
  [PaymentMethod.MANUAL]: 'Manual',
  [PaymentMethod.SWIPE]: 'Swipe',
  [PaymentMethod.CONTACTLESS]: 'Contactless',
  [PaymentMethod.CHIP_AND_PIN]: 'Chip and pin',
  [PaymentMethod.STORED]: 'Stored',
  [PaymentMethod.OTHER]: 'Other',
};
