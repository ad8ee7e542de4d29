/**
 * Lists the kinds of feed items with their numeric codes and whether they are supported. The codes
 * have gaps, so never use the index as `cd`: 'reschedule_project_email' is at index 9 but has code
 * 12.
 */
export const FEED_ITEM_TYPES = [
  {type: 'workspace_email', cd: 0, supported: true},
  {type: 'workspace_file_email', cd: 1, supported: true},
  {type: 'workspace_message', cd: 2, supported: true},
  {type: 'activity', cd: 3, supported: true},
  {type: 'feed_message', cd: 4, supported: true},
  {type: 'file_comment_message', cd: 5, supported: false},
  {type: 'generic_message', cd: 6, supported: false},
  {type: 'lead', cd: 7, supported: false},
  {type: 'preferred_vendors_list', cd: 8, supported: false},
  {type: 'reschedule_project_email', cd: 12, supported: true},
  {type: 'workspace_flow_email', cd: 14, supported: true},
  {type: 'new_inquiry', cd: 15, supported: true},
] as const;
