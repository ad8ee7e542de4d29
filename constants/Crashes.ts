/**
 * Keeps identifiers for known crashes. Use the values, not the keys, since some differ in
 * punctuation or suffix.
 */
export const Crashes = {
  JIRA_ISSUES: {
    _MOBILE_3054: '_MOBILE_3054',
    _MOBILE_3907: '_MOBILE_3907.1',
    _MOBILE_3201: '_MOBILE_3201',
    MOBILE_3908: 'MOBILE_3908',
    _MOBILE_4264: '_MOBILE_4264',
    _MOBILE_4427: '_MOBILE-4427',
    _COMPOSER_ATTACHMENTS: 'composer_attachments',
  },
} as const;
