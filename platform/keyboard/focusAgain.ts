import {Keyboard, type TextInput} from 'react-native';

/** The back button hides the keyboard and leaves the focus: only a field that takes it anew brings the keyboard back. */
export function focusAgain(field: TextInput) {
  if (!Keyboard.isVisible()) field.blur();
  field.focus();
}
