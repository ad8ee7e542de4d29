import type {Drawing} from './Drawing';
import {element} from './element';

type Typed = Parameters<Drawing['type']>[0];

/** Written text with its marks. The service has cleaned it; in the edit tab it can be typed in. */
export function typedHtml(typed: Typed, {mode, type}: Drawing, ariaLabel: string) {
  const isOpen = mode === 'edit';
  return element('div', {
    innerHTML: typed.value,
    className: 'typed',
    ...(isOpen && {
      contentEditable: 'true',
      role: 'textbox',
      ariaMultiLine: 'true',
      ariaLabel,
      oninput: ({currentTarget}) => type({...typed, value: (currentTarget as HTMLElement).innerHTML}),
    }),
  });
}

/** One line of plain text, such as a question. */
export function typedLine(
  typed: Typed,
  {mode, type}: Drawing,
  props: {ariaLabel: string; placeholder?: string; inputMode?: string},
) {
  if (mode !== 'edit') return element('span', {className: 'typed'}, typed.value);
  return element('input', {
    ...props,
    value: typed.value,
    className: 'typed',
    oninput: ({currentTarget}) => type({...typed, value: (currentTarget as HTMLInputElement).value}),
  });
}
