interface ChargeBlock {
  readonly payment_method_types?: readonly string[];
  readonly isRecurring?: boolean;
  readonly isRecurringUnderMinimumDays?: boolean;
}

const PAYMENT_METHOD_OPTIONS = [
  {text: 'Credit card & bank transfer', icon: 'card-bank', types: ['credit_card', 'bank_account']},
  {text: 'Credit card only', icon: 'payments', types: ['credit_card']},
  {text: 'Bank transfer only', icon: 'bank', types: ['bank_account']},
];

export type PaymentMethod = (typeof PAYMENT_METHOD_OPTIONS)[number] & {isSelected: boolean; isDisabled: boolean};

/**
 * The payment methods that clients can use. A bank transfer takes too long for a recurring invoice that repeats after a
 * few days.
 */
export function paymentMethods({payment_method_types, isRecurring, isRecurringUnderMinimumDays}: ChargeBlock) {
  const chosen = payment_method_types?.join('&');
  const selected = PAYMENT_METHOD_OPTIONS.find(({types}) => types.join('&') === chosen) ?? PAYMENT_METHOD_OPTIONS[0];
  return PAYMENT_METHOD_OPTIONS.map(
    (option): PaymentMethod => ({
      ...option,
      isSelected: option === selected,
      isDisabled: !!isRecurring && !!isRecurringUnderMinimumDays && option.types.includes('bank_account'),
    }),
  );
}
