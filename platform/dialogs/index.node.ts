/*
 * Records alerts instead of showing them. No button is pressed by itself, so a test has to call
 * its `onPress`.
 */
import type {AlertButton, AlertOptions, ShowAlert} from './types';

interface ShownAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
}

/** For tests, the newest last. */
export const shownAlerts: ShownAlert[] = [];

export const showAlert: ShowAlert = (title, message, buttons = [{text: 'OK'}], options = {}) =>
  void shownAlerts.push({title, message, buttons, options});
