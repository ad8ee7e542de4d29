/** Labels of the tabs, and what a block keeps as its `padding_y`. */
export const PADDING_OPTIONS = {
  S: 's',
  M: 'm',
  L: 'l',
  Custom: 'custom',
} as const;
