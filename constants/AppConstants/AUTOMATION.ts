/**
 * Holds the identifier of the automation that answers an inquiry with a thank-you.
 */
export const AUTOMATION = {
  _INQUIRY_REPLY_THANK_YOU: 'inquiry_reply_thank_you',
} as const;
