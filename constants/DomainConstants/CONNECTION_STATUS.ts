/**
 * Names the states of a connection; `_APPROVE` has the value 'needs_response'.
 */
export const CONNECTION_STATUS = {
  _NOT_CONNECTED: 'not_connected',
  _REQUESTED: 'requested',
  _CONNECTED: 'connected',
  _IGNORED: 'ignored',
  _APPROVE: 'needs_response',
  _MYSELF: 'myself',
} as const;
