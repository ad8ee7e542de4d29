import {element} from './element';

/** A name, and what it comes to. */
export const row = (name: string, value: string | Node, className = '') =>
  element(
    'div',
    {className: `row ${className}`},
    element('span', {}, name),
    element('span', {className: 'money'}, value),
  );
