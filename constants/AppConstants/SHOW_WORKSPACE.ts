/**
 * Describes how a workspace is shown and, under OPENED_ON, which of its three tabs comes first.
 */
export const SHOW_WORKSPACE = {
  _PUSH: 'push',
  OPENED_ON: {
    _FEED: 'feed',
    _DETAILS: 'details',
    _FILES: 'files',
  },
} as const;
