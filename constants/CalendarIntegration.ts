/** Whether there are calendars from one source, such as Google. `_UNDEFINED` until the app has tried to load them. */
export const CalendarIntegration = {
  _UNDEFINED: 'undefined',
  _SUPPORTED: 'supported',
  _NOT_SUPPORTED: 'not_supported',
} as const;
