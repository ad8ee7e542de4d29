/** The keys are labels of tabs, the values are stored as a block's `padding_y`. */
export const PADDING_OPTIONS = {
  S: 's',
  M: 'm',
  L: 'l',
  Custom: 'custom',
} as const;
