/** The keys are labels of tabs, the values are stored as a layout's `content_width`. */
export const CONTENT_WIDTH_OPTIONS = {
  S: 's',
  M: 'm',
  L: 'l',
} as const;
