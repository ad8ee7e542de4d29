export const LoadingStatus = {
  _LOADING: 'loading',
  _IDLE: 'idle',
  _ERROR: 'error',
  _UNSET: 'unset',
} as const;
