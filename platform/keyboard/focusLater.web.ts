const FIELDS = 'input, textarea, [contenteditable=true]';
const NUMBERS = '[inputmode=decimal], [inputmode=numeric]';

/**
 * Whether a key is meant for a text field: a character, Backspace, or the shortcuts to select all and to paste. The
 * space bar also presses buttons, so it is only meant for the field while the focus is on the sheet itself, not on a
 * button in it. A key that adds an accent to the next letter is never meant for the field: the accent would get lost if
 * the focus changed before that letter is typed.
 */
function isForText(event: KeyboardEvent) {
  const {key, ctrlKey, metaKey, altKey} = event;
  const isShortcut = (ctrlKey || metaKey || altKey) && !event.getModifierState('AltGraph');
  if (isShortcut) return !altKey && /^[av]$/i.test(key);
  return key === ' ' ? document.activeElement?.matches('[role=dialog]') : /^(.|Backspace)$/u.test(key);
}

/**
 * Selects the text, so that typing replaces it. React Native Web selects it again a moment after the focus, and would
 * include a letter that was typed in between, so `select` has no effect until then.
 */
function selectText(input: HTMLInputElement) {
  input.select();
  input.select = () => {};
  setTimeout(() => Reflect.deleteProperty(input, 'select'));
}

/**
 * Browsers put the caret at the start of a text with several lines. If the field already has the focus, its caret stays
 * where it is.
 */
function focusAtEnd(input: HTMLInputElement, isTextSelected: boolean) {
  if (input === document.activeElement) return;
  input.focus();
  if (input.matches('textarea')) input.setSelectionRange(input.value.length, input.value.length);
  if (isTextSelected || input.matches(NUMBERS)) selectText(input);
}

/**
 * Focuses the field after a delay, or as soon as the member types, unless they type in another field. Set
 * `isTextSelected` if the field has `selectTextOnFocus`.
 */
export function focusLater(findField: () => unknown, afterMs: number, isTextSelected = false) {
  const focus = () => {
    const input = findField() as HTMLInputElement | null;
    if (input) focusAtEnd(input, isTextSelected);
    return input;
  };
  const onKey = (event: KeyboardEvent) => {
    if (event.defaultPrevented || !isForText(event) || document.activeElement?.matches(FIELDS)) return;
    if (focus() === document.activeElement) callOff(); // otherwise the field is still covered
  };
  const callOff = () => {
    clearTimeout(timer);
    removeEventListener('keydown', onKey);
  };
  let triesLeft = 10; // on a busy computer, the previous screen may still cover the field
  const take = () => {
    const input = focus();
    if (input && input !== document.activeElement && triesLeft-- > 0) timer = setTimeout(take, 100);
    else callOff();
  };
  let timer = setTimeout(take, afterMs);
  addEventListener('keydown', onKey);
  return callOff;
}
