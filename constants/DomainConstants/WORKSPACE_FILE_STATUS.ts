/** In the order in which a classic document reaches them. */
export const WORKSPACE_FILE_STATUS = [
  {type: 'new_workspace_create', cd: 0, translationEntry: '_NEW_WORKSPACE_CREATE_'},
  {type: 'welcome_email_sent', cd: 1, translationEntry: '_WELCOME_EMAIL_SENT_'},
  {type: 'welcome_brochure_seen', cd: 2, translationEntry: '_WELCOME_BROCHURE_SEEN_'},
  {type: 'questionnaire_seen', cd: 3, translationEntry: '_QUESTIONNAIRE_SEEN_'},
  {type: 'questionnaire_answered', cd: 4, translationEntry: '_QUESTIONNAIRE_ANSWER_'},
  {type: 'proposal_created', cd: 5, translationEntry: '_PROPOSAL_CREATED_'},
  {type: 'proposal_sent', cd: 6, translationEntry: '_PROPOSAL_SENT_'},
  {type: 'proposal_brochure_seen', cd: 7, translationEntry: '_PROPOSAL_BROCHURE_SEEN_'},
  {type: 'proposal_seen', cd: 8, translationEntry: '_PROPOSAL_SEEN_'},
  {type: 'agreement_seen', cd: 9, translationEntry: '_AGREEMENT_SEEN_'},
  {type: 'agreement_signed', cd: 10, translationEntry: '_AGREEMENT_SIGNED_'},
  {type: 'payments_seen', cd: 11, translationEntry: '_PAYMENTS_SEEN_'},
  {type: 'retainer_paid', cd: 12, translationEntry: '_RETAINER_PAID_'},
  {type: 'payment_done', cd: 13, translationEntry: '_PAYMENT_DONE_'},
] as const;
