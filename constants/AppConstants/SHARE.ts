/**
 * Names what is being shared; 'lead.form' uses a dot where its key has an underscore.
 */
export const SHARE = {
  _PROFILE: 'profile',
  _OPPORTUNITY: 'opportunity',
  _LEAD_FORM: 'lead.form',
} as const;
