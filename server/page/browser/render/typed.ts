/*
 * Shows text that members can edit in place, either as HTML or as a single line. In edit mode,
 * each change is passed to the context's `type`, and `wordsIn` prefers what was typed to the saved
 * value, so drawing the block again doesn't lose it. In other modes the same functions draw plain,
 * fixed text.
 */
import {element} from './element';
import {longLine} from './longLine';
import {noPictures, removePictures} from './noPictures';
import type {RenderContext} from './RenderContext';

type Field = {blockId: string; field: string; value: string};

/** In the edit tab, text that isn't saved yet comes first. */
export const wordsIn = (field: Field, {mode, typedIn}: RenderContext) =>
  (mode === 'edit' ? typedIn?.(field) : undefined) ?? field.value;

/** Firefox puts the caret before the first paragraph, and typed text would get a line of its own there. */
export function beginInLine({currentTarget}: Event) {
  const text = currentTarget as HTMLElement;
  const selection = getSelection();
  // Only a caret that is directly in the container, before its first child, is moved. A selection
  // or a caret that is already inside a line stays where it is.
  if (!selection?.isCollapsed || selection.anchorNode !== text || selection.anchorOffset) return;
  const line = text.querySelector<HTMLElement>('p, h1, h2, h3, li');
  // The line has to be in the first child, or be that child, so that the caret doesn't jump over
  // something else that comes first.
  if (line?.isContentEditable && text.firstChild?.contains(line)) selection.collapse(line);
}

/** The server has removed unsafe HTML from the text. */
export function typedHtml(typed: Field, context: RenderContext, ariaLabel: string) {
  const {mode, type} = context;
  const isOpen = mode === 'edit';
  return element('div', {
    innerHTML: wordsIn(typed, context),
    className: 'typed',
    attributes: {'data-typed': typed.field},
    ...(isOpen && {
      contentEditable: 'true',
      role: 'textbox',
      ariaMultiLine: 'true',
      ariaLabel,
      onfocus: beginInLine,
      ...noPictures,
      // Pictures are removed before the HTML is read, otherwise they would be part of the value.
      // `before` is the saved value and not the one before this keystroke.
      oninput: ({currentTarget}) => {
        const text = currentTarget as HTMLElement;
        removePictures(text);
        type({...typed, before: typed.value, value: text.innerHTML});
      },
    }),
  });
}

export function typedLine(
  typed: Field,
  context: RenderContext,
  props: {ariaLabel: string; placeholder?: string; inputMode?: string},
) {
  const {mode, type} = context;
  // Outside the edit tab, only the saved value is shown.
  if (mode !== 'edit') return element('span', {className: 'typed'}, typed.value);
  const onEntry = (value: string) => type({...typed, before: typed.value, value});
  const attributes = {'data-typed': typed.field};
  const shown = {...props, value: wordsIn(typed, context), className: 'typed', attributes};
  // Fields that ask for a certain keyboard are real inputs. All others use `longLine`.
  if (!props.inputMode) return longLine({...shown, onEntry});
  return element('input', {
    ...shown,
    oninput: ({currentTarget}) => onEntry((currentTarget as HTMLInputElement).value),
  });
}
