/**
 * Numeric answer of someone who declines. It is 2 rather than 0 or false, so a truthiness test
 * would take it for a yes.
 */
export const NO_THANKS = 2;
