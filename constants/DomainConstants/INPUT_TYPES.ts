/**
 * Tells numeric input from text input by a string value.
 */
export const INPUT_TYPES = {
  _NUMBER: 'number',
  _TEXT: 'text',
} as const;
