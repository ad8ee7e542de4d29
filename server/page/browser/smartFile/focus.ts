import {openFile} from './openFile';

/** With a mouse, members want to type at once. On a phone, the keyboard would cover the file. */
export const hasMouse = () => matchMedia('(pointer: fine)').matches;

let isAwaited = false;

/** The member has requested a field and has pressed nothing since, so they expect to continue typing after it. */
export const isFieldAwaited = () => isAwaited && document.hasFocus();

document.addEventListener('pointerdown', () => {
  isAwaited = false;
});

/** What the member has typed after each requested field that isn't added yet, the oldest first. */
const early: string[] = [];

export const takeEarlyWords = () => early.shift();

/** Another field is requested, so what the member types now belongs after that one. */
export const isNextUnderWay = () => early.length > 0;

document.addEventListener('keydown', event => {
  const {key, ctrlKey, metaKey} = event;
  if (!early.length || !isAwaited || document.activeElement !== document.body) return;
  if (key.length !== 1 || ctrlKey || metaKey) return;
  event.preventDefault(); // the space key would scroll
  early.push(early.pop() + key);
});

const ENDS_SELECTION = ['unselect_block', 'unselect_all'];

/**
 * On phones, the page keeps the focus when the member presses a button of the app. If the button ends the selection of
 * a block, this removes the focus from the block at once. When the command runs, the member may already be typing in
 * the next text.
 */
function leaveSelected() {
  const {activeElement} = document;
  const id = openFile()?.selected?.block_id;
  if (id && activeElement?.closest(`[data-key="${CSS.escape(id)}"]`)) (activeElement as HTMLElement).blur();
}

/** Moves the focus at once, because the command itself may have to wait for others. */
export function followButton(eventName: string) {
  const isField = eventName === 'add_smart_field';
  isAwaited = isField && hasMouse();
  if (isField) early.push('');
  if (isAwaited) {
    // A text that has the focus isn't rendered again. Typing in it would then remove the new field.
    (document.activeElement as HTMLElement | null)?.blur();
    window.focus(); // otherwise the space key would press the app's button again
  }
  if (ENDS_SELECTION.includes(eventName)) leaveSelected();
}
