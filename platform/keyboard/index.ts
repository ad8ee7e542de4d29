import {Keyboard, TextInput} from 'react-native';
import type {KeyboardChange, KeyboardEventName} from './types';

const NAMES: KeyboardEventName[] = ['keyboardWillShow', 'keyboardWillHide', 'keyboardDidShow', 'keyboardDidHide'];

/** For scrolling forms: a drag puts the keyboard away. */
export const KEYBOARD_ON_DRAG = 'on-drag';

export const dismissKeyboard = () => Keyboard.dismiss();

/** The field that is typed into. */
export const fieldInUse = (): unknown => TextInput.State.currentlyFocusedInput();

export function subscribeToKeyboard(listener: (change: KeyboardChange) => void) {
  const subscriptions = NAMES.map(name =>
    Keyboard.addListener(name, ({endCoordinates}) => listener({name, endCoordinates})),
  );
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
