/**
 * Counterpart of LOG_IN_ROOT; the strings differ by a few letters, so compare the whole value.
 */
export const LOG_OUT_ROOT = 'logOutRoot';
