/**
 * Ids of the top bar buttons that `showOpportunity` sets.
 */
export const FULL_VIEW_BUTTONS = {
  close: 'close.iso.modal',
  more: 'more.options.iso.modal',
  share: 'share.from.iso.modal',
} as const;
