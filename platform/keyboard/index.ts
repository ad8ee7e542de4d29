import {Keyboard, TextInput} from 'react-native';
import {tree} from '@/platform/navigation/tree/tree';
import type {KeyboardChange, KeyboardEventName} from './types';

const NAMES: KeyboardEventName[] = ['keyboardWillShow', 'keyboardWillHide', 'keyboardDidShow', 'keyboardDidHide'];

/** `platform/navigation` ends all screens above the keyboard. */
const endCoordinates = {height: 0};

/** For scrolling forms: a drag puts the keyboard away. */
export const KEYBOARD_ON_DRAG = 'on-drag';

export const dismissKeyboard = () => Keyboard.dismiss();

/** Answers later whether a field may still take the focus: the member has not turned to another one, or to another screen, since. */
export function noteFocus(): (field: unknown) => boolean {
  const before = TextInput.State.currentlyFocusedInput();
  const {front} = tree.open;
  return () => {
    const now = TextInput.State.currentlyFocusedInput();
    const isCovered = tree.open.front !== front && tree.open.screens.some(screen => screen === front);
    return !isCovered && (!now || now === before);
  };
}

export function subscribeToKeyboard(listener: (change: KeyboardChange) => void) {
  const subscriptions = NAMES.map(name => Keyboard.addListener(name, () => listener({name, endCoordinates})));
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
