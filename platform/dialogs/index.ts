import {Alert} from 'react-native';
import {appState} from '../appState';
import type {ShowAlert} from './types';

/**
 * While the app is in the background, Android doesn't show an alert, and none of its callbacks is ever called. So the
 * alert waits until the app is active again.
 */
export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const show = () => Alert.alert(title, message, buttons, options);
  if (appState.current() === 'active') return show();
  const stop = appState.subscribe(activity => {
    if (activity !== 'active') return;
    stop();
    show();
  });
};
