const TONES: Record<string, 'done' | 'alarm'> = {PAID: 'done', OVERDUE: 'alarm', FAILED: 'alarm', DISPUTE: 'alarm'};

/** How a payment's status is highlighted. */
export const toneOf = (paymentStatus: string) => TONES[paymentStatus] ?? 'quiet';

const METHODS: Record<string, string> = {credit_card: 'Credit card', bank_account: 'Bank transfer'};

/** How a payment was made, as clients and members read it. */
export function formatPaymentMethod(method: string | null | undefined) {
  if (!method) return '';
  return METHODS[method] ?? method.charAt(0).toUpperCase() + method.slice(1);
}
