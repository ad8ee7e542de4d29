/*
 * Builds a block with a title and two labelled inputs for a visitor's name and email. Typing
 * writes straight into the `visitor` object that the caller passed, so the caller reads the
 * current values from that same object.
 */
import {element} from './element';

export type Visitor = {full_name: string; email: string};

export function aboutVisitor(title: string, visitor: Visitor, onInput: () => void = () => {}) {
  const field = (name: keyof Visitor, label: string, type: string, autocomplete: AutoFill) =>
    element(
      'label',
      {className: 'field'},
      element('strong', {}, label),
      element('input', {
        type,
        autocomplete,
        value: visitor[name],
        oninput({currentTarget}) {
          visitor[name] = (currentTarget as HTMLInputElement).value;
          // Called after the assignment, so the callback already finds the new value in `visitor`.
          onInput();
        },
      }),
    );
  return element(
    'div',
    {className: 'visitor block'},
    element('h1', {}, title),
    field('full_name', 'Your name', 'text', 'name'),
    field('email', 'Email', 'email', 'email'),
  );
}
