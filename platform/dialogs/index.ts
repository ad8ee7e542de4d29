import {Alert} from 'react-native';
import {whenActive} from '../appState/whenActive';
import type {ShowAlert} from './types';

/**
 * While the app is in the background, Android doesn't show an alert, and none of its callbacks is ever called. So the
 * alert waits until the app is active again.
 */
export const showAlert: ShowAlert = (title, message, buttons, options) =>
  whenActive(() => Alert.alert(title, message, buttons, options));
