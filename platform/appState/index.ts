/*
 * Reports the app's activity as React Native knows it, read anew on each call of `current`.
 * `known` narrows the native string: anything but `inactive` and `background` counts as `active`.
 */
import {AppState as Native} from 'react-native';
import type {AppActivity, AppState} from './types';

const known = (activity: string): AppActivity =>
  activity === 'inactive' || activity === 'background' ? activity : 'active';

export const appState: AppState = {
  current: () => known(Native.currentState),
  subscribe(listener) {
    const subscription = Native.addEventListener('change', activity => listener(known(activity)));
    return () => subscription.remove();
  },
};
