const FIELDS = 'input, textarea, [contenteditable=true]';
const NUMBERS = '[inputmode=decimal], [inputmode=numeric]';

/**
 * A letter, or what deletes, marks or puts in a text. The space bar presses buttons, and an accent waits for its letter:
 * a change of the focus between the two loses it.
 */
function isForText(event: KeyboardEvent) {
  const {key, ctrlKey, metaKey, altKey} = event;
  const isShortcut = (ctrlKey || metaKey || altKey) && !event.getModifierState('AltGraph');
  return isShortcut ? !altKey && /^[av]$/i.test(key) : /^([^ ]|Backspace)$/u.test(key);
}

/** The toolkit marks a number, which a new one replaces, only after the focus: a digit typed by then would go, too. */
function markNumber(input: HTMLInputElement) {
  input.select();
  input.select = () => {};
  setTimeout(() => Reflect.deleteProperty(input, 'select'));
}

/** Browsers put the caret before a text of several lines. Whoever is in the field already keeps theirs. */
function focusAtEnd(input: HTMLInputElement) {
  if (input === document.activeElement) return;
  input.focus();
  if (input.matches('textarea')) input.setSelectionRange(input.value.length, input.value.length);
  if (input.matches(NUMBERS)) markNumber(input);
}

/** After a while, or with the first key that is meant for the field, unless somebody types elsewhere. */
export function focusLater(findField: () => unknown, afterMs: number) {
  const focus = () => {
    const input = findField() as HTMLInputElement | null;
    if (input) focusAtEnd(input);
    return input;
  };
  const onKey = (event: KeyboardEvent) => {
    if (event.defaultPrevented || !isForText(event) || document.activeElement?.matches(FIELDS)) return;
    if (focus() === document.activeElement) callOff(); // else something lies over it
  };
  const callOff = () => {
    clearTimeout(timer);
    removeEventListener('keydown', onKey);
  };
  let triesLeft = 10; // on a busy computer the screen before may still lie over the field
  const take = () => {
    const input = focus();
    if (input && input !== document.activeElement && triesLeft-- > 0) timer = setTimeout(take, 100);
    else callOff();
  };
  let timer = setTimeout(take, afterMs);
  addEventListener('keydown', onKey);
  return callOff;
}
