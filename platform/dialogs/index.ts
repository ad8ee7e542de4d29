import {Alert} from 'react-native';
import {appState} from '../appState';
import type {ShowAlert} from './types';

/** Android drops what is to show while the app is away, and no answer ever comes. So it waits until the app is back. */
export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const show = () => Alert.alert(title, message, buttons, options);
  if (appState.current() === 'active') return show();
  const stop = appState.subscribe(activity => {
    if (activity !== 'active') return;
    stop();
    show();
  });
};
