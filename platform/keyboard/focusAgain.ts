import {Keyboard, type TextInput} from 'react-native';

/**
 * Android's back button closes the keyboard, but the field keeps the focus. The keyboard only opens again if the field
 * loses the focus first.
 */
export function focusAgain(field: TextInput) {
  if (!Keyboard.isVisible()) field.blur();
  field.focus();
}
