import {element, openPageDialog} from '../pageDialog';
import type {AlertButton, ShowAlert} from './types';

const LOOKS = {default: 'main', cancel: 'quiet', destructive: 'danger'};

/** The browser's own alert stops the page, and the toolkit's does nothing. */
export const showAlert: ShowAlert = (title, message, buttons = [{text: 'OK'}], options = {}) => {
  const press = (button: AlertButton) => () => {
    close();
    button.onPress?.();
  };
  const content = [
    element('h2', {}, title),
    message ? element('p', {}, message) : '',
    element(
      'div',
      {className: buttons.length === 2 ? 'row' : 'column'},
      ...buttons.map(button =>
        element(
          'button',
          {type: 'button', className: LOOKS[button.style ?? 'default'], onclick: press(button)},
          button.text ?? 'OK',
        ),
      ),
    ),
  ];
  const close = openPageDialog({
    role: 'alertdialog',
    label: title || message,
    content,
    onCancel: options.cancelable ? () => options.onDismiss?.() : undefined,
  });
};
