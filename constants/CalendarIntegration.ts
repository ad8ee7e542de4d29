/** Whether a source of calendars takes part. Unknown until its check has answered. */
export const CalendarIntegration = {
  _UNDEFINED: 'undefined',
  _SUPPORTED: 'supported',
  _NOT_SUPPORTED: 'not_supported',
} as const;
