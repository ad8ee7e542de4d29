/**
 * Lists the kinds of file a user can start from or find, as lower-case strings to be matched
 * exactly.
 */
export const FILE_STATE = {
  _DRAFT: 'draft',
  _TEMPLATE: 'template',
  _RECENT: 'recent',
  _BLANK: 'blank',
} as const;
