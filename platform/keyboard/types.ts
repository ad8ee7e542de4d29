/**
 * Names the moments before and after the keyboard opens or closes.
 */
export type KeyboardEventName = 'keyboardWillShow' | 'keyboardWillHide' | 'keyboardDidShow' | 'keyboardDidHide';

export interface KeyboardChange {
  name: KeyboardEventName;
  endCoordinates: {height: number};
}
