/*
 * Keyboard for Node: dismissing does nothing, and subscribers hear only what is emitted on
 * `keyboardChanges`.
 */
import {Listeners} from '../Listeners';
import type {KeyboardChange} from './types';

export const dismissKeyboard = () => {};

export const keyboardChanges = new Listeners<KeyboardChange>();

export const subscribeToKeyboard = keyboardChanges.subscribe;
