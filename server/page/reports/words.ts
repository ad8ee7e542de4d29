/**
 * Puts payment codes into the tones and words that the page shows.
 */
const TONES: Record<string, 'done' | 'alarm'> = {PAID: 'done', OVERDUE: 'alarm', FAILED: 'alarm', DISPUTE: 'alarm'};

export const toneOf = (paymentStatus: string) => TONES[paymentStatus] ?? 'quiet';

const METHODS: Record<string, string> = {credit_card: 'Credit card', bank_account: 'Bank transfer'};

export function formatPaymentMethod(method: string | null | undefined) {
  if (!method) return '';
  // A method that isn't listed only gets a capital: “cash” becomes “Cash”.
  return METHODS[method] ?? method.charAt(0).toUpperCase() + method.slice(1);
}
