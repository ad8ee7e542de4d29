/**
 * Lists the reasons for archiving a project. `type` is the fixed identifier and `text` the wording
 * to show, so 'NoResponse' reads "No response"; rewording `text` leaves the identifier unchanged.
 */
export const ARCHIVE_REASONS = [
  {type: 'Completed', text: 'Project completed'},
  {type: 'NoResponse', text: 'No response'},
  {type: 'Unavailable', text: 'Unavailable'},
  {type: 'COVID-19', text: 'COVID-19'},
  {type: 'OutsideBudget', text: 'Outside budget'},
  {type: 'NotGoodFit', text: 'Not a good fit'},
  {type: 'LostToCompetitor', text: 'Lost to competitor'},
  {type: 'ProjectWasCancelled', text: 'Project was cancelled'},
  {type: 'ProposalExpired', text: 'Proposal expired'},
  {type: 'Duplicate', text: 'Duplicate'},
  {type: 'Spam', text: 'Spam'},
  {type: 'Other', text: 'Other'},
] as const;
