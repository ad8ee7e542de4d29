import {element} from './draw/element';

/** In place of a file: a few words in the middle of the page. */
export const notice = (...children: Parameters<typeof element>[2][]) =>
  document.body.replaceChildren(element('main', {className: 'notice'}, ...children));
