import {Listeners} from '../Listeners';
import type {KeyboardChange} from './types';

export const dismissKeyboard = () => {};

/** For tests. */
export const keyboardChanges = new Listeners<KeyboardChange>();

export const subscribeToKeyboard = keyboardChanges.subscribe;
