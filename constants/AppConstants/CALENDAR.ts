/**
 * Lists the states of calendar permission; 'undetermined' is separate from 'denied', so a check
 * for one misses the other.
 */
export const CALENDAR = {
  _AUTHORIZED: 'authorized',
  _DENIED: 'denied',
  _RESTRICTED: 'restricted',
  _UNDETERMINED: 'undetermined',
} as const;
