/**
 * Names stage types by themselves; 'meeting' and 'other' are not among them.
 */
export const PIPELINE_STAGES_TYPES = {
  inquiry: 'inquiry',
  followup: 'followup',
  sent: 'sent',
  signed: 'signed',
  paid: 'paid',
  inprogress: 'inprogress',
  closed: 'closed',
} as const;
