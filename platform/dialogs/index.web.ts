import {element, openPageDialog} from '../pageDialog';
import type {AlertButton, ShowAlert} from './types';

/** One button stands out: the dangerous one, else the last that goes on. */
function looksOf(buttons: AlertButton[]) {
  const main = buttons.find(({style}) => style === 'destructive') ?? buttons.findLast(({style}) => style !== 'cancel');
  return (button: AlertButton) => {
    if (button !== main) return 'quiet';
    return button.style === 'destructive' ? 'danger' : 'main';
  };
}

/** Enter often comes twice: the second press must do no harm. */
const closesOnly = (buttons: AlertButton[]) =>
  buttons.find(({onPress}) => !onPress) ?? buttons.find(({style}) => style === 'cancel');

/** The browser's own alert stops the page, and the toolkit's does nothing. */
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
