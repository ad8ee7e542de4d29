/** Labels of the tabs, and what a layout keeps as its `content_width`. */
export const CONTENT_WIDTH_OPTIONS = {
  S: 's',
  M: 'm',
  L: 'l',
} as const;
