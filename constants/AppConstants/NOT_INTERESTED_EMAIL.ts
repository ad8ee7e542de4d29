/**
 * Describes the default reply for turning down an inquiry. The values wrapped in triple
 * underscores are markers to be replaced by real names; one left in place would be shown as it
 * stands.
 */
export const NOT_INTERESTED_EMAIL = {
  _ID: '0000000notInterestedEmail',
  _SUBJECT: "Sorry, I'm unavailable...",
  _TITLE: 'Unavailable (default)',
  _RECIPIENT_NAME: '___recipient___',
  _SENDER_NAME: '___sender___',
  _COMPANY_NAME: '___company___',
} as const;
