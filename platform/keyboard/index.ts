import {Keyboard, TextInput} from 'react-native';
import {tree} from '@/platform/navigation/tree/tree';
import type {KeyboardChange, KeyboardEventName} from './types';

const NAMES: KeyboardEventName[] = ['keyboardWillShow', 'keyboardWillHide', 'keyboardDidShow', 'keyboardDidHide'];

/** The keyboard covers nothing, because `platform/navigation` ends all screens above it. */
const endCoordinates = {height: 0};

/** For forms that scroll: a drag closes the keyboard. */
export const KEYBOARD_ON_DRAG = 'on-drag';

export const dismissKeyboard = () => Keyboard.dismiss();

/**
 * Returns a function that tells later whether a field may take the focus. It may not if the member has tapped another
 * field or opened another screen since.
 */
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
