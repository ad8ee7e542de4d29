/**
 * Date pattern for notes, giving text such as "Mar 4, 2:05pm"; it has no year, so dates a year
 * apart look alike.
 */
export const TIME_FORMAT = {
  _NOTES: 'MMM D, h:mma',
} as const;
