/*
 * Keeps the app's activity in a variable. `setAppState` stores the new value before it emits, so a
 * listener that calls `current` already gets it.
 */
import {Listeners} from '../Listeners';
import type {AppActivity, AppState} from './types';

let activity: AppActivity = 'active';
const listeners = new Listeners<AppActivity>();

export const appState: AppState = {current: () => activity, subscribe: listeners.subscribe};

export function setAppState(next: AppActivity) {
  activity = next;
  listeners.emit(next);
}
