/** `name` is the name that the server uses. */
export const PIPELINE_STAGES = [
  {name: '_INQUIRY_', displayName: 'Inquiry'},
  {name: '_FOLLOW_UP_', displayName: 'Follow Up'},
  {name: '_MEETING_', displayName: 'Meeting'},
  {name: '_PROPOSAL_SENT_', displayName: 'Proposal Sent'},
  {name: '_PROPOSAL_SIGNED_', displayName: 'Proposal Signed'},
  {name: '_CONTRACT_SIGNED_', displayName: 'Contract Signed'},
  {name: '_RETAINER_PAID_', displayName: 'Retainer Paid'},
  {name: '_PLANNING_', displayName: 'Planning'},
  {name: '_CLOSED_', displayName: 'Completed'},
] as const;
