/**
 * Tells event details from inquiry details by a camel-case string.
 */
export const DETAILS = {
  _EVENT_DETAILS: 'eventDetails',
  _INQUIRY_DETAILS: 'inquiryDetails',
} as const;
