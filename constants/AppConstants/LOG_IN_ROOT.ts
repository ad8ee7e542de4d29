/**
 * Identifies one of two roots; it has to stay different from LOG_OUT_ROOT for the two to be told
 * apart.
 */
export const LOG_IN_ROOT = 'logInRoot';
