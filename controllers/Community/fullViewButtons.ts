/** The ids of the buttons in the top bar of a post. */
export const FULL_VIEW_BUTTONS = {
  close: 'close.iso.modal',
  more: 'more.options.iso.modal',
  share: 'share.from.iso.modal',
} as const;
