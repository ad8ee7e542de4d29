/**
 * Numeric code for the circular progress display; SPINNER is 1, and the two must stay different.
 */
export const PROGRESS_CIRCLE = 2;
