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

const MOST_ROWS = 20;

/** Older browsers do not size a field by its text. All at once: each look at a size lays the page out. */
function fitRows(fields: HTMLTextAreaElement[]) {
  if (CSS.supports('field-sizing', 'content')) return;
  for (const field of fields) field.rows = 1;
  let short = fields;
  for (let rows = 2; rows <= MOST_ROWS && short.length; rows++) {
    short = short.filter(({scrollHeight, clientHeight}) => scrollHeight > clientHeight);
    for (const field of short) field.rows = rows;
  }
}

/** After each drawing, which knows of no rows. */
export const fitLongLines = () => fitRows([...document.querySelectorAll<HTMLTextAreaElement>('textarea.typed')]);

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
      fitRows([typedIn]);
      onEntry(typedIn.value);
      // Some keyboards of phones write a line break without ever pressing a key.
      if ((event as InputEvent).inputType === 'insertLineBreak') typedIn.blur();
    },
  });
  joinLines(field);
  return field;
}
