/** The index in this list is the server's `type_cd`. */
export const PIPELINE_STAGES_CD = [
  'inquiry',
  'followup',
  'meeting',
  'sent',
  'signed',
  'paid',
  'inprogress',
  'closed',
  'other',
] as const;
