import {Keyboard} from 'react-native';
import type {KeyboardChange, KeyboardEventName} from './types';

const NAMES: KeyboardEventName[] = ['keyboardWillShow', 'keyboardWillHide', 'keyboardDidShow', 'keyboardDidHide'];

export const dismissKeyboard = () => Keyboard.dismiss();

export function subscribeToKeyboard(listener: (change: KeyboardChange) => void) {
  const subscriptions = NAMES.map(name =>
    Keyboard.addListener(name, ({endCoordinates}) => listener({name, endCoordinates})),
  );
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
