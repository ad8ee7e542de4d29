import {element} from './element';

type Props = {ariaLabel: string; placeholder?: string; className: string; value: string; onEntry(text: string): void};

/** Lists and emails show this text in one line, so it can't contain line breaks. The caret stays where it is. */
function joinLines(field: HTMLTextAreaElement) {
  const {value, selectionStart: caret} = field;
  if (!value.includes('\n')) return;
  const before = value.slice(0, caret).replace(/\n+$/, '').replaceAll('\n', ' ');
  field.value = before + value.slice(caret).replaceAll('\n', ' ');
  field.setSelectionRange(before.length, before.length);
}

/**
 * Older browsers don't fit the height of a field to its text. All heights are read before they are set, so that the
 * browser calculates the layout only once.
 */
function fitHeights(fields: HTMLTextAreaElement[]) {
  if (CSS.supports('field-sizing', 'content')) return;
  for (const {style} of fields) style.height = 'auto';
  const heights = fields.map(({scrollHeight}) => scrollHeight);
  for (const [index, {style}] of fields.entries()) style.height = `${heights[index]}px`;
}

/** Called after each render, because rendered fields have no height yet. */
export const fitLongLines = () => fitHeights([...document.querySelectorAll<HTMLTextAreaElement>('textarea.typed')]);

/** A field for one line of text, which wraps if it is too long. Enter leaves the field. */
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
      // Some phone keyboards add a line break without a "keydown" event.
      if ((event as InputEvent).inputType === 'insertLineBreak') typedIn.blur();
    },
  });
  joinLines(field);
  return field;
}
