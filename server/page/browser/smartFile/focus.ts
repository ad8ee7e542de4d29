import {openFile} from './openFile';

/** Whoever has a mouse has keys, too, and writes on at once. On a phone the keyboard would cover the file. */
export const hasMouse = () => matchMedia('(pointer: fine)').matches;

let isAwaited = false;

/** The member has pressed and clicked nothing since they asked for a field, and waits to write on behind it. */
export const isFieldAwaited = () => isAwaited && document.hasFocus();

document.addEventListener('pointerdown', () => {
  isAwaited = false;
});

/** What the member has typed behind each field that is on its way, the first one first. */
const early: string[] = [];

export const takeEarlyWords = () => early.shift();

/** What is typed now belongs behind another field, which is on its way, too. */
export const isNextUnderWay = () => early.length > 0;

document.addEventListener('keydown', event => {
  const {key, ctrlKey, metaKey} = event;
  if (!early.length || !isAwaited || document.activeElement !== document.body) return;
  if (key.length !== 1 || ctrlKey || metaKey) return;
  event.preventDefault(); // a space would scroll
  early.push(early.pop() + key);
});

const ENDS_SELECTION = ['unselect_block', 'unselect_all'];

/** A phone's own buttons leave the focus in the page. The next text may have it by the time the selection ends. */
function leaveSelected() {
  const {activeElement} = document;
  const id = openFile()?.selected?.block_id;
  if (id && activeElement?.closest(`[data-key="${CSS.escape(id)}"]`)) (activeElement as HTMLElement).blur();
}

/** A button of the app was pressed. What it asks for may have to wait, the focus does not. */
export function followButton(eventName: string) {
  const isField = eventName === 'add_smart_field';
  isAwaited = isField && hasMouse();
  if (isField) early.push('');
  if (isAwaited) {
    (document.activeElement as HTMLElement | null)?.blur(); // the field would be lost to words that are typed before it is there
    window.focus(); // else the next space presses the button again
  }
  if (ENDS_SELECTION.includes(eventName)) leaveSelected();
}
