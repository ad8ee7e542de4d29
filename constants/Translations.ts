/**
 * Holds the English error texts for the email, password, company and name fields. The password
 * text states the length of 8 in words of its own, so it has to be edited whenever that
 * requirement changes.
 */
export const Translations = {
  ERRORS: {
    _REQUIRED_EMAIL_MISSING: 'Check you entered the email address correctly and try again.',
    _EMAIL_INVALID: 'Invalid email address',
    _REQUIRED_PASSWORD_MISSING: 'Please fill in your password',
    _PASSWORD_STRENGTH: 'Please fill in an 8 character password',
    _REQUIRED_COMPANY_MISSING: 'Please fill in your company name',
    _REQUIRED_FULL_NAME_MISSING: 'Please fill in your full name',
  },
} as const;
