/*
 * Draws a name with a value beside it, as used for invoice lines and recaps.
 */
import {element} from './element';

export const row = (name: string, value: string | Node, className = '') =>
  element(
    'div',
    {className: `row ${className}`},
    element('span', {}, name),
    element('span', {className: 'money'}, value),
  );
