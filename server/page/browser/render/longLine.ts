import {element} from './element';

type Props = {ariaLabel: string; placeholder?: string; className: string; value: string; onEntry(text: string): void};

/** What reads such a text elsewhere, as lists and letters do, expects one line. The caret stays where it is. */
function joinLines(field: HTMLTextAreaElement) {
  const {value, selectionStart: caret} = field;
  if (!value.includes('\n')) return;
  const before = value.slice(0, caret).replace(/\n+$/, '').replaceAll('\n', ' ');
  field.value = before + value.slice(caret).replaceAll('\n', ' ');
  field.setSelectionRange(before.length, before.length);
}

/** Older browsers do not size a field by its text. They lay the page out once for all of them. */
function fitHeights(fields: HTMLTextAreaElement[]) {
  if (CSS.supports('field-sizing', 'content')) return;
  for (const {style} of fields) style.height = 'auto';
  const heights = fields.map(({scrollHeight}) => scrollHeight);
  for (const [index, {style}] of fields.entries()) style.height = `${heights[index]}px`;
}

/** After each drawing, which knows of no heights. */
export const fitLongLines = () => fitHeights([...document.querySelectorAll<HTMLTextAreaElement>('textarea.typed')]);

/** A field for one line of text, which goes on below where it is too long for the page. Enter ends the entry. */
export function longLine({onEntry, ...props}: Props) {
  const field = element('textarea', {
    ...props,
    rows: 1,
    enterKeyHint: 'done',
    onkeydown: event => {
      if (event.key !== 'Enter' || event.isComposing) return;
      event.preventDefault();
      (event.currentTarget as HTMLElement).blur();
    },
    oninput: event => {
      const typedIn = event.currentTarget as HTMLTextAreaElement;
      joinLines(typedIn);
      fitHeights([typedIn]);
      onEntry(typedIn.value);
      // Some keyboards of phones write a line break without ever pressing a key.
      if ((event as InputEvent).inputType === 'insertLineBreak') typedIn.blur();
    },
  });
  joinLines(field);
  return field;
}
