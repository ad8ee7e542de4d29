/**
 * Names animations by the feature that plays them, as plain strings that must match exactly,
 * hyphens included.
 */
export const ANIMATION = {
  LOGIN: {_NEW_BRAND: 'new-brand'},
  LEAD_FORMS: {_TOGGLE: 'lead-forms-toggle'},
} as const;
