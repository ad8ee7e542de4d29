/**
 * Names the keyboard types as React Native's `keyboardType` property expects them.
 */
export const KEYBOARD_TYPES = {
  _DEFAULT: 'default',
  _NUMBER_PAD: 'number-pad',
  _DECIMAL_PAD: 'decimal-pad',
  _NUMERIC: 'numeric',
  _EMAIL_ADDRESS: 'email-address',
  _PHONE_PAD: 'phone-pad',
} as const;
