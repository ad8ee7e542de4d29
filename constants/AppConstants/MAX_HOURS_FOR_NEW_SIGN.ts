/**
 * Gives the limit in hours, so 48 means two days; convert before comparing with a difference in
 * milliseconds.
 */
export const MAX_HOURS_FOR_NEW_SIGN = 48;
