/**
 * Names the idle, loading and error states of a screen.
 */
export const SCREEN_STATES = {
  _IDLE: 'idle',
  _LOADING: 'loading',
  _ERROR: 'error',
} as const;
