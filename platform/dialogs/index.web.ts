import {element, openPageDialog} from '../pageDialog';
import type {AlertButton, ShowAlert} from './types';

/** Highlights one button: the destructive one, or else the last one that doesn't cancel. */
function looksOf(buttons: AlertButton[]) {
  const main = buttons.find(({style}) => style === 'destructive') ?? buttons.findLast(({style}) => style !== 'cancel');
  return (button: AlertButton) => {
    if (button !== main) return 'quiet';
    return button.style === 'destructive' ? 'danger' : 'main';
  };
}

/**
 * The button that gets the focus at first: if possible, one that only closes the alert. People often press Enter twice,
 * and the second press must do no harm.
 */
const closesOnly = (buttons: AlertButton[]) =>
  buttons.find(({onPress}) => !onPress) ?? buttons.find(({style}) => style === 'cancel');

/** `window.alert` blocks the page, and `Alert` of React Native Web does nothing. */
export const showAlert: ShowAlert = (title, message, buttons = [{text: 'OK'}], options = {}) => {
  const press = (button: AlertButton) => () => {
    close();
    button.onPress?.();
  };
  const lookOf = looksOf(buttons);
  const first = closesOnly(buttons);
  const content = [
    element('h2', {}, title),
    message ? element('p', {}, message) : '',
    element(
      'div',
      {className: buttons.length === 2 ? 'row' : 'column'},
      ...buttons.map(button =>
        element(
          'button',
          {type: 'button', className: lookOf(button), autofocus: button === first, onclick: press(button)},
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
