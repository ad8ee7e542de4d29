/**
 * Lists the currencies with their symbols; US dollars is the single entry.
 */
export const CURRENCIES = [{code: 'usd', symbol: '$'}] as const;
