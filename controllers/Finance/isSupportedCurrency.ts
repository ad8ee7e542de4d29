/**
 * Accepts only these symbols, not codes such as 'USD'; a missing or empty currency gives false.
 */
const SYMBOLS = ['$', 'C$', '€', '£', '₪'];

export const isSupportedCurrency = (currency?: string) => !!currency && SYMBOLS.includes(currency);
