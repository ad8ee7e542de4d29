/**
 * Numeric code for the spinner, the alternative to PROGRESS_CIRCLE with its value 2.
 */
export const SPINNER = 1;
