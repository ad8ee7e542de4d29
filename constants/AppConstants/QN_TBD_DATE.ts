/**
 * Text used in place of a date that isn't set yet; it doesn't parse as a date, so test for it
 * first.
 */
export const QN_TBD_DATE = 'TBD';
