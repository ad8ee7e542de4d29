import {element} from './element';

/** A name and its price or other value. */
export const row = (name: string, value: string | Node, className = '') =>
  element(
    'div',
    {className: `row ${className}`},
    element('span', {}, name),
    element('span', {className: 'money'}, value),
  );
