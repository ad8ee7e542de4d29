/**
 * Holds the string values for cards, transactions and payment methods as plain constant objects.
 * `as const` gives each value its literal type, so a comparison with a misspelled value can be
 * caught by the compiler, but the objects are not frozen at runtime.
 */
export const DebitCardType = {
  BUSINESS: 'businessDebitCard',
  BUSINESS_VIRTUAL: 'businessVirtualDebitCard',
  INDIVIDUAL: 'individualDebitCard',
  INDIVIDUAL_VIRTUAL: 'individualVirtualDebitCard',
} as const;

/**
 * These values begin with a capital letter, unlike the card types above. Comparisons are
 * case-sensitive, so the spelling must stay exact.
 */
export const DebitCardStatus = {
  ACTIVE: 'Active',
  INACTIVE: 'Inactive',
  STOLEN: 'Stolen',
  LOST: 'Lost',
  FROZEN: 'Frozen',
  CLOSED_BY_CUSTOMER: 'ClosedByCustomer',
  SUSPECTED_FRAUD: 'SuspectedFraud',
} as const;

/**
 * parseServerTransaction passes on a transaction's `type` without checking it against this list,
 * so code that branches on these values needs a case for unknown ones.
 */
export const TransactionType = {
  ORIGINATED_ACH: 'originatedAchTransaction',
  RECEIVED_ACH: 'receivedAchTransaction',
  RETURNED_ACH: 'returnedAchTransaction',
  RETURNED_RECEIVED_ACH: 'returnedReceivedAchTransaction',
  DISHONORED_ACH: 'dishonoredAchTransaction',
  WIRE: 'wireTransaction',
  BOOK: 'bookTransaction',
  PURCHASE: 'purchaseTransaction',
  ATM: 'atmTransaction',
  FEE: 'feeTransaction',
  INTEREST: 'interestTransaction',
  CARD_REVERSAL: 'cardReversalTransaction',
  CARD: 'cardTransaction',
  RELEASE: 'releaseTransaction',
  ADJUSTMENT: 'adjustmentTransaction',
  DISPUTE: 'disputeTransaction',
  CHECK_DEPOSIT: 'checkDepositTransaction',
  RETURNED_CHECK_DEPOSIT: 'returnedCheckDepositTransaction',
  PAYMENT_ADVANCE: 'paymentAdvanceTransaction',
  REPAID_PAYMENT_ADVANCE: 'repaidPaymentAdvanceTransaction',
  CHARGEBACK: 'chargebackTransaction',
  REWARD: 'rewardTransaction',
  PAYMENT_CANCELED: 'paymentCanceledTransaction',
} as const;

export const TransactionDirection = {CREDIT: 'Credit', DEBIT: 'Debit'} as const;

export const PaymentMethod = {
  MANUAL: 'MANUAL',
  SWIPE: 'SWIPE',
  CONTACTLESS: 'CONTACTLESS',
  CHIP_AND_PIN: 'CHIP_AND_PIN',
  STORED: 'STORED',
  OTHER: 'OTHER',
} as const;
